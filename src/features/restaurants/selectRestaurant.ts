import { MenuActions } from '@zor/common/data/menu/slice';
import { leaveMenu } from '@zor/common/data/order/leaveMenu';
import { basketValueSelector } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { getMenuChannelId } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

/** Starts an order at the restaurant. An open order at another one is dropped; the cart stays. */
export const selectRestaurant = (store: AppStore, restaurant: StoreRecord, caller: string) => {
  const { dispatch } = store;
  const state = store.getState();
  const { id: storeId, name } = restaurant;
  const channelId = getMenuChannelId(state.order.orderCollectionType);
  const basketValue = basketValueSelector(state);

  if (state.store.selectedStore?.id !== storeId) leaveMenu(store);
  dispatch(orderActions.clearOrderSetup());
  dispatch(storeActions.setStore(restaurant));
  dispatch(MenuActions.getMenuStructure({ storeId, channelId }));
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue }));
  monitoring.addAction(`Call setStore from the ${caller} container`, { store: name });
};
