/*
 * Follows links to a restaurant, the cart and the service at a table. Each function checks its
 * parameters, waits for the restaurant list where it needs one, looks the restaurant up by its id
 * and then navigates. For the cart and the table, orderFrom first makes that restaurant the one to
 * order from. An unknown restaurant stops the link; for a table it also sets an error in the
 * branch state.
 */
import { branchActions } from '@zor/common/data/branch/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { awaitedPayments } from '@zor/common/data/checkout/paymentsUnderWay';
import type { AppStore } from '@zor/common/data/store/store';
import { isCartItem } from '@zor/common/domain/cart/isCartItem';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import { CollectionType, TableServiceType } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

import { navigate } from '../../navigation/navigate';
import { openMenu } from './menuLink';
import { orderFrom } from './orderFrom';
import { onceRestaurantsAreKnown } from './waitingLinks';

/**
 * A missing or unreadable id parses to NaN, which equals no id, so the result is undefined.
 * parseInt stops at the first character that is no digit: "12abc" finds restaurant 12.
 */
const findStore = (store: AppStore, id?: string): StoreRecord | undefined => {
  const number = parseInt(id ?? '', 10);
  return store.getState().store.stores.find((known) => known.id === number);
};

export function openRestaurant(store: AppStore, { id }: DeepLinkParams) {
  if (!id) return;
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, id);
    if (restaurant) navigate('RestaurantDetails', { store: restaurant });
  });
}

/**
 * Gives an item only if the text is JSON and passes isCartItem. Without a text, JSON.parse('')
 * throws, and the catch turns that into undefined as well.
 */
function parseCartItem(text?: string) {
  try {
    const item: unknown = JSON.parse(text ?? '');
    return isCartItem(item) ? item : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Whoever reloads the cart while paying waits for that order: a new one would hide its outcome. Else the
 * cart is empty, and only its own address knows the restaurant.
 */
async function setUpUnlessPaying(store: AppStore, { id, tableNumber }: DeepLinkParams) {
  // With a payment awaited the link does nothing more, and the customer stays where they are.
  if ((await awaitedPayments()).length > 0) return;
  if (id) await openMenu(store, { storeId: id, tableNumber, isOwnAddress: 'true' });
  else navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
}

export function openCart(store: AppStore, params: DeepLinkParams) {
  const { productItem, storeId } = params;
  const { dispatch, getState } = store;
  const item = parseCartItem(productItem);
  // The item is added before the restaurant is looked up, so it is added even if that restaurant
  // turns out to be unknown.
  if (item) dispatch(cartActions.addItemToCart({ cartItems: [item] }));
  if (!storeId) {
    // Without a restaurant in the link, a set-up that the customer has confirmed is enough to show
    // the cart.
    if (getState().order.userConfirmedOrderSetup) navigate('Order');
    else void setUpUnlessPaying(store, params);
    return;
  }
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, storeId);
    if (!restaurant) return;
    monitoring.addAction('Call setStore from the useDeeplinkHandler hook for the Cart path', {
      store: restaurant.name,
    });
    orderFrom(store, restaurant);
    navigate('Order');
  });
}

/** The code on a table leads here. */
export function openTableService(store: AppStore, { storeId, tableNumber }: DeepLinkParams) {
  // Refusing only sets the flag; it does not navigate.
  const refuse = () => store.dispatch(branchActions.setBranchState({ tableServiceError: true }));
  if (!storeId || !tableNumber) {
    refuse();
    return;
  }
  // The parameters were checked before the wait, so an incomplete link is refused at once and does
  // not wait for the list.
  onceRestaurantsAreKnown(store, () => {
    const restaurant = findStore(store, storeId);
    if (!restaurant) {
      refuse();
      return;
    }
    monitoring.addAction('Call setStore from the useDeeplinkHandler hook for the OrderSetup path', {
      store: restaurant.name,
    });
    // This set-up replaces the pick-up that orderFrom uses by default.
    orderFrom(store, restaurant, {
      orderASAP: true,
      orderCollectionType: CollectionType.TABLE_SERVICE,
      tableNumber,
      tableInit: TableServiceType.QR,
    });
    navigate('Menu');
  });
}
