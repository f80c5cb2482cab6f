import { createOrUpdateOrder } from '@zor/common/data/order/createOrUpdateOrder';
import { storeAsapTimeSelector } from '@zor/common/data/restaurant/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { createAppStore } from '@zor/common/data/store/store';

import { until } from './localBackEnd';

/** The app without its screens: a store with a restaurant, its menu and its times. */
export const startOrderingApp = async () => {
  const store = createAppStore();
  const state = () => store.getState();

  store.dispatch(storeActions.getStores());
  await until(() => state().store.stores.length > 0);
  store.dispatch(storeActions.selectStoreById({ storeId: 12 }));
  store.dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }));
  await until(() => !!state().menu.menuStructure && !!state().store.storeOrderTimeSlots.storeId);

  /** Sends the cart as it stands. */
  const sync = () => {
    const { menu, order, cart, loyalty, store: restaurants } = state();
    createOrUpdateOrder(
      store,
      menu.posMenuId,
      order.orderCollectionType,
      cart.items,
      order.orderTime,
      order.orderASAP,
      storeAsapTimeSelector(state()),
      restaurants.selectedStore,
      order.tableNumber,
      restaurants.selectedStore?.timeZoneInfo.storeTimeZone,
      order.getOrderResponse?.orderId,
      loyalty.activeReward,
      loyalty.redeemDollars,
      order.delivery,
    );
  };
  const isSyncing = () => state().order.getOrderLoading || state().order.updateOrderLoading;

  return {
    store,
    state,
    sync,
    syncAndWait: async () => {
      sync();
      await until(() => !isSyncing());
    },
    isSyncing,
    menu: state().menu.menuStructure!,
  };
};
