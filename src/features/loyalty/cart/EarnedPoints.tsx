/*
 * Shows what an order earns as two equal halves, each an icon with a translated text. The caller
 * passes raw numbers; the dollars are formatted here, and the kind of card decides the text
 * colour.
 */
import { formatLoyaltyDollars } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

interface EarnedPointsProps {
  earnedPoints: number;
  earnedDollars: number;
  /** For a light card. */
  authUserCartVorla: boolean;
}

/** One line of points and loyalty dollars. */
export function EarnedPoints({
  earnedPoints,
  earnedDollars,
  authUserCartVorla,
}: EarnedPointsProps) {
  // The text is also the key of its half, so the two translations must differ.
  const halves = [
    { icon: icons.icon_points, text: t('Loyalty:earnedPointsLabel', { earnedPoints }) },
    {
      icon: icons.icon_dollars,
      text: t('Loyalty:earnedDollarsLabel', { earnedDollars: formatLoyaltyDollars(earnedDollars) }),
    },
  ];
  // Yellow is for dark cards and dark grey for light ones; the icons are the same on both.
  const color = authUserCartVorla ? Colors.darkGrey : Colors.yellow;
  return (
    <View style={styles.row}>
      {halves.map(({ icon, text }) => (
        <View key={text} style={styles.half}>
          <Image source={icon} style={styles.icon} />
          <AppText style={[styles.text, { color }]}>{text}</AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * flexShrink lets a long text wrap inside its half; by default it would keep its width and run
 * over the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.Thin },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: IconSize.Small, height: IconSize.Small },
  text: {
    ...centredOnLine({ ...Typography.titleThree, fontSize: 16, letterSpacing: 0.5 }),
    flexShrink: 1,
  },
});
