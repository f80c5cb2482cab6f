/*
 * Shows an order's status in capitals on a rounded, coloured label.
 */
import { StyleSheet, View } from 'react-native';

import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

/**
 * Without `bgColor` the label has no background of its own; without `title` it stays as an empty
 * label.
 */
export type OrderStatusLabelProps = { bgColor?: string; title?: string; titleColor?: string };

export const OrderStatusLabel = ({
  bgColor,
  title = '',
  titleColor = CommonColors.darkGrey,
}: OrderStatusLabelProps) => (
  <View style={[styles.label, { backgroundColor: bgColor }]} {...testId('orderStatusLabel')}>
    <AppText style={[styles.title, { color: titleColor }]}>{title.toUpperCase()}</AppText>
  </View>
);

/**
 * The font size and line height come after the spread, so they replace those of the badge text.
 */
const styles = StyleSheet.create({
  label: {
    paddingVertical: Spacing.Narrow,
    paddingHorizontal: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
  },
  title: { ...CommonTypography.badgeText, fontSize: 13, lineHeight: 20 },
});
