/*
 * Puts each case through both parts of the reward check with the same data: the toast for the
 * customer and the dispatch that switches the reward off. The two judge separately, so the reward
 * that is gone from the list is cleared without a toast here, as no case sets isLost.
 */
import type { Reward } from '@zor/common/domain/types/loyalty';

import { LoyaltyUtils, rewardsToast } from './rewardsCheck';

const reward = (userCouponCode: string, errorMessage?: string) =>
  ({ userCouponCode, errorMessage }) as Reward;
const coupon = (code: string) => ({ code, couponType: 'DISCOUNT' });
const taken = reward('A');
/**
 * Has the same code as the taken one, so the error alone makes the difference.
 */
const refused = reward('A', 'This reward has expired.');

it.each([
  ['a reward that was just taken', taken, [taken], true, 'Coupon successfully applied', false],
  ['a reward taken before', taken, [taken], false, undefined, false],
  ['a refused reward', taken, [refused], true, 'This reward has expired.', true],
  ['a reward that the member no longer has', taken, [reward('B')], false, undefined, true],
  ['no reward', null, [taken], false, undefined, false],
])('judges %s', (_, activeReward, rewards, isJustSwitchedOn, title, isRefused) => {
  const coupons = activeReward ? [coupon('A')] : [];
  const toast = rewardsToast({ rewards, activeReward, coupons, isJustSwitchedOn });
  expect(toast?.title).toBe(title);
  const dispatch = jest.fn();
  LoyaltyUtils.adjustRewardsIfNeeded(rewards, activeReward, dispatch);
  expect(dispatch).toHaveBeenCalledTimes(isRefused ? 1 : 0);
});
