import type { CartItemModel } from '../../domain/types/cart';
import { AnalyticsAction, analyticsReducer, initialState } from './slice';

const line = (productId: number, name: string) =>
  ({ productId, name, quantity: 1 }) as CartItemModel;

it('keeps the product lists in step with the cart', () => {
  const state = [
    AnalyticsAction.addCartItem({ cartItems: [line(1, 'Burrito'), line(2, 'Cola')] }),
    AnalyticsAction.deleteCartItem(0),
    AnalyticsAction.updateCartItem({ cartItem: line(2, 'Lemonade') }),
    AnalyticsAction.updateCartItem({ cartItem: line(9, 'Unknown') }),
  ].reduce(analyticsReducer, initialState);
  expect(state).toMatchObject({ productId: [2], productName: ['Lemonade'], productQuantity: [1] });
});
