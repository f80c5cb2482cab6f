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
  // One that is too old to be paid is made anew from the cart.
  if (checkIfOrderNotFoundError(checkout.error)) dropServerOrder(dispatch);
  else if (orderId) dispatch(CheckoutAction.getClientToken({ orderId }));
  // It may lack changes, and a price or the stock may be another one by now.
  dispatch(orderActions.setShouldUpdateOrder(true));
}
