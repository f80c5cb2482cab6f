/*
 * Draws grey bars where a title and the lines of one card will be, so that the page below moves
 * less when the content arrives. It is hidden from assistive technology, as the bars say nothing.
 */
import { StyleSheet, View } from 'react-native';

import { CardSticker } from '../content/CardSticker';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CAROUSEL_SIZES } from '../theme/styles';

/** Keeps the room of a section with cards that is still loading. */
export const PlaceholderSection = () => (
  <View aria-hidden style={styles.section}>
    <View style={[styles.bar, styles.title]} />
    <CardSticker>
      <View style={styles.card}>
        <View style={[styles.bar, { width: '55%' }]} />
        <View style={[styles.bar, { width: '80%' }]} />
        <View style={[styles.bar, { width: '35%' }]} />
      </View>
    </CardSticker>
  </View>
);

/**
 * The title bar takes 3 + 14 + 11 = 28 points with its margins. The card's height is derived from
 * the carousel size and follows when that changes.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: Spacing.Light,
    marginHorizontal: Spacing.Light,
    paddingBottom: Spacing.Thin,
  },
  title: { width: 140, marginTop: 3, marginBottom: 11 },
  card: {
    height: CAROUSEL_SIZES.STANDARD - Spacing.MediumThick,
    padding: Spacing.Light,
    gap: Spacing.Light,
  },
  bar: { height: 14, borderRadius: BorderRadius.Light, backgroundColor: CommonColors.lightGrey },
});
