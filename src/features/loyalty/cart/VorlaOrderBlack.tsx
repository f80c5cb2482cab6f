/*
 * Draws the member's dark card in up to three sections: the present balance, the coffee stamps,
 * and what the order brings. The caller supplies both sets of figures, and nothing is added up
 * here. A flag decides which of the two the progress bar follows, while the earned points line
 * shows the order's in either case.
 */
import type { CoffeeLoyalty, PointsAndDollars } from '@zor/common/domain/types/loyalty';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoffeeStamps } from './CoffeeStamps';
import { EarnedPoints } from './EarnedPoints';
import { memberCardColour } from './memberCardColour';
import { VorlaHeader } from './VorlaHeader';
import { VorlaPointsView } from './VorlaPointsView';
import { VorlaProgressBar } from './VorlaProgressBar';

/**
 * The component is memoised by shallow comparison, so the caller has to pass the same
 * newPointsAndDollars and coffeeLoyalty objects to spare a render.
 */
interface VorlaOrderBlackProps {
  newPointsAndDollars?: PointsAndDollars;
  isOrderResponseLoading: boolean;
  loyaltyRewardConversionLimit: number;
  loyaltyRewardAmount: number;
  actualPointsBalance: number;
  actualDollarsBalance: number;
  captionCopy: string;
  /** The future balance is still to come, not yet booked. */
  isEstimatedStatus: boolean;
  noVorlaAnimation: boolean;
  /**
   * Null leaves the stamps out, and the first and last sections then meet.
   */
  coffeeLoyalty: CoffeeLoyalty | null;
}

/** A member's balance now and after the order. */
export const VorlaOrderBlack = memo(function VorlaOrderBlack({
  newPointsAndDollars = { points: 0, dollars: 0 },
  isOrderResponseLoading,
  loyaltyRewardConversionLimit,
  loyaltyRewardAmount,
  actualPointsBalance,
  actualDollarsBalance,
  captionCopy,
  isEstimatedStatus,
  noVorlaAnimation,
  coffeeLoyalty,
}: VorlaOrderBlackProps) {
  // Missing earnings count as 0 points and 0 dollars through the default, which covers undefined
  // but not null.
  const { points, dollars } = newPointsAndDollars;
  // With a balance of 300 and an order worth 40, the bar gets 40 while the status is estimated,
  // and 300 otherwise.
  return (
    <CardSticker bgColor={memberCardColour(Colors.darkGrey)}>
      <View style={styles.section}>
        <VorlaHeader isLoading={isOrderResponseLoading} noVorlaAnimation={noVorlaAnimation} />
        <VorlaPointsView
          userLoyaltyPoints={actualPointsBalance}
          userLoyaltyDollar={actualDollarsBalance}
        />
      </View>
      <CoffeeStamps coffeeLoyalty={coffeeLoyalty} />
      <View style={[styles.section, styles.future]}>
        <AppText style={styles.caption}>{captionCopy}</AppText>
        <EarnedPoints authUserCartVorla={false} earnedPoints={points} earnedDollars={dollars} />
        <VorlaProgressBar
          loyaltyMaxPoints={loyaltyRewardConversionLimit}
          points={isEstimatedStatus ? points : actualPointsBalance}
          loyaltyConversionRate={loyaltyRewardAmount}
          isEstimatedStatus={isEstimatedStatus}
        />
      </View>
    </CardSticker>
  );
});

/**
 * The line above the last section matches the one that the coffee stamps draw above theirs.
 */
const styles = StyleSheet.create({
  section: { padding: Spacing.Light, paddingBottom: Spacing.Thin },
  future: { borderTopWidth: 1, borderColor: Colors.midGrey },
  caption: {
    ...centredOnLine({ ...Typography.titleThree, fontSize: 16 }),
    marginBottom: Spacing.Thin,
    color: Colors.white,
  },
});
