import type { ToastMessage } from '@zor/common/domain/types/user';
import type { Reward } from '@zor/common/domain/types/loyalty';
import type { BasketCoupon } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';

export interface RewardsInOrder {
  /** With the errors that the order reports for their coupons. */
  rewards: Reward[];
  activeReward: Reward | null;
  coupons?: BasketCoupon[];
  /** The customer has just switched the active reward on. */
  isJustSwitchedOn: boolean;
}

export interface RewardsVerdict {
  /** The order takes no such reward: it is to be switched off. */
  isRefused: boolean;
  toast?: ToastMessage;
}

export const isSameReward = (active: Reward | null) => (reward: Pick<Reward, 'userCouponCode'>) =>
  reward.userCouponCode === active?.userCouponCode;

/** What the order's answer means for the chosen reward, and what the customer is told. */
export function checkRewards({
  rewards,
  activeReward,
  coupons,
  isJustSwitchedOn,
}: RewardsInOrder): RewardsVerdict {
  const active = rewards.find(isSameReward(activeReward));
  const isRefused = !!activeReward && (!active || !!active.errorMessage);
  const error = rewards.find(({ errorMessage }) => errorMessage)?.errorMessage;
  if (error) return { isRefused, toast: { isRed: true, title: error } };
  const isInOrder = coupons?.some(({ code }) => code === activeReward?.userCouponCode);
  return isJustSwitchedOn && isInOrder && !isRefused
    ? { isRefused, toast: { iconType: 'heart', title: t('Loyalty:couponApplied') } }
    : { isRefused };
}
