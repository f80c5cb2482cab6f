import type { RootState } from '@zor/common/data/store/rootReducer';
import { isOrderTotalInvalid } from '@zor/common/domain/cart/prices';
import { getRegion, locales } from '@zor/common/domain/region';
import { getMiles } from '@zor/common/domain/restaurant/distances';
import { minutesBetween } from '@zor/common/domain/time/zonedTime';
import { AppSettings } from '@zor/common/platform/config';

const { freshFoodConfig } = AppSettings;

/** So soon that the food may wait for the customer. */
export const isOrderTimeFresh = (orderTime?: number | null) =>
  minutesBetween(Date.now(), orderTime ?? Date.now()) < freshFoodConfig.time;

const isFarAway = (metres: number) =>
  getRegion() === locales.AU
    ? metres > freshFoodConfig.distanceAU
    : getMiles(metres) > freshFoodConfig.distanceUS;

/** The customer is farther away than the food stays fresh. */
export const isFoodAtRisk = ({ order, store }: Pick<RootState, 'order' | 'store'>) =>
  isFarAway(store.selectedStore?.distance ?? 0) &&
  (order.orderASAP || isOrderTimeFresh(order.orderTime));

/** The reward is worth more than the basket. */
export const isRewardWasted = ({ order }: Pick<RootState, 'order'>) =>
  isOrderTotalInvalid(order.getOrderResponse?.basket.total);
