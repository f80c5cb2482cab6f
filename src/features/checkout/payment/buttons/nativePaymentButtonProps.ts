import type { StyleProp, ViewStyle } from 'react-native';

export interface NativePaymentButtonProps {
  testId: string;
  loading: boolean;
  disable: boolean;
  onPress: () => void;
  /** Of the box that shows while loading. */
  containerStyle?: StyleProp<ViewStyle>;
}
