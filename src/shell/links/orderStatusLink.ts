/*
 * Shows the order that a link names. A guest's order is looked up in the state, and once more
 * after restoreOrders if it was missing; a member's order is requested by its id and shown when
 * the request has been answered. An order that is not found leaves the customer on the current
 * page.
 */
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';

import { restoreOrders } from '../../features/orders/cache/orderCache';
import { showPlacedOrder } from '../../features/orders/openOrderStatus';
import { once } from './waitingLinks';

/** Only the device knows a guest's orders. */
async function showGuestOrder(store: AppStore, orderId: string) {
  const { dispatch, getState } = store;
  const find = () => getState().guest.orders.find((placed) => placed.order.orderId === orderId);
  if (!find()) await restoreOrders(store);
  const order = find();
  if (!order) return;
  // The order becomes the current payment response before its page is opened.
  dispatch(CheckoutAction.setPaymentResponse(order));
  showPlacedOrder(dispatch, order);
}

export function openOrderStatus(store: AppStore, { orderId }: DeepLinkParams) {
  const { dispatch, getState } = store;
  if (!orderId) return;
  if (!getState().login.isAuthSuccess) {
    void showGuestOrder(store, orderId);
    return;
  }
  dispatch(orderActions.getOrderById(orderId));
  // A failure counts as an answer, too; otherwise the link would stay pending after an error.
  const isAnswered = () =>
    getState().order.getOrderByIdSuccess || getState().order.getOrderByIdError;
  once(store, isAnswered, () => {
    const { getOrderByIdSuccess, getOrderByIdResponse: placed } = getState().order;
    // The response in the state must be the order of this link, so its id is compared before
    // anything is shown.
    if (getOrderByIdSuccess && placed?.order.orderId === orderId) showPlacedOrder(dispatch, placed);
  });
}
