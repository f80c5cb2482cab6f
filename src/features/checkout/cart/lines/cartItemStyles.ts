/*
 * Holds the shared look of a cart line's card, with a header row and a foot row. The title and the
 * gap have flex 1, so they take the spare width and push what follows to the far end.
 */
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  card: { padding: Spacing.Light, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.Light,
    marginBottom: Spacing.Thin,
  },
  title: { ...Typography.titleThree, flex: 1, textTransform: 'uppercase' },
  icons: { flexDirection: 'row', gap: Spacing.Light },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
    marginTop: Spacing.ExtraLight,
  },
  gap: { flex: 1 },
  logo: { width: 40, height: 40 },
});
