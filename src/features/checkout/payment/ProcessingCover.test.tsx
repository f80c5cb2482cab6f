/*
 * Drives the cover through one store shared by both tests and reads it back by its accessibility
 * label. The loading prop stays false, so whatever raises the cover comes from the checkout state.
 * Because the store is not reset, a success from one step is still there when a component mounts
 * later.
 */
import { act, render, screen } from '@testing-library/react-native';
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../../test/placedOrder';
import { screenStore } from '../../../../test/screenStore';
import { ProcessingCover } from './ProcessingCover';

const { store } = screenStore();
const page = (
  <Provider store={store}>
    <ProcessingCover isLoading={false} />
  </Provider>
);
const isCovered = () => !!screen.queryByLabelText('loading-screen');

it('covers the page from the chosen card until it is left for the status', () => {
  const { unmount } = render(page);
  expect(isCovered()).toBe(false);
  act(() => void store.dispatch(CheckoutAction.beginPayment('o-1')));
  expect(isCovered()).toBe(true);
  act(() => {
    store.dispatch(CheckoutAction.initPaymentSuccess(placedOrder('o-1')));
    store.dispatch(cartActions.clearCart());
  });
  expect(isCovered()).toBe(true);

  // The second mount has seen no awaited payment, so the success still in the store must not cover
  // it.
  unmount();
  render(page);
  expect(isCovered()).toBe(false);
});

it('uncovers the page when a payment is given up after an earlier order was placed', () => {
  store.dispatch(CheckoutAction.initPaymentSuccess(placedOrder('o-0')));
  render(page);
  act(() => void store.dispatch(CheckoutAction.beginPayment('o-1')));
  // This mount remembers an awaited payment, so an old success still marked as paid would hold the
  // cover up here.
  act(() => void store.dispatch(CheckoutAction.giveUpPayment()));
  expect(isCovered()).toBe(false);
});
