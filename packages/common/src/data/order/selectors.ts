import { createSelector } from '@reduxjs/toolkit';
import { formatOrderResponse } from '../../domain/cart/prices';
import { CollectionType } from '../../domain/order/constants';
import { formatTime, toZone } from '../../domain/time/zonedTime';
import { orderTimeSlotsSelector } from '../restaurant/selectors';
import type { RestaurantState } from '../restaurant/slice';
import type { OrderState } from './slice';

interface State {
  order: OrderState;
  store: RestaurantState;
}

export const selectIsDelivery = ({ order }: Pick<State, 'order'>) =>
  order.orderCollectionType === CollectionType.DELIVERY;

/** The value for which order time slots are asked. */
export const basketValueSelector = createSelector(
  (state: Pick<State, 'order'>) => state.order.getOrderResponse,
  (order) => formatOrderResponse(order).basketValue,
);

/** The order time on the restaurant's clock, "YYYY-MM-DDTHH:mm"; empty without an order time. */
export const orderTimeSelector = createSelector(
  (state: State) => state.order.orderTime,
  (state: State) =>
    (orderTimeSlotsSelector(state).storeTimeZoneInfo ?? state.store.selectedStore?.timeZoneInfo)
      ?.storeTimeZone,
  (time, zone) => (time ? formatTime(toZone(time, zone ?? 'utc'), "yyyy-MM-dd'T'HH:mm") : ''),
);
