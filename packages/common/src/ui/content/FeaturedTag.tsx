/*
 * Draws a label in capitals on a yellow ground, turned 4 degrees anticlockwise as a whole, ground
 * and text together.
 */
import { StyleSheet, View } from 'react-native';

import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { fontFamily } from '../theme/fontFamily';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { shadowTextstyle } from '../theme/styles';

export type FeaturedTagProps = { label: string };

/**
 * The tag has padding on the left only; the space after the label keeps the last letter off the
 * right edge.
 */
export const FeaturedTag = ({ label }: FeaturedTagProps) => (
  <View style={styles.tilted}>
    <View style={styles.tag}>
      <AppText {...testId('FeaturedTag')} style={styles.text}>
        {`${label.toUpperCase()} `}
      </AppText>
    </View>
  </View>
);

/**
 * As a row, `tilted` leaves the tag as wide as its text; a column would stretch it.
 */
const styles = StyleSheet.create({
  tilted: {
    flexDirection: 'row',
    marginRight: Spacing.Thin,
    transform: [{ rotate: '-4deg' }],
  },
  tag: {
    paddingLeft: Spacing.ExtraThin,
    paddingVertical: Spacing.Narrow,
    backgroundColor: CommonColors.yellow,
  },
  text: {
    ...centredOnLine({
      fontFamily: fontFamily('Dazo-BoldItalic'),
      fontSize: 18,
      lineHeight: 18,
      letterSpacing: 0,
    }),
    ...shadowTextstyle(1).shadow,
    color: CommonColors.darkGrey,
  },
});
