import type { LinkingOptions } from '@react-navigation/native';
import type { AppStore } from '@zor/common/data/store/store';
import type { BranchPath } from '@zor/common/domain/links/constants';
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

const menuAddress = (storeId: number, product?: number) =>
  `/Menu?storeId=${storeId}${product ? `&cat=${product}` : ''}`;

/** Leads to the menu, where the link opens the product again; an edited line is in the cart. */
function productAddress({ category, editMode }: ProductScreenParams, storeId: number) {
  if (editMode === EditMode.MODIFY_CART_ITEM) return '/Cart';
  return menuAddress(storeId, editMode === EditMode.ADD_CART_ITEM ? category.id : undefined);
}

function addressOf({ getState }: AppStore, name: string, params: object = {}) {
  const path = linkNames[name as keyof Routes] ?? name;
  const state = getState();
  const selectedId = state.store.selectedStore?.id;
  if (name === 'Menu' && selectedId) return menuAddress(selectedId);
  // The set-up on the way to a menu: a reload must still lead there, and to the product that was linked.
  if ('confirmNavigatesTo' in params && params.confirmNavigatesTo === 'Menu' && selectedId) {
    return menuAddress(selectedId, state.branch.categoryId);
  }
  if ('editMode' in params && selectedId) {
    return productAddress(params as ProductScreenParams, selectedId);
  }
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
