/*
 * Wraps its children in a card as wide as its parent, with a coloured ground, curved corners and
 * two shadows.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { softShadow } from './softShadow';

export type CardStickerProps = {
  bgColor?: string;
  /** The bottom corners are curved unless this is false. */
  roundedBottomBorder?: boolean;
  children?: ReactNode;
};

/**
 * `squareBottom` names the two bottom corners, which takes precedence over the card's general
 * `borderRadius`; the top stays curved.
 */
export const CardSticker = ({
  bgColor = CommonColors.white,
  roundedBottomBorder = true,
  children,
}: CardStickerProps) => (
  <View
    style={[styles.card, { backgroundColor: bgColor }, !roundedBottomBorder && styles.squareBottom]}
  >
    {children}
  </View>
);

/**
 * Only browsers get `flexGrow`; elsewhere `false` is spread, which adds nothing.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    ...(Platform.OS === 'web' && { flexGrow: 1 }),
    overflow: 'hidden',
    zIndex: 2,
    borderRadius: BorderRadius.Medium,
    boxShadow: `${softShadow(9, CommonColors.shadow, [4, 0])}, 0 3px 3px rgba(0, 0, 0, 0.1)`,
  },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
