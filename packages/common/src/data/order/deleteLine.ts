import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import type { AppStore } from '../store/store';

/** The last line takes the server order with it: an answer that is still to come is dropped. */
export function deleteLine({ dispatch, getState }: AppStore, index: number) {
  const isLast = getState().cart.items.length === 1;
  dispatch(cartActions.deleteCartItem(index));
  if (!isLast) return;
  dispatch(cartActions.clearCart());
  dispatch(CheckoutAction.resetPayment());
}
