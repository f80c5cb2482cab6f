import { createSelector } from '@reduxjs/toolkit';
import { getRegion } from '../../domain/region';
import { sortByDistance } from '../../domain/restaurant/distances';
import type { RootState } from '../store/rootReducer';
import { initialState, type OrderTimeSlotsState, type RestaurantState } from './slice';

interface State {
  store: RestaurantState;
}

/** The held slots when they belong to that restaurant; another one's count as unknown. */
export const orderTimeSlotsOf = (
  slots: OrderTimeSlotsState,
  storeId?: number,
): OrderTimeSlotsState =>
  slots.storeId === storeId
    ? slots
    : {
        ...initialState.storeOrderTimeSlots,
        clockAhead: slots.clockAhead,
        storeOrderTimesLoading: slots.storeOrderTimesLoading,
        storeOrderTimeSlotsError: slots.storeOrderTimeSlotsError,
      };

/** The one nearest to the customer, whatever place was searched for. */
export const nearestStoreSelector = createSelector(
  (state: State) => state.store.stores,
  (state: Pick<RootState, 'user'>) => state.user.location,
  (stores, location) =>
    location ? sortByDistance(stores, location, getRegion()).at(0) : undefined,
);

/** The selected restaurant's order time slots. */
export const orderTimeSlotsSelector = createSelector(
  (state: State) => state.store.storeOrderTimeSlots,
  (state: State) => state.store.selectedStore?.id,
  orderTimeSlotsOf,
);

/** The earliest possible order time; null while it is unknown or when nothing can be ordered. */
export const asapTimeOf = ({ storeAsapTime, storeTimeZoneInfo }: OrderTimeSlotsState) =>
  storeTimeZoneInfo ? storeAsapTime : null;

const knownAsapTime = (state: State) => asapTimeOf(orderTimeSlotsSelector(state));

/** Now, by the back end's clock. */
export const backEndTime = ({ clockAhead }: Pick<OrderTimeSlotsState, 'clockAhead'>) =>
  Date.now() + clockAhead;

/** Stands for an unknown time. It lies far ahead: it must never become an order time or be sent. */
export const UNKNOWN_ASAP_TIME = new Date(2100, 0, 1);

/** The selected restaurant's earliest possible order time. */
export const storeAsapTimeSelector = createSelector(knownAsapTime, (time) =>
  time === null ? UNKNOWN_ASAP_TIME : new Date(time),
);
