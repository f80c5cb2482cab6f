import { type ApiErrorResponse, HttpStatus } from '../types/error';
import type { Reward } from '../types/loyalty';
import type { BasketCoupon, OrderResponse } from '../types/order';
import { BasketCouponType } from './constants';

const COFFEE_REWARD = 'LOYALTY COFFEE';

/** The member's rewards, each with the error that the basket reports for its coupon. */
export const activeRewardsList = (rewards: Reward[], coupons?: BasketCoupon[]): Reward[] =>
  rewards
    .filter(({ name }) => name !== COFFEE_REWARD)
    .map((reward) => {
      const error = coupons?.find(({ code }) => code === reward.userCouponCode)?.errors?.[0];
      return error ? { ...reward, errorMessage: error.errorDescription } : { ...reward };
    });

const rewardCoupons = (order?: OrderResponse | null) =>
  order?.basket?.coupons?.filter(
    ({ couponType }) => couponType !== BasketCouponType.LoyaltyCoffee,
  ) ?? [];

/** Whether the server order holds a coupon without a chosen reward, or the other way round. */
export const needToSyncCoupons = (order?: OrderResponse | null, activeReward?: Reward | null) =>
  rewardCoupons(order).length > 0 !== !!activeReward;

/** Whether the server order still holds the coupon of a reward that another one has replaced. */
export const hasReplacedCoupon = (order?: OrderResponse | null, activeReward?: Reward | null) =>
  !!activeReward && rewardCoupons(order).some(({ code }) => code !== activeReward.userCouponCode);

export const showOrderError = (statusCode?: number | string | null, isForced = false) => {
  if (String(statusCode).startsWith('5')) return false;
  return isForced || statusCode === HttpStatus.BadRequest || statusCode === HttpStatus.NotFound;
};

type ErrorStatus = Pick<ApiErrorResponse, 'statusCode'> | null;

export const checkIfOrderNotFoundError = (error?: ErrorStatus) =>
  error?.statusCode === HttpStatus.NotFound;
export const isCheckoutInProgressError = (error?: ErrorStatus) =>
  error?.statusCode === HttpStatus.CheckoutInProgress;
