import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatOrderResponse } from '@zor/common/domain/cart/prices';
import { getRegion, locales } from '@zor/common/domain/region';
import type { Ref } from 'react';

import { CartRewards } from './CartRewards';
import { PayWithVorla } from './PayWithVorla';
import { useCartRewards } from './useCartRewards';
import type { ApplyTypedDollars } from './useDollarRedemption';

export interface CartRewardsContainerProps {
  /** The cart is busy. */
  isLoading: boolean;
  onRedeemDollars: (amount: number | null) => void;
  applyTypedDollars: Ref<ApplyTypedDollars>;
}

/** The member's rewards and loyalty dollars. */
export function CartRewardsContainer({
  isLoading,
  onRedeemDollars,
  applyTypedDollars,
}: CartRewardsContainerProps) {
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const dollars = useAppSelector((state) => state.loyalty.loyalty?.actualDollarsBalance);
  const { rewards, activeReward, toggle } = useCartRewards(isLoading);
  if (!order || (!rewards.length && !dollars)) return null;

  const totals = formatOrderResponse(order);
  return (
    <CartRewards
      rewards={rewards}
      activeReward={activeReward}
      onRewardPressed={toggle}
      isLoading={isLoading}
    >
      {!!dollars && (
        <PayWithVorla
          ref={applyTypedDollars}
          dollars={dollars}
          total={getRegion() === locales.US ? totals.subtotal : totals.total}
          totalBeforeDiscount={totals.totalBeforeDiscount}
          redeemDollars={totals.redeemDollars}
          redeemDollarsBalance={totals.redeemDollarsBalance}
          errorMessage={totals.redeemDollarsErrorMessage}
          isLoading={isLoading}
          onRedeemDollars={onRedeemDollars}
        />
      )}
    </CartRewards>
  );
}
