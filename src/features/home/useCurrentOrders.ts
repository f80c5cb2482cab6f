import { guestActions } from '@zor/common/data/guest/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { OrderFinalisationStatusType } from '@zor/common/domain/order/constants';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { useCallback, useEffect } from 'react';

/** By then the kitchen has taken an order, or it has failed. */
const KITCHEN_MS = 30_000;

const unsettled: OrderFinalisationStatusType[] = [
  OrderFinalisationStatusType.CREATED,
  OrderFinalisationStatusType.RECEIVED,
];
const isUnsettled = ({ order }: CheckoutResponse) =>
  unsettled.includes(order.orderFinalisationStatus);

/** What has become of them, and of the points and dollars that depend on it. */
function askForOrders({ dispatch, getState }: AppStore) {
  const { login, order, guest, loyalty } = getState();
  if (login.isAuthSuccess) {
    if (!order.currentOrders.length) return;
    if (!order.getAuthenticatedOrdersLoading) dispatch(orderActions.getAuthenticatedOrders());
    if (!loyalty.isLoading) dispatch(loyaltyActions.getUserLoyalty());
    if (!loyalty.rewardsLoading) dispatch(loyaltyActions.getUserRewards());
    return;
  }
  const waiting = guest.currentOrders.find(isUnsettled);
  if (waiting) dispatch(orderActions.getOrderStatus({ orderId: waiting.order.orderId }));
}

/** Keeps the orders under way true while the home page shows them; gives the way to ask at once. */
export function useCurrentOrders(isSeen: boolean) {
  const store = useAppStore();
  const isGuest = useAppSelector((state) => !state.login.isAuthSuccess);
  const isWaiting = useAppSelector(({ login, order, guest }) =>
    (login.isAuthSuccess ? order : guest).currentOrders.some(isUnsettled),
  );
  const guestStatus = useAppSelector((state) => (isGuest ? state.order.orderStatus : null));
  const ask = useCallback(() => askForOrders(store), [store]);

  useEffect(() => {
    if (!isSeen || !isWaiting) return;
    const timer = setTimeout(ask, KITCHEN_MS);
    return () => clearTimeout(timer);
  }, [isSeen, isWaiting, ask]);

  useEffect(() => {
    // The answer has reached the whole list only.
    const { orders } = store.getState().guest;
    if (isSeen && guestStatus) store.dispatch(guestActions.storeGuestOrders(orders));
  }, [store, isSeen, guestStatus]);
  return ask;
}
