import { useIsFocused } from '@react-navigation/native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { activeRewardsList } from '@zor/common/domain/order/openOrder';
import type { Reward } from '@zor/common/domain/types/loyalty';
import { useEffect, useMemo, useRef } from 'react';

import { isSameReward, LoyaltyUtils, rewardsToast } from './rewardsCheck';

/** The member's rewards; the order takes one at most. Its answer settles whether it stays on. */
export function useCartRewards(isLoading: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {
    rewards: ownRewards,
    areRewardsKnown,
    activeReward,
  } = useAppSelector((state) => state.loyalty);
  const { getOrderResponse: order, getOrderLoading } = useAppSelector((state) => state.order);
  const isToastShown = useAppSelector((state) => !!state.user.messageToast);
  const isJustSwitchedOn = useRef(false);

  const coupons = order?.basket.coupons;
  const rewards = useMemo(() => {
    // A list that is not there cannot tell that the member has lost the reward.
    const isMissing = activeReward && !ownRewards.some(isSameReward(activeReward));
    const listed = isMissing && !areRewardsKnown ? [...ownRewards, activeReward] : ownRewards;
    return activeRewardsList(listed, coupons);
  }, [ownRewards, areRewardsKnown, activeReward, coupons]);

  useEffect(() => {
    // One toast at a time: what is left to tell is told once the customer has seen the last one.
    if (isToastShown || isLoading || getOrderLoading || !isFocused) return;
    LoyaltyUtils.adjustRewardsIfNeeded(rewards, activeReward, dispatch);
    const isOwned = ownRewards.some(isSameReward(activeReward));
    const toast = rewardsToast({
      rewards,
      activeReward,
      coupons,
      isLost: !!activeReward && areRewardsKnown && !isOwned,
      isJustSwitchedOn: isJustSwitchedOn.current,
    });
    if (!toast) return;
    isJustSwitchedOn.current = false;
    dispatch(userActions.setMessageToast(toast));
  }, [
    dispatch,
    isToastShown,
    isLoading,
    getOrderLoading,
    isFocused,
    ownRewards,
    areRewardsKnown,
    rewards,
    activeReward,
    coupons,
  ]);

  const toggle = ({ errorMessage: _, ...reward }: Reward) => {
    // It told about the choice before.
    dispatch(userActions.setMessageToast(null));
    if (reward.userCouponCode === activeReward?.userCouponCode) {
      dispatch(loyaltyActions.clearActiveReward());
    } else {
      dispatch(loyaltyActions.updateActiveReward(reward));
      isJustSwitchedOn.current = true;
    }
  };

  return { rewards, activeReward, toggle };
}
