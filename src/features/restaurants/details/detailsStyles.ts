/*
 * Holds the styles shared by the parts of the restaurant details.
 */
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

/**
 * The negative margins of `map` cancel a page padding of Spacing.Light, so the two have to change
 * together. `mapPreview` is placed from the corner of the map's view, and its hidden overflow cuts
 * the content to the rounded corners.
 */
export const detailsStyles = StyleSheet.create({
  section: { gap: Spacing.Thin },
  /** From edge to edge, in spite of the page's margins. */
  map: { marginTop: -Spacing.Light, marginHorizontal: -Spacing.Light },
  mapPreview: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    width: 150,
    height: 80,
    borderRadius: BorderRadius.Medium,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  name: { flex: 1 },
  distance: { ...Typography.bodyTwoBold, color: Colors.midGrey },
});
