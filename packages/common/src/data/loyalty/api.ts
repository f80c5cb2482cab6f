/*
 * Loads the loyalty data of the signed-in member and redeems voucher codes. Each answer goes
 * through `recordAnswer`, with the name of a field, or through `listAnswer` before a caller gets
 * it, except for a missing or empty stamp card.
 */
import type { CoffeeLoyalty, Reward, UserLoyalty } from '../../domain/types/loyalty';
import { pathSegment } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';
import { memberRequest } from '../http/memberRequest';
import { recordAnswer } from '../http/recordAnswer';

export const getUserLoyalty = async () =>
  recordAnswer(await memberRequest<UserLoyalty>('GET', 'user/loyalty'), 'actualPointsBalance');

export const getUserRewards = async () =>
  listAnswer(await memberRequest<Reward[]>('GET', 'user/coupons'));

/** With an open order, the card counts the coffees in it as well. */
export const getUserCoffeeLoylalty = async (orderId?: string) => {
  const card = await memberRequest<CoffeeLoyalty | undefined>(
    'GET',
    `user/loyalty-scheme/free-coffee${orderId ? `/${pathSegment(orderId)}` : ''}`,
  );
  // `{}` has no keys and gives null, meaning no card; `{ counter: [] }` has one and goes on to
  // `recordAnswer`.
  return card && Object.keys(card).length ? recordAnswer(card, 'counter') : null;
};

export const addCodeToRewards = async (couponRedemptionCode: string) => {
  const request = { couponRedemptionCode };
  // A plain text answer leaves `userCoupon` undefined, and `recordAnswer` is then handed that.
  const { userCoupon } = await memberRequest<{ userCoupon: Reward }>(
    'POST',
    'user/coupons',
    request,
  );
  return recordAnswer(userCoupon, 'userCouponCode');
};
