import type { RootState } from '@zor/common/data/store/rootReducer';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useCallback, useEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';

import {
  cacheKeySelector,
  forgetGuestOrders,
  isGuest,
  restoreOrders,
  storeOrderCache,
  transferCachedOrdersFromGuest,
} from './orderCache';

/** Gives the same record, without a new drawing, until one of its values has changed. */
export const useProxySelector = <Selected extends object>(
  selector: (state: RootState) => Selected,
) => useAppSelector(selector, shallowEqual);

/** Keeps the device's copy of the customer's orders in step, and brings it back when it is needed. */
export function useOrderCache() {
  const store = useAppStore();
  const { key, memberError, guestOrders, currentOrders, recentOrders } = useProxySelector(
    (state) => ({
      key: cacheKeySelector(state),
      memberError: isGuest(state) ? null : state.order.placedOrdersError,
      guestOrders: state.guest.orders,
      currentOrders: state.order.currentOrders,
      recentOrders: state.order.recentOrders,
    }),
  );
  /** Before a copy has been read, the lists of the store must not replace it. */
  const readKey = useRef<string>(undefined);

  const fetchOrderCache = useCallback(async () => {
    const asked = cacheKeySelector(store.getState());
    await restoreOrders(store);
    readKey.current = asked;
  }, [store]);

  useEffect(() => {
    if (readKey.current === key) void storeOrderCache(store);
  }, [store, key, guestOrders, currentOrders, recentOrders]);

  // Only an account takes orders out of the guests' list.
  const knownGuestOrders = useRef(guestOrders);
  useEffect(() => {
    const taken = knownGuestOrders.current.filter(
      ({ order }) => !guestOrders.some((left) => left.order.orderId === order.orderId),
    );
    knownGuestOrders.current = guestOrders;
    if (taken.length) void forgetGuestOrders(taken);
  }, [guestOrders]);

  useEffect(() => {
    if (memberError) void fetchOrderCache();
  }, [memberError, fetchOrderCache]);

  return { fetchOrderCache, transferCachedOrdersFromGuest };
}
