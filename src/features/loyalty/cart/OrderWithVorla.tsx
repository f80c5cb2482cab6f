/*
 * Chooses the loyalty card for an order: the dark one with balances for a signed-in member, the
 * light one with an invitation for a guest. Both get the order's earnings and loading state
 * through the same rest props, and both show the header's animation at rest.
 */
import type {
  CoffeeLoyalty,
  GuestLoyalty,
  PointsAndDollars,
  UserLoyalty,
} from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

import { VorlaOrderBlack } from './VorlaOrderBlack';
import { VorlaOrderWhite } from './VorlaOrderWhite';

/**
 * Whatever is not picked out by name in the component ends up in the rest props and reaches both
 * cards.
 */
interface OrderWithVorlaProps {
  isUserAuthenticated: boolean;
  loyalty: UserLoyalty | null;
  coffeeLoyalty: CoffeeLoyalty | null;
  newPointsAndDollars: PointsAndDollars;
  isOrderResponseLoading: boolean;
  guestLoyalty: GuestLoyalty;
  goToLogin: () => void;
}

/** What the order means for the customer's points. */
export function OrderWithVorla({
  isUserAuthenticated,
  loyalty,
  coffeeLoyalty,
  guestLoyalty,
  goToLogin,
  ...order
}: OrderWithVorlaProps) {
  // A member whose loyalty is null still gets the dark card, with zeros. isEstimatedStatus makes
  // its progress bar show the order's points instead of the balance.
  return (
    <View style={{ padding: Spacing.Light }}>
      {isUserAuthenticated ? (
        <VorlaOrderBlack
          {...order}
          actualPointsBalance={loyalty?.actualPointsBalance ?? 0}
          actualDollarsBalance={loyalty?.actualDollarsBalance ?? 0}
          loyaltyRewardConversionLimit={loyalty?.loyaltyRewardConversionLimit ?? 0}
          loyaltyRewardAmount={loyalty?.loyaltyRewardAmount ?? 0}
          captionCopy={t('Loyalty:futurePointsLabel')}
          isEstimatedStatus
          noVorlaAnimation
          coffeeLoyalty={coffeeLoyalty}
        />
      ) : (
        <VorlaOrderWhite
          {...order}
          reminderCopy={t('Loyalty:reminderLabel')}
          captionCopy={t('Loyalty:guestFuturePointsLabel')}
          pointsCopy={t('Loyalty:pointsConversion', {
            points: guestLoyalty.rewardConversionLimit,
            loyaltyConversionRate: guestLoyalty.rewardAmount,
          })}
          noVorlaAnimation
          goToLogin={goToLogin}
        />
      )}
    </View>
  );
}
