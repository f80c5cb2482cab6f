import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppDispatch } from '@zor/common/data/store/store';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { navigate } from '../../../navigation/navigate';
import { clearAndNavigateToOrderStatusScreen } from '../openOrderStatus';

/** Shows a placed order: its progress, or its details when it is past. Deliveries keep their map. */
export function openOrder(dispatch: AppDispatch, placed: CheckoutResponse) {
  const { orderId, delivery } = placed.order;
  dispatch(CheckoutAction.setPaymentResponse(placed));
  if (!orderId) {
    dispatch(orderActions.getAuthenticatedOrders());
  } else if (isOlderThanActiveOrderThreshold(placed) && !delivery) {
    dispatch(orderActions.getOrderStatus({ orderId }));
    navigate('OrderDetails');
  } else {
    clearAndNavigateToOrderStatusScreen(dispatch);
  }
}
