import { MenuActions } from '@zor/common/data/menu/slice';
import { basketValueSelector } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { getMenuChannelId } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

/** Starts an order at the restaurant. An open order at another one is dropped; the cart stays. */
export const selectRestaurant = (store: AppStore, restaurant: StoreRecord, caller: string) => {
  const state = store.getState();
  const { id: storeId, name } = restaurant;
  const channelId = getMenuChannelId(state.order.orderCollectionType);
  const basketValue = basketValueSelector(state);
  const isAnother = state.store.selectedStore?.id !== storeId;

  store.dispatch(orderActions.clearOrderSetup());
  store.dispatch(storeActions.setStore(restaurant));
  store.dispatch(MenuActions.getMenuStructure({ storeId, channelId }));
  store.dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue }));
  if (isAnother && state.order.getOrderResponse)
    store.dispatch(orderActions.setOrderResponse(null));
  monitoring.addAction(`Call setStore from the ${caller} container`, { store: name });
};
