import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { sampleCart } from '../../../../../test/sampleCart';
import { RuntimeConfig } from '../../platform/config';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import { CheckoutAction } from './slice';

const backEnd = startLocalBackEnd();
afterEach(() => {
  RuntimeConfig.accessToken = '';
});

const startWithOrder = async (email?: string) => {
  const app = await startOrderingApp();
  if (email) {
    app.store.dispatch(authActions.login({ username: email, password: 'Passw0rd1' }));
    await until(() => app.state().login.isAuthSuccess && app.state().loyalty.rewards.length > 0);
    app.store.dispatch(loyaltyActions.updateActiveReward(app.state().loyalty.rewards[0]));
  }
  const { customised } = sampleCart(app.menu);
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [customised] }));
  await app.syncAndWait();
  await until(() => !!app.state().checkout.clientTokenResponse.clientToken);

  return { ...app, payment: (nonce?: string) => paymentFor(app.state(), nonce) };
};

const closed = {
  cart: { items: [], totalPrice: 0 },
  order: { getOrderResponse: null, currentOrderId: null, orderTime: null },
  braintree: { paymentPayload: null },
  checkout: { paymentSuccess: true, loading: false, clientTokenResponse: { clientToken: '' } },
};

it('closes a paid guest order and remembers it for a later account', async () => {
  const app = await startWithOrder();
  const payment = app.payment();
  app.store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({
    ...closed,
    order: { ...closed.order, guestOrderId: payment.id },
    guest: { orders: [{ order: { orderId: payment.id } }] },
  });
});

it("closes a paid member's order and its reward", async () => {
  const app = await startWithOrder('ann@example.com');
  app.store.dispatch(CheckoutAction.initPaymentAuthorized(app.payment()));
  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({
    ...closed,
    loyalty: { activeReward: null },
    guest: { orders: [] },
  });
});

it('keeps the order after a declined payment', async () => {
  const app = await startWithOrder();
  app.store.dispatch(CheckoutAction.initPayment(app.payment('declined')));
  await until(() => !app.state().checkout.loading);
  const error = { heading: 'PAYMENT DECLINED', statusCode: 400 };
  expect(app.state()).toMatchObject({ checkout: { error, paymentSuccess: false }, error });
  expect(app.state().cart.items).toHaveLength(1);
});

it('asks for a payment token in the words of the back end', async () => {
  const app = await startWithOrder();
  const orderId = app.state().order.currentOrderId!;
  backEnd.clearRequests();
  app.store.dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: false }));
  await until(() => !app.state().checkout.getClientTokenLoading);
  expect(backEnd.requests()).toMatchObject([{ query: { orderId, storePaymentMethod: 'false' } }]);
});
