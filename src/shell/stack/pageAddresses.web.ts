import type { LinkingOptions } from '@react-navigation/native';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import type { BranchPath } from '@zor/common/domain/links/constants';
import { CollectionType } from '@zor/common/domain/order/constants';
import { EditMode } from '@zor/common/domain/product/constants';

import { navigationRef } from '../../navigation/navigate';
import { pageInFrontOf } from '../../navigation/pageInFront';
import type { ProductScreenParams, Routes, StackRoutes } from '../../navigation/routes';
import { layGround } from './browserEntries';

/** Routes whose link has another name. */
const linkNames: Partial<Record<keyof Routes, BranchPath | ''>> = {
  Home: '',
  Dashboard: '',
  MyZOR: 'MyZor',
  Order: 'Cart',
  UserManagement: 'PersonalDetails',
  UpdateEmail: 'PersonalDetails',
  UpdateMobileNumber: 'PersonalDetails',
  Rewards: 'MyVorla',
};

/**
 * A reload ends the order on these pages: they lead to its restaurant's set-up again, and on to the menu,
 * where a product opens once more.
 */
function orderAddress({ branch, order, store }: RootState, name: string, params: object) {
  const storeId = store.selectedStore?.id;
  if (!storeId) return undefined;
  // Not for which table: the same tab may be opened again at home.
  const table = order.orderCollectionType === CollectionType.TABLE_SERVICE ? '&tableNumber=' : '';
  const menu = (product?: number) =>
    `/Menu?storeId=${storeId}${product ? `&cat=${product}` : ''}${table}`;
  const cart = `/Cart?id=${storeId}${table}`;

  if (name === 'Menu') return menu();
  if (name === 'Order') return cart;
  // Pages with one address could not be told apart on the way back.
  if (name === 'Upsell' || name === 'GuestDetail') return `${cart}&page=${name}`;
  if ('confirmNavigatesTo' in params) {
    return params.confirmNavigatesTo === 'Menu' ? menu(branch.categoryId) : cart;
  }
  if ('editMode' in params) {
    const { category, editMode } = params as ProductScreenParams;
    if (editMode === EditMode.MODIFY_CART_ITEM) return cart;
    return menu(editMode === EditMode.ADD_CART_ITEM ? category.id : undefined);
  }
  return undefined;
}

function addressOf({ getState }: AppStore, name: string, params: object = {}) {
  const path = linkNames[name as keyof Routes] ?? name;
  const state = getState();
  const address = orderAddress(state, name, params);
  if (address) return address;
  if (name === 'RestaurantDetails') {
    return `/Restaurant?id=${(params as Routes['RestaurantDetails']).store.id}`;
  }
  const orderId = state.checkout.paymentResponse?.order.orderId;
  if ((name === 'Status' || name === 'OrderDetails') && orderId) {
    return `/OrderStatus?orderId=${orderId}`;
  }
  return `/${path}`;
}

/**
 * Asked at the start, and when the browser goes back to a page from before a reload. That one is gone:
 * the browser goes on to what lies before it.
 */
function leaveLostPage() {
  if (navigationRef.isReady()) window.history.back();
  return undefined;
}

/**
 * The address bar shows each screen's link, so that a reload or a copied address leads back to it.
 * The page itself always starts on the home page; the link that it was loaded with is followed then.
 */
export function createPageAddresses(store: AppStore): LinkingOptions<StackRoutes> {
  layGround();
  return {
    prefixes: [],
    getStateFromPath: leaveLostPage,
    getPathFromState: (state) => {
      const route = pageInFrontOf(state);
      return route ? addressOf(store, route.name, route.params) : '/';
    },
  };
}

/**
 * Until another page opens, a reload follows a link again that had to wait. Not to its table: the same tab
 * may be opened again at home.
 */
export function keepWaitingLink({ getState }: AppStore) {
  const [load] = performance.getEntriesByType('navigation');
  if (!load || !getState().branch.navigationAction) return;
  const show = (address: string) => window.history.replaceState(window.history.state, '', address);
  show(load.name.replace('/OrderSetup?', '/Menu?').replace(/(tableNumber=)[^&]*/, '$1'));
  // On the way back the navigation knows the home page by its own address only.
  const stop = navigationRef.addListener('state', () => {
    stop();
    show('/');
  });
}
