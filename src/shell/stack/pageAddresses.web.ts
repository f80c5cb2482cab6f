import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import { store } from '@zor/common/data/store/store';
import type { BranchPath } from '@zor/common/domain/links/constants';

import type { Routes, StackRoutes } from '../../navigation/routes';

/** Routes whose link has another name. */
const linkNames: Partial<Record<keyof Routes, BranchPath | ''>> = {
  Home: '',
  Dashboard: '',
  MyZOR: 'MyZor',
  Order: 'Cart',
  UserManagement: 'PersonalDetails',
};

function addressOf(name: string, params?: object) {
  const path = linkNames[name as keyof Routes] ?? name;
  const state = store.getState();
  const selectedId = state.store.selectedStore?.id;
  if (name === 'Menu' && selectedId) return `/${path}?storeId=${selectedId}`;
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
 * The address bar shows each screen's link, so that a reload or a copied address leads back to it.
 * The page itself always starts on the home page; the link that it was loaded with is followed then.
 */
export const pageAddresses: LinkingOptions<StackRoutes> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: (state) => {
    const route = findFocusedRoute(state);
    return route ? addressOf(route.name, route.params) : '/';
  },
};
