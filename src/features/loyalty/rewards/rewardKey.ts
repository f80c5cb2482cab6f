import type { Reward } from '@zor/common/domain/types/loyalty';

/** Tells the rewards of a list apart. */
export const rewardKey = ({ id, userCouponCode }: Reward, index: number) =>
  id ?? `${userCouponCode}${index}`;
