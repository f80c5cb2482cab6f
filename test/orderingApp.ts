import { createOrderSync } from '@zor/common/data/order/orderSync';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { createAppStore } from '@zor/common/data/store/store';

import { until } from './localBackEnd';

const stops: (() => void)[] = [];
afterEach(() => stops.splice(0).forEach((stop) => stop()));

/** The app without its screens: a store with a restaurant, its menu and its times. */
export const startOrderingApp = async () => {
  const store = createAppStore();
  const state = () => store.getState();
  stops.push(createOrderSync(store).start(), store.stop);

  store.dispatch(storeActions.getStores());
  await until(() => state().store.stores.length > 0);
  store.dispatch(storeActions.selectStoreById({ storeId: 12 }));
  store.dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }));
  store.dispatch(orderActions.confirmOrderSetup(true));
  await until(() => !!state().menu.menuStructure && !!state().store.storeOrderTimeSlots.storeId);

  const isSyncing = () => state().order.getOrderLoading || state().order.updateOrderLoading;
  /** Sends the cart as it stands; waits only until the request has begun. */
  const sync = async () => {
    store.dispatch(orderActions.setShouldUpdateOrder(true));
    await new Promise((resolve) => setTimeout(resolve));
  };
  /** Until the server order is that of the cart. */
  const settle = () => until(() => !isSyncing() && !state().order.shouldUpdateOrder);

  return {
    store,
    state,
    sync,
    settle,
    syncAndWait: async () => {
      await sync();
      await settle();
    },
    isSyncing,
    menu: state().menu.menuStructure!,
  };
};
