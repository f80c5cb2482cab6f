import { getMenuChannelId } from '../../domain/order/constants';
import { MenuActions } from '../menu/slice';
import type { AppStore } from '../store/store';
import { orderActions } from './slice';

/** After a failure: the menu first if that is what is missing, then the order. */
export function sendOrderAgain({ dispatch, getState }: AppStore) {
  const { menu, order, store } = getState();
  if (!menu.posMenuId && !menu.loading && store.selectedStore) {
    const channelId = getMenuChannelId(order.orderCollectionType);
    dispatch(MenuActions.getMenuStructure({ storeId: store.selectedStore.id, channelId }));
  }
  dispatch(orderActions.setShouldUpdateOrder(true));
}
