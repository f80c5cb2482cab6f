/*
 * Holds the layout of the find-restaurant content; the iOS location button borrows `navIcon` from
 * it. `page` uses `flex: 1` and so fills the height its parent gives, which is why the bottom
 * sheet sets one.
 */
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

export const FindRestaurantSheetStyles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: Spacing.Regular,
    paddingHorizontal: Spacing.Light,
    backgroundColor: Colors.white,
  },
  sectionTitle: { ...Typography.titleTwo, textAlign: 'center' },
  subSectionTitle: Typography.bodyBold,
  secondaryButtonContainer: { marginTop: Spacing.Light },
  secondaryContainer: { marginTop: Spacing.Light, gap: Spacing.ExtraThin },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.Thin },
  navIcon: { width: 24, height: 15, marginRight: Spacing.Thin },
});
