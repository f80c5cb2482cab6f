/*
 * Draws a coloured badge that tells whether a store is open. Wording and colours are chosen apart
 * from the same flags, so a change to the precedence in one calls for a look at the other.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { t, type TextKey } from '../../texts';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type OpenClosedProps = {
  open: boolean;
  closingSoon: boolean;
  openingSoon: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * The flags may overlap, so the order of the tests decides: `open` with `closingSoon` reads as
 * closing soon, and `openingSoon` counts only while the store is not open.
 */
const labelOf = ({ open, closingSoon, openingSoon }: OpenClosedProps): TextKey => {
  if (closingSoon) return 'StoreSearch:ClosingSoonStore';
  if (open) return 'StoreSearch:OpenStore';
  return openingSoon ? 'StoreSearch:OpensSoon' : 'StoreSearch:ClosedStore';
};

/**
 * Gives the background first and the text colour second; the component takes them apart by
 * position.
 */
const colorsOf = ({ open, closingSoon, openingSoon }: OpenClosedProps) => {
  if (closingSoon || openingSoon) return [CommonColors.yellow, CommonColors.black];
  return [open ? CommonColors.green : CommonColors.red, CommonColors.white];
};

export const OpenClosed = (props: OpenClosedProps) => {
  const [backgroundColor, color] = colorsOf(props);
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <AppText style={[styles.label, { color }, props.textStyle]}>{t(labelOf(props))}</AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: Spacing.ExtraThin,
    paddingHorizontal: Spacing.Thin,
    marginRight: Spacing.Thin,
    borderRadius: BorderRadius.Highest,
  },
  label: { ...CommonTypography.bodyBold, lineHeight: 15 },
});
