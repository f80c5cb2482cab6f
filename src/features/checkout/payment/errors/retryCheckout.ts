import { braintreeActions } from '@zor/common/data/braintree/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { dropServerOrder } from '@zor/common/data/order/dropServerOrder';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import {
  checkIfOrderNotFoundError,
  isCheckoutInProgressError,
} from '@zor/common/domain/order/placedOrders';

/** Clears a failed checkout away, so that the customer can press pay again. */
export function retryCheckout({ dispatch, getState }: AppStore) {
  const { checkout, order } = getState();
  const orderId = order.getOrderResponse?.orderId;
  const isUncertain =
    checkout.error?.isTimeout || isCheckoutInProgressError(order.getOrderError ?? undefined);

  dispatch(orderActions.clearOrderError());
  dispatch(CheckoutAction.resetPayment());
  dispatch(braintreeActions.setTimeoutError(false));

  if (orderId && isUncertain) {
    // It may have been paid: no second payment before the server has told.
    dispatch(CheckoutAction.settlePayment(orderId));
    return;
  }
  if (checkIfOrderNotFoundError(checkout.error)) {
    // Too old to be paid. The cart makes a new one.
    dropServerOrder(dispatch);
    dispatch(orderActions.setShouldUpdateOrder(true));
    return;
  }
  if (orderId) dispatch(CheckoutAction.getClientToken({ orderId }));
  // The order still lacks the changes that were refused.
  if (order.getOrderError) dispatch(orderActions.setShouldUpdateOrder(true));
}
