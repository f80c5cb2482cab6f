import { act, render } from '@testing-library/react-native';
import { configAnalytics } from '@zor/common/analytics/instance';
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../../test/placedOrder';
import { screenStore } from '../../../../test/screenStore';
import { navigate } from '../../../navigation/navigate';
import { PaymentOutcome } from './PaymentOutcome';

jest.mock('../../../navigation/navigate', () => ({
  ...jest.requireActual('../../../navigation/navigate'),
  navigate: jest.fn(),
  resetNavigationToDashboard: jest.fn(),
}));

it('leads to each paid order once and reports it once, whoever is signed in by then', () => {
  const trackEvent = jest.fn();
  configAnalytics({ trackEvent, setCustomAttribute: jest.fn() } as never);
  const { store } = screenStore();
  render(
    <Provider store={store}>
      <PaymentOutcome />
    </Provider>,
  );
  const change = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    actions.forEach((action) => act(() => void store.dispatch(action)));
  const pay = (orderId: string) =>
    change(
      authActions.setTokenStatus(true),
      orderActions.setOrderResponse({ orderId, basket: {} } as never),
      CheckoutAction.initPaymentAuthorized({ id: orderId } as never),
      authActions.setTokenStatus(false),
      CheckoutAction.initPaymentSuccess(placedOrder(orderId)),
      cartActions.clearCart(),
    );
  pay('o-1');
  expect(jest.mocked(navigate).mock.calls).toEqual([['Status', expect.anything()]]);
  // The status page closes before its first answer, and another cart is begun.
  change(cartActions.addItemToCart({ cartItems: [] }));
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(trackEvent.mock.calls.map(([name]) => name)).toEqual(['pay_order']);
  pay('o-2');
  expect(navigate).toHaveBeenCalledTimes(2);
});
