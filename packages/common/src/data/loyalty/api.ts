import type { CoffeeLoyalty, Reward, UserLoyalty } from '../../domain/types/loyalty';
import { pathSegment } from '../http/httpClient';
import { memberRequest } from '../http/memberRequest';

export const getUserLoyalty = () => memberRequest<UserLoyalty>('GET', 'user/loyalty');

export const getUserRewards = () => memberRequest<Reward[]>('GET', 'user/coupons');

/** With an open order, the card counts the coffees in it as well. */
export const getUserCoffeeLoylalty = (orderId?: string) =>
  memberRequest<CoffeeLoyalty>(
    'GET',
    `user/loyalty-scheme/free-coffee${orderId ? `/${pathSegment(orderId)}` : ''}`,
  );

export const addCodeToRewards = (couponRedemptionCode: string) =>
  memberRequest<{ userCoupon: Reward }>('POST', 'user/coupons', { couponRedemptionCode });
