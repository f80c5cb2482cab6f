import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import type { AppStore } from '../store/store';

/** The last line takes the server order with it: an answer that is still to come is dropped. */
export function deleteLine({ dispatch, getState }: AppStore, index: number) {
  const isLast = getState().cart.items.length === 1;
  dispatch(cartActions.deleteCartItem(index));
  if (!isLast) return;
  dispatch(cartActions.clearCart());
  // It counts the coffees of the order.
  if (getState().loyalty.coffeeLoyalty) dispatch(loyaltyActions.getUserCoffeeLoyalty(undefined));
}
