/*
 * Holds the styles that the restaurant cards share. Both use `card` as the frame; the web card
 * adds `row` and gives `about` the width that its side column leaves.
 */
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

export const storeCardStyles = StyleSheet.create({
  card: {
    gap: Spacing.Thin,
    padding: Spacing.Light,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.Thin },
  about: { flex: 1, gap: Spacing.Thin },
});
