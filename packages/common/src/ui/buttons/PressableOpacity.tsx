/*
 * Wraps `Pressable` so that its content dims to an opacity of 0.6 while pressed.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type PressableOpacityProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Only stops the dimming: presses are taken all the same. */
  disabled?: boolean;
};

/**
 * `disabled` is taken out of the props here and does not reach `Pressable`. A `role` from the
 * caller replaces 'button'.
 */
export const PressableOpacity = ({ style, disabled, ...props }: PressableOpacityProps) => (
  <Pressable
    role="button"
    {...props}
    style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
  />
);
