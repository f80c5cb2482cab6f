import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppDispatch } from '@zor/common/data/store/store';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { showPlacedOrder } from '../openOrderStatus';

/** Shows a placed order: its progress, or its details when it is past. */
export function openOrder(dispatch: AppDispatch, placed: CheckoutResponse) {
  dispatch(CheckoutAction.setPaymentResponse(placed));
  if (placed.order.orderId) showPlacedOrder(dispatch, placed);
  else dispatch(orderActions.getAuthenticatedOrders());
}
