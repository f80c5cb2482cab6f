/*
 * Draws a title with the "required" text below it. That text is there with or without an error;
 * only its colour turns red, so the band does not change height when a part is found missing.
 */
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

interface PartsHeadingProps {
  title: string;
  /** A part is still missing. */
  error?: boolean;
}

/** The band over the cards of a bundle or of its tacos. */
export const PartsHeading = ({ title, error }: PartsHeadingProps) => (
  <View style={styles.band}>
    <AppText role="heading" style={Typography.titleTwo}>
      {title}
    </AppText>
    <AppText style={[styles.required, error && { color: Colors.red }]}>
      {t('OrderManagement:required')}
    </AppText>
  </View>
);

/**
 * The 96 is a minimum, so a title that wraps makes the band taller instead of being cut off.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: 96,
    marginBottom: Spacing.Thin,
    justifyContent: 'center',
    paddingHorizontal: Spacing.Light,
    backgroundColor: Colors.lightestGrey,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  required: { ...Typography.bodyTwo, marginTop: Spacing.ExtraThin },
});
