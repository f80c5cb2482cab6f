/*
 * Shows a member's balance as two large yellow figures side by side, each with a small label of up
 * to two lines next to it. Points are printed as they come, and dollars are formatted and given
 * their sign.
 */
import { formatLoyaltyDollars } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface VorlaPointsViewProps {
  userLoyaltyPoints: number;
  userLoyaltyDollar: number;
}

/**
 * The label is cut to its first two words, one per line: "One Two Three" becomes "One" above
 * "Two". A translation has to carry its meaning in those two; a single word stays on one line.
 */
const Figure = ({ id, value, label }: { id: string; value: string; label: string }) => (
  <>
    <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.figure} {...testId(id)}>
      {value}
    </AppText>
    <AppText style={styles.label}>{label.split(' ').slice(0, 2).join('\n')}</AppText>
  </>
);

/** A member's points and loyalty dollars, for a dark card. */
export const VorlaPointsView = memo(function VorlaPointsView({
  userLoyaltyPoints,
  userLoyaltyDollar,
}: VorlaPointsViewProps) {
  // The parts share the free width as 0.5 to 0.65: of 115 spare points the first gets 50 and the
  // second 65.
  return (
    <View style={styles.row}>
      <View style={[styles.part, { flexGrow: 0.5 }]}>
        <Figure
          id="LoyaltyPoints"
          value={String(userLoyaltyPoints)}
          label={t('Loyalty:zorPointsLabel')}
        />
      </View>
      <View style={[styles.part, { flexGrow: 0.65, justifyContent: 'flex-end' }]}>
        <Figure
          id="ZORDollars"
          value={`$${formatLoyaltyDollars(userLoyaltyDollar)}`}
          label={t('Loyalty:zorDollarsLabel')}
        />
      </View>
    </View>
  );
});

/**
 * A figure may shrink and is at most 160 wide, which leaves room for its label; its text then gets
 * smaller to fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.Thin },
  part: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  figure: {
    ...centredOnLine({ ...Typography.titleThree, fontSize: 44, lineHeight: 46 }),
    flexShrink: 1,
    maxWidth: 160,
    color: Colors.yellow,
  },
  label: {
    ...centredOnLine({ ...Typography.titleThree, fontSize: 16, lineHeight: 18 }),
    color: Colors.yellow,
  },
});
