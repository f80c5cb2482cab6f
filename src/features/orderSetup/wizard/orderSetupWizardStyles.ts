import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

/** What the wizard's steps have in common. */
export const OrderSetupWizardStyles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: Spacing.Light, gap: Spacing.Light },
  card: {
    padding: Spacing.Light,
    gap: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  cardTitle: Typography.titleFour,
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin, minHeight: 44 },
  rowText: { ...Typography.body, flex: 1 },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
});
