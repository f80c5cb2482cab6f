/*
 * Lays out one row of offer text: an optional number with a full stop, then the text, which wraps
 * in the width that is left.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/** A line of an offer's text, numbered where it is one of several steps. */
export const OfferLine = ({ number, text }: { number?: number; text: string }) => (
  <View style={styles.line}>
    {number !== undefined && <AppText style={Typography.bodyBold}>{`${number}.`}</AppText>}
    <AppText style={styles.text}>{text}</AppText>
  </View>
);

/**
 * Without `flex: 1` on the text, a long line would not shrink beside its number.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: Spacing.Thin,
    marginBottom: Spacing.Thin,
    paddingRight: Spacing.Light,
  },
  text: { ...Typography.body, flex: 1 },
});
