import type { CoffeeLoyalty, Reward, UserLoyalty } from '../../domain/types/loyalty';
import { pathSegment } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';
import { memberRequest } from '../http/memberRequest';
import { recordAnswer } from '../http/recordAnswer';

export const getUserLoyalty = async () =>
  recordAnswer(await memberRequest<UserLoyalty>('GET', 'user/loyalty'));

export const getUserRewards = async () =>
  listAnswer(await memberRequest<Reward[]>('GET', 'user/coupons'));

/** With an open order, the card counts the coffees in it as well. */
export const getUserCoffeeLoylalty = (orderId?: string) =>
  memberRequest<CoffeeLoyalty>(
    'GET',
    `user/loyalty-scheme/free-coffee${orderId ? `/${pathSegment(orderId)}` : ''}`,
  );

export const addCodeToRewards = (couponRedemptionCode: string) =>
  memberRequest<{ userCoupon: Reward }>('POST', 'user/coupons', { couponRedemptionCode });
