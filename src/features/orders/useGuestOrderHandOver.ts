import { addOrdersToAccount } from '@zor/common/data/order/addOrdersToAccount';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { appState } from '@zor/common/platform/appState';
import { useCallback, useEffect } from 'react';

import { transferCachedOrdersFromGuest } from './cache/orderCache';

/**
 * What was ordered as a guest goes to the account of whoever is signed in, whichever of the two came
 * first. Orders that could not be handed over are tried again when the app comes back to the front.
 */
export function useGuestOrderHandOver() {
  const store = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const orderIds = useAppSelector(({ guest }) =>
    guest.orders.map(({ order }) => order.orderId).join(),
  );

  const handOver = useCallback(() => {
    const { login, guest, order } = store.getState();
    if (!login.isAuthSuccess || order.addToAccountLoading || !guest.orders.length) return;
    addOrdersToAccount(store, guest.orders);
    // The same for the copy on the device, which shows the orders while there is no connection.
    const phoneNumber = login.currentUser?.phoneNumber;
    if (phoneNumber) void transferCachedOrdersFromGuest(phoneNumber);
  }, [store]);

  useEffect(handOver, [handOver, isSignedIn, orderIds]);
  useEffect(
    () => appState.subscribe((state) => void (state === 'active' && handOver())),
    [handOver],
  );
}
