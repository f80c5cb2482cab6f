/*
 * Follows a member through a one-time code, a voucher, dollars, expired tokens and a payment, and
 * then signs one out while requests are still on their way. `startWithMember` gives both tests a
 * session with loyalty data and an item in the cart, and `comeToTheFront` sends four requests at
 * once. The first test expects those requests to share a single token refresh; the second expects
 * late answers to change nothing after the sign-out.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { formatOrderResponse, validateZORdollarsAmount } from '../../domain/cart/prices';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { favouriteActions } from '../favourite/slice';
import { registerUnauthorizedInterceptor } from '../http/tokenRefresh';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';

const backEnd = startLocalBackEnd();
/**
 * Does nothing at first, so that `afterEach` can call it even when a test fails before it
 * registers anything. The arrow function below reads the variable at the time of the call and so
 * gets the latest value.
 */
let unregister = () => {};
afterEach(() => unregister());

const startWithMember = async () => {
  const app = await startOrderingApp();
  const { store, state } = app;
  unregister = registerUnauthorizedInterceptor(store.dispatch);
  // The later amounts rest on this balance: 20 less the 5 that are redeemed leaves 15 after the
  // payment.
  backEnd.setMember('otp@example.com', { dollars: 20 });

  const deviceId = 'd-1';
  const credentials = { username: 'otp@example.com', password: 'Passw0rd1', deviceId };
  store.dispatch(authActions.login(credentials));
  // The login stops here without a session. The code has to go out with the `mfaToken` from this
  // step and the same device id.
  await until(() => state().login.requiresOTP);
  const mfaToken = state().login.mfaToken!;
  store.dispatch(
    authActions.verifyLoginOTP({ code: '123456', deviceId, mfaToken, scope: 'login' }),
  );
  // The sign-in sets off the loading of loyalty and rewards by itself, and both have to be in
  // before a test applies a voucher.
  await until(() => !!state().loyalty.loyalty && !state().loyalty.rewardsLoading);
  store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).customised] }));
  return app;
};

/**
 * Sends all four without waiting, so with expired tokens several of them can be refused at the
 * same time.
 */
const comeToTheFront = ({ store }: Awaited<ReturnType<typeof startWithMember>>) => {
  store.dispatch(favouriteActions.getFavourite());
  store.dispatch(loyaltyActions.getUserLoyalty());
  store.dispatch(loyaltyActions.getUserRewards());
  store.dispatch(orderActions.getAuthenticatedOrders());
};

it.each([
  ['', false],
  [', when null stands for everything absent', true],
])('pays with a reward and dollars, with a token that expires on the way%s', async (_, nulls) => {
  backEnd.set({ nulls });
  const app = await startWithMember();
  const { store, state } = app;
  store.dispatch(loyaltyActions.applyVoucherCode('WELCOME10'));
  await until(() => !state().loyalty.voucherLoading);
  await app.syncAndWait();
  const { basketValue, redeemDollarsBalance } = formatOrderResponse(state().order.getOrderResponse);
  expect(validateZORdollarsAmount('5', redeemDollarsBalance, basketValue).isError).toBe(false);
  store.dispatch(loyaltyActions.updateRedeemDollars(5));
  await app.syncAndWait();
  const totals = formatOrderResponse(state().order.getOrderResponse);
  expect(totals).toMatchObject({ redeemDollars: 5, redeemDollarsBalance: 20 });
  // The voucher takes 10% off before the dollars are taken off: a basket of 30 gives 30 * 0.9 - 5
  // = 22. The precision of one decimal allows for a discount rounded to cents.
  expect(totals.total).toBeCloseTo(basketValue * 0.9 - 5, 1);

  backEnd.expireTokens();
  comeToTheFront(app);
  await until(() => !state().order.getAuthenticatedOrdersLoading && !state().loyalty.isLoading);
  // Four requests met expired tokens, yet one refresh has to serve them all, and the member stays
  // signed in.
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
  expect(state().login.isAuthSuccess).toBe(true);

  store.dispatch(CheckoutAction.initPaymentAuthorized(paymentFor(state())));
  await until(() => !state().checkout.loading);
  expect(state().checkout.error).toBeFalsy();
  comeToTheFront(app);
  await until(() => state().order.currentOrders.length > 0 && !state().loyalty.isLoading);
  expect(state().order.currentOrders[0].payment).toContainEqual({ type: 'ZORDOLLAR', amount: 5 });
  expect(state().loyalty).toMatchObject({
    activeReward: null,
    loyalty: { actualDollarsBalance: 15 },
  });
});

it('leaves nothing of the member behind when everything is still on its way', async () => {
  const app = await startWithMember();
  const { store, state } = app;
  backEnd.clearRequests();
  // Seven is the number of requests that the sync, `comeToTheFront` and `getOrderById` make
  // together. The wait below counts to the same number, so a change that adds or saves a request
  // has to change both.
  backEnd.addRule({ path: '', times: 7, after: true, delayMs: 50 });
  await app.sync();
  comeToTheFront(app);
  store.dispatch(orderActions.getOrderById('o-1'));
  await until(() => backEnd.requests().length === 7);
  store.dispatch(authActions.logoutCurrentDevice());
  // Taken right after the dispatch, without a wait: the sign-out has to clear the state at once,
  // and the answers that still come in must leave it equal to this.
  const signedOut = state();
  await allAnswered();
  expect(state()).toEqual(signedOut);
  expect(signedOut).toMatchObject({
    cart: { items: [] },
    user: { profile: undefined },
    loyalty: { loyalty: null, rewards: [] },
    favourite: { favourites: [] },
    order: { getOrderResponse: null, currentOrders: [], recentOrders: [] },
  });
  expect(app.isSyncing()).toBe(false);
});
