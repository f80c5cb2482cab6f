/*
 * Checks how an order's coupons are compared with the customer's rewards, and which order errors
 * are shown. The fixtures are cast from objects that hold just the fields in question.
 */
import type { Reward } from '../types/loyalty';
import type { OrderResponse } from '../types/order';
import {
  activeRewardsList,
  hasReplacedCoupon,
  needToSyncCoupons,
  showOrderError,
} from './openOrder';

it('lists rewards with the errors of their coupons', () => {
  const reward = (name: string, userCouponCode: string) => ({ name, userCouponCode }) as Reward;
  const rewards = [reward('$5 OFF', 'A'), reward('LOYALTY COFFEE', 'B'), reward('$9 OFF', 'C')];
  const coupons = [
    { code: 'A', couponType: 'DISCOUNT', errors: [{ errorDescription: 'Expired' }] },
    { code: 'C', couponType: 'DISCOUNT', errors: [] },
  ];
  // A gets the text of its coupon's error, and C, whose error list is empty, comes back unchanged.
  // The coffee reward, for which the basket has no coupon, is left out.
  expect(activeRewardsList(rewards, coupons)).toEqual([
    { ...rewards[0], errorMessage: 'Expired' },
    rewards[2],
  ]);
});

// The stamp card's free item does not count as the coupon of a chosen reward: alone it is in step
// with no reward, and out of step with one.
it.each<[string[], boolean, boolean]>([
  [['FREE_ITEM_BY_SECTION_ID'], false, false],
  [['FREE_ITEM_BY_SECTION_ID'], true, true],
  [['DISCOUNT'], true, false],
  [['DISCOUNT'], false, true],
])('compares coupons %p with a chosen reward (%p)', (types, hasReward, isOutOfStep) => {
  const coupons = types.map((couponType) => ({ code: 'A', couponType }));
  const order = { basket: { coupons } } as OrderResponse;
  expect(needToSyncCoupons(order, hasReward ? ({} as Reward) : null)).toBe(isOutOfStep);
});

it('notices the coupon of a reward that another one has replaced', () => {
  const order = {
    basket: { coupons: [{ code: 'A', couponType: 'DISCOUNT' }] },
  } as OrderResponse;
  const reward = (userCouponCode: string) => ({ userCouponCode }) as Reward;
  // Only a chosen reward with a different code counts as a replacement.
  expect(hasReplacedCoupon(order, reward('B'))).toBe(true);
  expect(hasReplacedCoupon(order, reward('A'))).toBe(false);
  expect(hasReplacedCoupon(order, null)).toBe(false);
});

// 422 is shown only when forced, 404 and 400 even without that, and 500 not even when forced.
it.each<[number | undefined, boolean, boolean]>([
  [500, true, false],
  [422, true, true],
  [422, false, false],
  [404, false, true],
  [400, false, true],
  [undefined, false, false],
])('shows the order error %p (forced: %p): %p', (status, isForced, isShown) => {
  expect(showOrderError(status, isForced)).toBe(isShown);
});
