/*
 * Draws the platform's wallet button where the native view is registered and a pressable
 * look-alike elsewhere. Both sit in a box 50 high that carries the test id and the disabled look,
 * so callers see the same size and behaviour either way.
 */
import { testId as testIdProps } from '@zor/common/ui/testId';
import { Pressable, requireNativeComponent, UIManager, View } from 'react-native';

import { WalletName } from './WalletName';

const NAME = 'ApplePayButton';

interface AppearanceProps {
  buttonStyle?: string;
  buttonType?: string;
  cornerRadius?: number;
  width?: number;
  height?: number;
  onPress: () => void;
}

export interface ApplePayButtonProps extends AppearanceProps {
  disable?: boolean;
  testId: string;
}

// The view belongs to the app's own native layer, which a development client may lack.
const NativeButton = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<AppearanceProps & { style: object }>(NAME)
  : null;

/**
 * The disabled state is applied by the box alone: it fades to 0.6 and lets no touches through to
 * whichever button is inside. Neither child is told of it, so the box must keep its pointerEvents.
 */
export const ApplePayButton = ({
  disable,
  testId,
  buttonStyle = 'black',
  buttonType = 'order',
  cornerRadius = 8,
  height = 50,
  ...props
}: ApplePayButtonProps) => (
  <View
    {...testIdProps(testId)}
    style={{ height: 50, opacity: disable ? 0.6 : 1, pointerEvents: disable ? 'none' : 'auto' }}
  >
    {NativeButton ? (
      <NativeButton
        {...{ buttonStyle, buttonType, cornerRadius, height }}
        {...props}
        style={{ flex: 1 }}
      />
    ) : (
      <Pressable role="button" onPress={props.onPress} style={{ flex: 1 }}>
        <WalletName name="Apple Pay" cornerRadius={cornerRadius} />
      </Pressable>
    )}
  </View>
);
