import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import type { AppStore } from '@zor/common/data/store/store';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

/** Starts an order at the restaurant. An open order at another one is dropped; the cart stays. */
export const selectRestaurant = (store: AppStore, restaurant: StoreRecord, caller: string) => {
  setUpOrder(store, restaurant);
  monitoring.addAction(`Call setStore from the ${caller} container`, { store: restaurant.name });
};
