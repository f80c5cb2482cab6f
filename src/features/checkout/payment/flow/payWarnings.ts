import type { RootState } from '@zor/common/data/store/rootReducer';
import { isOrderTotalInvalid } from '@zor/common/domain/cart/prices';
import { CollectionType } from '@zor/common/domain/order/constants';
import { getRegion, locales } from '@zor/common/domain/region';
import { getMiles, withDistance } from '@zor/common/domain/restaurant/distances';
import { minutesBetween } from '@zor/common/domain/time/zonedTime';
import { AppSettings } from '@zor/common/platform/config';

const { freshFoodConfig } = AppSettings;

/** So soon that the food may wait for the customer. */
export const isOrderTimeFresh = (orderTime?: number | null) =>
  minutesBetween(Date.now(), orderTime ?? Date.now()) < freshFoodConfig.time;

const isFarAway = (metres = 0) =>
  getRegion() === locales.AU
    ? metres > freshFoodConfig.distanceAU
    : getMiles(metres) > freshFoodConfig.distanceUS;

/** The customer fetches the food, and is farther away than it stays fresh. */
export const isFoodAtRisk = ({
  order,
  store: { selectedStore },
  user,
}: Pick<RootState, 'order' | 'store' | 'user'>) =>
  order.orderCollectionType !== CollectionType.DELIVERY &&
  !!selectedStore &&
  isFarAway(withDistance(selectedStore, user.location, getRegion()).distance) &&
  (order.orderASAP || isOrderTimeFresh(order.orderTime));

/** The reward is worth more than the basket. */
export const isRewardWasted = ({ order }: Pick<RootState, 'order'>) =>
  isOrderTotalInvalid(order.getOrderResponse?.basket.total);
