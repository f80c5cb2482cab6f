/*
 * Shows loyalty for an order in one of two forms, chosen by isUserAuthenticated alone. A signed-in
 * member gets the balance, or nothing while loyalty is null. A guest gets a card that leads to the
 * login, and it is drawn even when guestLoyalty is absent.
 */
import type { CoffeeLoyalty, GuestLoyalty, UserLoyalty } from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { View } from 'react-native';

import { VorlaOrderWhite, VorlaWithoutFutureSection } from '../../loyalty';

export interface OrderStatusVorlaProps {
  isUserAuthenticated: boolean;
  loyalty: UserLoyalty | null;
  coffeeLoyalty: CoffeeLoyalty | null;
  /** Absent when it is not known, as after a restart. */
  guestLoyalty?: GuestLoyalty;
  goToLogin: () => void;
}

/** The member's balance, or what a guest could have earned. */
export function OrderStatusVorla({
  isUserAuthenticated,
  loyalty,
  coffeeLoyalty,
  guestLoyalty,
  goToLogin,
}: OrderStatusVorlaProps) {
  if (isUserAuthenticated) {
    return (
      loyalty && (
        <View {...testId('order-status-vorla-authenticated')}>
          <VorlaWithoutFutureSection loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />
        </View>
      )
    );
  }
  // Here points is the conversion limit, not what the guest has earned. With a limit of 100 and a
  // reward of 2, the conversion text gets 100 and 2, while accruedPoints goes into
  // newPointsAndDollars. A missing or zero limit leaves that prop undefined.
  const { rewardConversionLimit: points, rewardAmount: loyaltyConversionRate } = guestLoyalty ?? {};
  return (
    <View {...testId('order-status-vorla-guest')}>
      <VorlaOrderWhite
        isOrderResponseLoading={false}
        noVorlaAnimation
        newPointsAndDollars={
          guestLoyalty && points
            ? { points: guestLoyalty.accruedPoints, dollars: guestLoyalty.convertedDollars }
            : undefined
        }
        reminderCopy={t('Loyalty:reminderLabel')}
        captionCopy={t('Loyalty:guestFuturePointsLabel')}
        pointsCopy={t('Loyalty:pointsConversion', { points, loyaltyConversionRate })}
        goToLogin={goToLogin}
      />
    </View>
  );
}
