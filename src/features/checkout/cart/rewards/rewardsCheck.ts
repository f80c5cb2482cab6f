import type { Dispatch } from '@reduxjs/toolkit';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import type { ToastMessage } from '@zor/common/domain/types/user';
import type { Reward } from '@zor/common/domain/types/loyalty';
import type { BasketCoupon } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';

interface RewardsInOrder {
  /** With the errors that the order reports for their coupons. */
  rewards: Reward[];
  activeReward: Reward | null;
  coupons?: BasketCoupon[];
  /** The member has the active reward no more: it was spent elsewhere, or has expired. */
  isLost?: boolean;
  /** The customer has just switched the active reward on. */
  isJustSwitchedOn: boolean;
}

export const isSameReward = (active: Reward | null) => (reward: Pick<Reward, 'userCouponCode'>) =>
  reward.userCouponCode === active?.userCouponCode;

/** The member has the reward, and the order takes it. */
const isTaken = (rewards: Reward[], active: Reward) =>
  rewards.some((reward) => isSameReward(active)(reward) && !reward.errorMessage);

export const LoyaltyUtils = {
  /** Switches off a reward that the order refuses or the member no longer has. */
  adjustRewardsIfNeeded(rewards: Reward[], activeReward: Reward | null, dispatch: Dispatch) {
    if (activeReward && !isTaken(rewards, activeReward)) {
      dispatch(loyaltyActions.clearActiveReward());
    }
  },
};

/** What the customer is told about the order's answer. */
export function rewardsToast({
  rewards,
  activeReward,
  coupons,
  isLost,
  isJustSwitchedOn,
}: RewardsInOrder): ToastMessage | undefined {
  const error = rewards.find(({ errorMessage }) => errorMessage)?.errorMessage;
  if (error) return { isRed: true, title: error };
  if (isLost) return { isRed: true, title: t('Loyalty:rewardLost') };
  const isApplied =
    !!activeReward &&
    isTaken(rewards, activeReward) &&
    coupons?.some(({ code }) => code === activeReward.userCouponCode);
  return isJustSwitchedOn && isApplied
    ? { iconType: 'heart', title: t('Loyalty:couponApplied') }
    : undefined;
}
