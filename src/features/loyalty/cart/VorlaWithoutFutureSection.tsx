/*
 * Puts a member's points, dollars, progress and coffee stamps on one card. One points balance
 * feeds both the points view and the bar, and a missing balance or limit counts as 0. Because of
 * memo, a render of the parent alone does not draw the card again while both props keep their
 * references.
 */
import type { CoffeeLoyalty, UserLoyalty } from '@zor/common/domain/types/loyalty';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoffeeStamps } from './CoffeeStamps';
import { memberCardColour } from './memberCardColour';
import { VorlaHeader } from './VorlaHeader';
import { VorlaPointsView } from './VorlaPointsView';
import { VorlaProgressBar } from './VorlaProgressBar';

export interface VorlaWithoutFutureSectionProps {
  loyalty: UserLoyalty;
  /**
   * Null does not hide the card; it is handed on to CoffeeStamps as it is.
   */
  coffeeLoyalty: CoffeeLoyalty | null;
}

/** A member's balance. */
export const VorlaWithoutFutureSection = memo(function VorlaWithoutFutureSection({
  loyalty,
  coffeeLoyalty,
}: VorlaWithoutFutureSectionProps) {
  // Black holds unless the event assets name a colour, which is looked up at each render.
  return (
    <CardSticker bgColor={memberCardColour(Colors.black)}>
      <View style={styles.balance}>
        <VorlaHeader />
        <VorlaPointsView
          userLoyaltyPoints={loyalty.actualPointsBalance || 0}
          userLoyaltyDollar={loyalty.actualDollarsBalance || 0}
        />
        <VorlaProgressBar
          loyaltyMaxPoints={loyalty.loyaltyRewardConversionLimit ?? 0}
          points={loyalty.actualPointsBalance ?? 0}
          loyaltyConversionRate={loyalty.loyaltyRewardAmount}
        />
      </View>
      <CoffeeStamps coffeeLoyalty={coffeeLoyalty} />
    </CardSticker>
  );
});

const styles = StyleSheet.create({
  balance: { padding: Spacing.Light, paddingBottom: Spacing.Thin },
});
