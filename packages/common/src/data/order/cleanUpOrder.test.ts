import type { CartItemModel } from '../../domain/types/cart';
import type { OrderResponse } from '../../domain/types/order';
import { cartActions } from '../cart/slice';
import { rootReducer } from '../store/rootReducer';
import { cleanUpOrder } from './cleanUpOrder';
import { orderActions } from './slice';

it('keeps nothing of the order but the id given', () => {
  const start = rootReducer(undefined, { type: 'start' });
  let state = start;
  const dispatch = <Action extends { type: string }>(action: Action) => {
    state = rootReducer(state, action);
    return action;
  };
  dispatch(cartActions.addItemToCart({ cartItems: [{ productId: 1 } as CartItemModel] }));
  dispatch(orderActions.setOrderResponse({ orderId: 'o-1' } as OrderResponse));
  dispatch(orderActions.updateOrderTime(1000));
  dispatch(orderActions.setOrderASAP(false));

  cleanUpOrder(dispatch, 'o-2');

  expect(state.cart.items).toEqual([]);
  expect(state.order).toEqual({
    ...start.order,
    currentOrderId: 'o-2',
    guestOrderId: 'o-2',
    tableNumber: undefined,
    tableInit: undefined,
  });
});
