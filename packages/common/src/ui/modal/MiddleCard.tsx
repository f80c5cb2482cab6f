/*
 * Centres its children in a card on a dimming backdrop and keeps touches from the card until
 * `useHasSettled` reports true. The caller's style is laid over the card's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useHasSettled } from '../gesture/useHasSettled';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';

export type MiddleCardProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A card in the middle of the dimmed screen. */
export const MiddleCard = ({ style, children }: MiddleCardProps) => {
  // `settling` comes last in the style list, so a `pointerEvents` from the caller cannot open the
  // card early.
  const hasSettled = useHasSettled();
  return (
    <View style={styles.backdrop}>
      <View style={[styles.card, style, !hasSettled && styles.settling]}>{children}</View>
    </View>
  );
};

/**
 * `flexShrink` holds a tall card within the backdrop, and the hidden overflow cuts its content at
 * the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonColors.blackOpacity,
  },
  card: {
    width: '90%',
    flexShrink: 1,
    borderRadius: BorderRadius.Medium,
    overflow: 'hidden',
    backgroundColor: CommonColors.white,
  },
  settling: { pointerEvents: 'none' },
});
