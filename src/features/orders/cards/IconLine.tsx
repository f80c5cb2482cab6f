/*
 * Shows a small icon with a single line of text beside it, cut off when there is no room.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

export const IconLine = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <AppText numberOfLines={1} style={styles.text}>
      {text}
    </AppText>
  </View>
);

/**
 * React Native does not shrink items by default, so both the row and its text need flexShrink for
 * long text to stay inside.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.ExtraThin, flexShrink: 1 },
  icon: { width: IconSize.Small, height: IconSize.Small, resizeMode: 'contain' },
  text: { ...Typography.bodyTwo, flexShrink: 1 },
});
