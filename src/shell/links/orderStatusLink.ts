import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { isOlderThanActiveOrderThreshold, isPaidBack } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { restoreOrders } from '../../features/orders/cache/orderCache';
import { clearAndNavigateToOrderStatusScreen } from '../../features/orders/openOrderStatus';
import { navigate } from '../../navigation/navigate';

/** The details would show a failed order as a paid one. */
function showOrder({ dispatch }: AppStore, placed: CheckoutResponse) {
  if (isOlderThanActiveOrderThreshold(placed) && !isPaidBack(placed.order))
    navigate('OrderDetails');
  else clearAndNavigateToOrderStatusScreen(dispatch);
}

/** Only the device knows a guest's orders. */
async function showGuestOrder(store: AppStore, orderId: string) {
  const { dispatch, getState } = store;
  const find = () => getState().guest.orders.find((placed) => placed.order.orderId === orderId);
  if (!find()) await restoreOrders(store);
  const order = find();
  if (!order) return;
  dispatch(CheckoutAction.setPaymentResponse(order));
  dispatch(orderActions.getOrderStatus({ orderId }));
  showOrder(store, order);
}

/** A member's order comes from the back end first; the link waits for it. */
export function createOrderStatusLink(store: AppStore) {
  const { dispatch, getState } = store;
  let awaitedId: string | undefined;

  return {
    open(orderId?: string) {
      if (!orderId) return;
      if (!getState().login.isAuthSuccess) {
        void showGuestOrder(store, orderId);
        return;
      }
      awaitedId = orderId;
      dispatch(orderActions.getOrderById(orderId));
    },

    onStoreChange() {
      const { order, checkout } = getState();
      const placed = checkout.paymentResponse;
      if (!awaitedId || !order.getOrderByIdSuccess || placed?.order.orderId !== awaitedId) return;
      awaitedId = undefined;
      showOrder(store, placed);
    },
  };
}
