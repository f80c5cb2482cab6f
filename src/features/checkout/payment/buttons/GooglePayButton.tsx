/*
 * Draws a wallet button whose presses are handled by a surrounding Pressable. The native view, or
 * the look-alike where that view is not registered, supplies the face. Label, role, disabled state
 * and test id therefore sit on the Pressable and hold for both faces.
 */
import { testId as testIdProps } from '@zor/common/ui/testId';
import {
  NativeModules,
  Pressable,
  requireNativeComponent,
  StyleSheet,
  UIManager,
  type ViewProps,
} from 'react-native';

import { WalletName } from './WalletName';

const NAME = 'GooglePayButton';
const WALLET = 'Google Pay';

interface PaymentMethodForm {
  type: string;
  parameters: { allowedAuthMethods: string[]; allowedCardNetworks: string[] };
}

interface NativeProps extends ViewProps {
  allowedPaymentMethods: PaymentMethodForm[];
  type?: number;
  theme?: number;
  radius: number;
}

/**
 * The view props and the radius are taken out, so callers set the corners through cornerRadius,
 * which is passed on as radius.
 */
export interface GooglePayButtonProps extends Partial<
  Omit<NativeProps, keyof ViewProps | 'radius'>
> {
  cornerRadius?: number;
  disable?: boolean;
  onPress: () => void;
  testId: string;
}

// The view belongs to the app's own native layer, which a development client may lack.
const NativeButton = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<NativeProps>(NAME)
  : null;

/**
 * Kept outside the component, so the default is the same array on each render.
 */
const cards: PaymentMethodForm[] = [
  {
    type: 'CARD',
    parameters: {
      allowedAuthMethods: ['PAN_ONLY', 'CRYPTOGRAM_3DS'],
      allowedCardNetworks: ['AMEX', 'DISCOVER', 'INTERAC', 'JCB', 'MASTERCARD', 'VISA'],
    },
  },
];

/**
 * The constants come from a native module that may be absent; optional chaining then leaves type
 * and theme undefined instead of throwing while the parameters are filled in.
 */
export const GooglePayButton = ({
  onPress,
  disable,
  testId,
  allowedPaymentMethods = cards,
  type = NativeModules.GooglePayButtonConstants?.Types.Order,
  theme = NativeModules.GooglePayButtonConstants?.Themes.Dark,
  cornerRadius = 8,
}: GooglePayButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={WALLET}
    disabled={disable}
    onPress={onPress}
    {...testIdProps(testId)}
    style={{ height: 50, opacity: disable ? 0.6 : 1 }}
  >
    {NativeButton ? (
      <NativeButton
        {...{ allowedPaymentMethods, type, theme }}
        radius={cornerRadius}
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <WalletName name={WALLET} cornerRadius={cornerRadius} />
    )}
  </Pressable>
);
