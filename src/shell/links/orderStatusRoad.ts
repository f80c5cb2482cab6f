/*
 * Keeps one linked order in mind until the store can show it. open stores the id and tries at
 * once; onStoreChange tries again and has to be called when the store changes. Each try takes the
 * guest's or the member's way, depending on the sign-in at that moment, and showing the order ends
 * the wait.
 */
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { clearAndNavigateToOrderStatusScreen } from '../../features/orders/openOrderStatus';
import { navigate } from '../../navigation/navigate';

/** At a start the link comes before the stored session and the stored orders. */
const START_MS = 10_000;

/**
 * An order past the threshold opens as a page of details, a newer one as the running status.
 */
function showOrder({ dispatch }: AppStore, order: CheckoutResponse) {
  if (isOlderThanActiveOrderThreshold(order)) navigate('OrderDetails');
  else clearAndNavigateToOrderStatusScreen(dispatch);
}

export function createOrderStatusRoad(store: AppStore) {
  const { dispatch, getState } = store;
  // A second link replaces the first, as there is room for one.
  let awaited: { orderId: string; isRequested: boolean; until: number } | undefined;

  const showGuestOrder = (orderId: string) => {
    const order = getState().guest.orders.find((placed) => placed.order.orderId === orderId);
    if (!order) return;
    // Cleared before the dispatches: they can change the store and call follow again, which would
    // show the order twice.
    awaited = undefined;
    dispatch(CheckoutAction.setPaymentResponse(order));
    dispatch(orderActions.getOrderStatus({ orderId }));
    showOrder(store, order);
  };

  /** A member's order comes from the back end first; the link waits for it. */
  const showMemberOrder = (wanted: NonNullable<typeof awaited>) => {
    if (!wanted.isRequested) {
      // Set before the dispatch for the same reason: a follow during it must not request the order
      // again.
      wanted.isRequested = true;
      dispatch(orderActions.getOrderById(wanted.orderId));
      return;
    }
    const { order, checkout } = getState();
    const placed = checkout.paymentResponse;
    // Until the answer for this very id is there, the link stays awaited.
    if (!order.getOrderByIdSuccess || placed?.order.orderId !== wanted.orderId) return;
    awaited = undefined;
    showOrder(store, placed);
  };

  const follow = () => {
    // The limit holds only before a request. A link opened at 0 ms is dropped by a try at 10,001
    // ms, but a member's order already requested is still waited for.
    if (awaited && !awaited.isRequested && Date.now() > awaited.until) awaited = undefined;
    if (!awaited) return;
    if (getState().login.isAuthSuccess) showMemberOrder(awaited);
    else showGuestOrder(awaited.orderId);
  };

  return {
    open(orderId?: string) {
      if (!orderId) return;
      awaited = { orderId, isRequested: false, until: Date.now() + START_MS };
      follow();
    },
    onStoreChange: follow,
  };
}
