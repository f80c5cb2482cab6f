import type { CartItemModel } from '../../domain/types/cart';
import { storeActions } from '../restaurant/slice';
import { createAppStore } from '../store/store';
import { userActions } from '../user/slice';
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

it('names the restaurant nearest to the customer, or else to the place that was searched for', () => {
  const { dispatch, getState } = createAppStore();
  const stores = [
    { id: 1, name: 'Albury', latitude: -36, longitude: 147 },
    { id: 5, name: 'Bondi', latitude: -33.9, longitude: 151.3 },
  ];
  dispatch(storeActions.getStoresSuccess(stores as never));
  const search = () => {
    dispatch(storeActions.sortStoresByDistance({ latitude: -34, longitude: 151, version: 'AU' }));
    return getState().analytics.localZor;
  };
  expect(search()).toBe('Bondi');
  dispatch(userActions.setLocation({ latitude: -37.8, longitude: 145 }));
  expect(search()).toBe('Albury');
});
