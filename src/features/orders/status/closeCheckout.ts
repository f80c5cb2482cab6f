import { braintreeActions } from '@zor/common/data/braintree/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';

import { forgetCurrentOrderId } from '../currentOrderId';

/** The customer has begun another order while this one is on its way. */
export const isAnotherOrderOpen = ({ cart, order }: RootState, orderId: string) =>
  cart.items.length > 0 && order.getOrderResponse?.orderId !== orderId;

/** A placed order leaves nothing of its cart and its payment behind. */
export function closeCheckout({ dispatch, getState }: AppStore, orderId: string) {
  void forgetCurrentOrderId(orderId);
  dispatch(orderActions.clearOrderStatus());
  if (isAnotherOrderOpen(getState(), orderId)) return;
  dispatch(loyaltyActions.updateRedeemDollars(null));
  dispatch(cartActions.clearCart());
  dispatch(orderActions.clearOrderResponse());
  dispatch(CheckoutAction.resetPayment());
  dispatch(CheckoutAction.clearClientToken());
  dispatch(braintreeActions.clearPaymentPayload());
}
