import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadius } from '../theme/scales';

export type ButtonFrameProps = {
  /** Colour of the frame and of what shows at the button's corners. */
  color: string;
  border?: boolean;
  /** For a button that does not stand at the edge of the screen. */
  rounded?: boolean;
  /** Upwards, onto the content above a button at the bottom of the screen. */
  shadow?: boolean;
  children: ReactNode;
};

const BORDER = 4;

export const ButtonFrame = ({ color, border, rounded, shadow, children }: ButtonFrameProps) => (
  <View
    style={[
      styles.frame,
      { backgroundColor: color, borderColor: color },
      border ? styles.border : styles.body,
      border && rounded && styles.roundedBorder,
      shadow && styles.shadow,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { minWidth: '100%' },
  border: { borderWidth: BORDER },
  roundedBorder: { borderRadius: BorderRadius.Medium + BORDER },
  // The shadow follows the corners of the button, which fills the frame.
  body: { borderRadius: BorderRadius.Medium },
  shadow: { boxShadow: '0 -6px 10px rgba(0, 0, 0, 0.1)' },
});
