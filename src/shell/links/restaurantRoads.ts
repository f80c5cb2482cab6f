/*
 * Follows links to a restaurant, the cart and the service at a table. Each function checks its
 * parameters, waits for the restaurant list where needed and finds the restaurant by its id. The
 * cart and the table then share orderFrom, which selects the restaurant, asks for its slots and
 * menu and confirms the set-up before the page is opened. An unknown restaurant changes no set-up.
 */
import { branchActions } from '@zor/common/data/branch/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { leaveMenu } from '@zor/common/data/order/leaveMenu';
import { orderActions } from '@zor/common/data/order/slice';
import { isAsapTimeKnown, storeAsapTimeSelector } from '@zor/common/data/restaurant/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { isCartItem } from '@zor/common/domain/cart/isCartItem';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import {
  CollectionType,
  getMenuChannelId,
  TableServiceType,
} from '@zor/common/domain/order/constants';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

import { navigate } from '../../navigation/navigate';
import { onceRestaurantsAreKnown } from './waitingRoads';

/**
 * The ids in the state are numbers. "12" finds restaurant 12, while a missing id parses to NaN and
 * finds nothing.
 */
const findStore = (store: AppStore, id?: string): StoreRecord | undefined => {
  const number = parseInt(id ?? '', 10);
  return store.getState().store.stores.find((known) => known.id === number);
};

/**
 * A link without an id, or with one that is not in the list, opens no page.
 */
export function openRestaurant(store: AppStore, { id }: DeepLinkParams) {
  if (!id) return;
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, id);
    if (restaurant) navigate('RestaurantDetails', { store: restaurant });
  });
}

/**
 * Text from a link can be anything: broken JSON, a missing text and a value that isCartItem
 * rejects all end as undefined, so callers need a single check.
 */
function parseCartItem(text?: string) {
  try {
    const item: unknown = JSON.parse(text ?? '');
    return isCartItem(item) ? item : undefined;
  } catch {
    return undefined;
  }
}

/** Makes a linked restaurant the one that is ordered from: its slots, its menu, its first time. */
function orderFrom(
  store: AppStore,
  restaurant: StoreRecord,
  setUp: Pick<OrderSetupRecord, 'orderCollectionType' | 'tableNumber' | 'tableInit'>,
) {
  const { dispatch, getState } = store;
  const storeId = restaurant.id;
  const channelId = getMenuChannelId(setUp.orderCollectionType);
  // The state is kept from before the dispatches, because setStore below replaces the selected
  // restaurant that is compared here.
  const before = getState();
  // The menu depends on the channel as well as the restaurant. A table link for the restaurant
  // already selected still leaves the old menu if table service has another channel than the
  // collection type before.
  const isOtherMenu = channelId !== getMenuChannelId(before.order.orderCollectionType);
  if (isOtherMenu || before.store.selectedStore?.id !== storeId) leaveMenu(store);
  // The restaurant is set before the state is read again, as the earliest time has to be judged
  // for the new one.
  dispatch(storeActions.setStore(restaurant));
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue: 0 }));
  // Slots of another restaurant say nothing about this one; the time then follows with its slots.
  const state = getState();
  // The time is kept in milliseconds, or as null while it is not known.
  const orderTime = isAsapTimeKnown(state) ? storeAsapTimeSelector(state).getTime() : null;
  dispatch(orderActions.setupOrder({ ...setUp, orderASAP: true, orderTime }));
  // Uses the channel of the new collection type, the same one that was compared above.
  dispatch(MenuActions.getMenuStructure({ channelId, storeId }));
  dispatch(orderActions.confirmOrderSetup(true));
  // What is in the cart goes to the new place, too.
  dispatch(orderActions.setShouldUpdateOrder(true));
}

export function openCart(store: AppStore, { productItem, storeId }: DeepLinkParams) {
  const { dispatch, getState } = store;
  const item = parseCartItem(productItem);
  // The item goes into the cart before orderFrom asks for an update of the order. It stays there
  // even if the restaurant is not found.
  if (item) dispatch(cartActions.addItemToCart({ cartItems: [item] }));
  // Without a restaurant nothing needs to be loaded: a confirmed set-up leads straight to the
  // cart, else the set-up comes first and leads there afterwards.
  if (!storeId) {
    if (getState().order.userConfirmedOrderSetup) navigate('Order');
    else navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
    return;
  }
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, storeId);
    if (!restaurant) return;
    monitoring.addAction('Call setStore from the useDeeplinkHandler hook for the Cart path', {
      store: restaurant.name,
    });
    // No table is passed, so a cart link is always set up for pick-up.
    orderFrom(store, restaurant, { orderCollectionType: CollectionType.PICK_UP });
    navigate('Order');
  });
}

/** The code on a table leads here. */
export function openTableService(store: AppStore, { storeId, tableNumber }: DeepLinkParams) {
  // Used for missing parameters and for an unknown restaurant, so both show up as the same error
  // in the branch state.
  const refuse = () => store.dispatch(branchActions.setBranchState({ tableServiceError: true }));
  if (!storeId || !tableNumber) {
    refuse();
    return;
  }
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, storeId);
    if (!restaurant) {
      refuse();
      return;
    }
    monitoring.addAction('Call setStore from the useDeeplinkHandler hook for the OrderSetup path', {
      store: restaurant.name,
    });
    // The number of the table is passed on as the text from the link; it is not checked against
    // the restaurant.
    orderFrom(store, restaurant, {
      orderCollectionType: CollectionType.TABLE_SERVICE,
      tableNumber,
      tableInit: TableServiceType.QR,
    });
    navigate('Menu');
  });
}
