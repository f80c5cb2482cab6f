import type { Dispatch } from '@reduxjs/toolkit';

import { braintreeActions } from '../braintree/slice';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { orderActions } from './slice';

/**
 * Forgets everything of the order in progress but the id of the one just placed. For other apps: here
 * `closePaidOrder` does it.
 */
export const cleanUpOrder = (dispatch: Dispatch, orderId: string) => {
  dispatch(cartActions.clearCart());
  dispatch(orderActions.clearOrderResponse());
  dispatch(orderActions.clearOrderStatus());
  dispatch(orderActions.setOrderResponse(null));
  // After the response is cleared, which empties the id.
  dispatch(orderActions.updateCurrentOrderId(orderId));
  dispatch(braintreeActions.clearPaymentPayload());
  dispatch(orderActions.clearOrderSetup());
  dispatch(CheckoutAction.resetPayment());
  dispatch(CheckoutAction.clearClientToken());
};
