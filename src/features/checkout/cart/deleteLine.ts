import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';

/** The last line takes the server order with it: an answer that is still to come is dropped. */
export function deleteLine({ dispatch, getState }: AppStore, index: number) {
  const isLast = getState().cart.items.length === 1;
  dispatch(orderActions.setShouldUpdateOrder(true));
  dispatch(cartActions.deleteCartItem(index));
  if (!isLast) return;
  dispatch(cartActions.clearCart());
  dispatch(orderActions.setOrderResponse(null));
  dispatch(orderActions.clearOrderError());
  dispatch(CheckoutAction.resetPayment());
}
