/*
 * Shows a message beside an info icon on a tinted, rounded card.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

/** A hint on a pale card. */
export const Tooltip = ({ message }: { message: string }) => (
  <View style={styles.card}>
    <Image source={icons.icon_info} style={styles.icon} />
    <AppText style={styles.message}>{message}</AppText>
  </View>
);

/**
 * `flex: 1` gives the message the width the icon leaves, so long text wraps inside the card. The
 * icon's top margin moves it down towards the middle of the first line, which is 24 high.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacing.Thin,
    padding: Spacing.Light,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.starburst,
  },
  icon: { width: IconSize.Small, height: IconSize.Small, marginTop: Spacing.Narrow },
  message: { ...Typography.bodyBold, flex: 1, lineHeight: 24 },
});
