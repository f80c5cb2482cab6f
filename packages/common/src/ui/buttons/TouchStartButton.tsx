import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

export type TouchStartButtonProps = {
  onTouch?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

/**
 * Acts when the touch begins. On the web a field's loss of focus can move the page under the
 * finger, and a press would then end beside the button.
 */
export const TouchStartButton = ({ onTouch, disabled, ...props }: TouchStartButtonProps) => (
  <View
    accessible
    role="button"
    aria-disabled={disabled}
    tabIndex={disabled ? -1 : 0}
    onStartShouldSetResponder={() => !disabled}
    onResponderGrant={onTouch}
    onClick={(event) => {
      // Only a click from the keyboard or a screen reader has no touch before it.
      if (!event.detail && !disabled) onTouch?.(event as unknown as GestureResponderEvent);
    }}
    {...props}
  />
);
