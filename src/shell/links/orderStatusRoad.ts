import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { clearAndNavigateToOrderStatusScreen } from '../../features/orders';
import { navigate } from '../../navigation/navigate';

function showOrder({ dispatch }: AppStore, order: CheckoutResponse) {
  if (isOlderThanActiveOrderThreshold(order)) navigate('OrderDetails');
  else clearAndNavigateToOrderStatusScreen(dispatch);
}

/** A member's order comes from the back end first; the link waits for it. */
export function createOrderStatusRoad(store: AppStore) {
  const { dispatch, getState } = store;
  let awaitedId: string | undefined;

  return {
    open(orderId?: string) {
      if (!orderId) return;
      if (getState().login.isAuthSuccess) {
        awaitedId = orderId;
        dispatch(orderActions.getOrderById(orderId));
        return;
      }
      const order = getState().guest.orders.find((placed) => placed.order.orderId === orderId);
      if (!order) return;
      dispatch(CheckoutAction.setPaymentResponse(order));
      dispatch(orderActions.getOrderStatus({ orderId }));
      showOrder(store, order);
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
