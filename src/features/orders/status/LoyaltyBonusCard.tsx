/*
 * Shows the bonus points and bonus dollars of an order in one card. The card decides which amounts
 * deserve a section, and each section derives its icon and wording from its type alone. Both
 * components are memoised on simple values, so a parent that renders again with the same amounts
 * does not redraw them.
 */
import { LoyaltyBonusType } from '@zor/common/domain/order/constants';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { VorlaHeader } from '../../loyalty';

interface BonusSectionProps {
  value: number;
  type: LoyaltyBonusType;
}

const BonusSection = memo(function BonusSection({ value, type }: BonusSectionProps) {
  // Two-way choice: a type other than points is drawn with the dollar icon and text, so a third
  // type would need its own case here.
  const isPoints = type === LoyaltyBonusType.ZORPoints;
  return (
    <View style={styles.section}>
      <Image source={isPoints ? icons.icon_points : icons.icon_dollars} style={styles.icon} />
      <AppText
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.value}
        {...testId('LoyaltyBonusCardValue')}
      >
        {value}
      </AppText>
      <View style={styles.texts}>
        <AppText style={Typography.bodyTwo}>{t('Loyalty:bonus')}</AppText>
        <AppText style={Typography.titleThree} {...testId('LoyaltyBonusCardBonusTitle')}>
          {t(isPoints ? 'Loyalty:zorPoints' : 'Loyalty:zorDollars')}
        </AppText>
      </View>
    </View>
  );
});

interface LoyaltyBonusCardProps {
  loyaltyBonusPoints: number;
  loyaltyBonusDollars: number;
  /**
   * Reaches only the header; the amounts are drawn whether or not it is set.
   */
  isLoading?: boolean;
}

/** What the order earned on top. */
export const LoyaltyBonusCard = memo(function LoyaltyBonusCard({
  loyaltyBonusPoints,
  loyaltyBonusDollars,
  isLoading,
}: LoyaltyBonusCardProps) {
  // Zero amounts are left out. With 50 points and 0 dollars a single section fills the row; with
  // 50 and 2 the sections share it equally. Two zeros would leave a header without content, so the
  // caller should not draw the card then.
  return (
    <View style={styles.card}>
      <VorlaHeader
        title={t('Loyalty:bonusRewards')}
        noVorlaAnimation
        headerAltColors
        isLoading={isLoading}
      />
      <View style={styles.sections}>
        {loyaltyBonusPoints !== 0 && (
          <BonusSection type={LoyaltyBonusType.ZORPoints} value={loyaltyBonusPoints} />
        )}
        {loyaltyBonusDollars !== 0 && (
          <BonusSection type={LoyaltyBonusType.ZORDollar} value={loyaltyBonusDollars} />
        )}
      </View>
    </View>
  );
});

/**
 * The value may take 35% of its section at most, and the one-line limit makes a longer number
 * shrink instead of pushing the texts aside.
 */
const styles = StyleSheet.create({
  card: {
    padding: Spacing.Light,
    borderWidth: 2,
    borderColor: Colors.yellow,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.white,
  },
  sections: { flexDirection: 'row' },
  section: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 35, height: 35, marginRight: Spacing.ExtraThin },
  value: { ...Typography.largeTitle, fontSize: 36, lineHeight: 36, maxWidth: '35%' },
  texts: { minWidth: '35%', maxWidth: '50%', marginLeft: Spacing.Thin },
});
