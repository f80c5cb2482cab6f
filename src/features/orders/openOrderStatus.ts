import { orderActions } from '@zor/common/data/order/slice';
import type { AppDispatch } from '@zor/common/data/store/store';
import { isOlderThanActiveOrderThreshold, isPaidBack } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { navigate } from '../../navigation/navigate';
import type { OrderStatusParams } from '../../navigation/routes';

/** The status of the order followed before must not show for a moment. */
export function clearAndNavigateToOrderStatusScreen(
  dispatch: AppDispatch,
  params: OrderStatusParams = {},
) {
  dispatch(orderActions.clearOrderStatus());
  navigate('Status', params);
}

/** Deliveries keep their map. The details would show a failed order as a paid one. */
export function showPlacedOrder(dispatch: AppDispatch, placed: CheckoutResponse) {
  const { order } = placed;
  const isBought = isOlderThanActiveOrderThreshold(placed) && !isPaidBack(order);
  if (isBought && !order.delivery) {
    dispatch(orderActions.getOrderStatus({ orderId: order.orderId }));
    navigate('OrderDetails');
  } else {
    clearAndNavigateToOrderStatusScreen(dispatch);
  }
}
