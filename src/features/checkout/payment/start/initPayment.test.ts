/*
 * Runs initPayment with the app's store against a local back end, and judges it by the checkout
 * requests that arrive there and by the state that is left. Each test starts an app with an order
 * in step and a client token, then starts a payment and plays the customer through the shared
 * payment sheet. A payment that opens the sheet stays pending until someone chooses or cancels, so
 * such tests hold its promise or drop it instead of awaiting it at once. The last group also moves
 * the clock, to let orders and their times grow old.
 */
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { forgetPayment, notePayment } from '@zor/common/data/checkout/paymentsUnderWay';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { isOrderInStep } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { handleOrderError } from '@zor/common/data/order/useHandleOrderError';
import type { PaymentPayload } from '@zor/common/domain/types/payment';
import { createTestPayment, paymentSheet } from '@zor/common/platform/payment';

import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { checkoutErrorWords } from '../errors/checkoutErrorWords';
import { initPayment } from './initPayment';

// checkOut calls the gate when it gives up a payment and ignores the result, so an empty mock is
// enough.
jest.mock('../../setupGate', () => ({ passesSetupGate: jest.fn() }));

const backEnd = startLocalBackEnd();

const bo = { firstName: 'Bo', lastName: 'Ray', email: 'bo@example.com', phoneNumber: '0491570156' };

/**
 * Brings an app to the point where the pay button makes sense: a guest with details, one plain
 * item in the cart, and an order that the back end has answered.
 */
const startWithOrder = async () => {
  const app = await startOrderingApp();
  app.store.dispatch(guestActions.updateGuestDetails(bo));
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).plain] }));
  app.store.dispatch(orderActions.setShouldUpdateOrder(true));
  // All three have to hold together: an order in step may still lack the token, and a running sync
  // may yet change the order.
  const hasOrder = () =>
    isOrderInStep(app.state()) &&
    !app.isSyncing() &&
    !!app.state().checkout.clientTokenResponse.clientToken;
  await until(hasOrder);
  const checkout = () => app.state().checkout;
  return {
    ...app,
    hasOrder,
    checkout,
    // Opens the sheet unless the choice names a saved method.
    pay: (choice = {}) => initPayment(app.store, { isExistingPayMethod: false, ...choice }),
    // Plays the customer in the sheet and waits for an outcome. It suits payments that end in an
    // error or a success; one that is given up quietly sets neither, and the wait would not end.
    choose: async (isDeclined = false) => {
      await until(() => !!paymentSheet.current());
      const { request, choose } = paymentSheet.current()!;
      choose(createTestPayment(request.clientToken, 'VISA', isDeclined));
      await until(() => !!checkout().error || checkout().paymentSuccess);
    },
  };
};
/**
 * The bodies in the order of the requests, declined payments included.
 */
const payments = () => backEnd.requestsTo('async-checkout').map(({ body }) => body);

it('pays with the card that the guest chooses, once a declined one is forgotten', async () => {
  const app = await startWithOrder();
  void app.pay();
  await app.choose(true);
  expect(app.checkout().error).toMatchObject({ heading: 'PAYMENT DECLINED' });
  expect(app.state().cart.items).toHaveLength(1);

  handleOrderError(app.store);
  await until(app.hasOrder);
  void app.pay();
  await app.choose();
  expect(app.checkout().paymentSuccess).toBe(true);
  expect(app.state().analytics.paymentType).toBe('VISA');
  // Index 1 is the second attempt, as the declined card was sent too. The amount is text with two
  // decimals, such as "9.00".
  expect(payments()[1]).toMatchObject({
    customer: { firstName: 'Bo', emailAddress: 'bo@example.com' },
    payment: { braintree: { amount: expect.stringMatching(/^\d+\.\d\d$/), bTAFT: 'test-device' } },
    async: true,
  });
});

// Closing gives initBrainTree no method, and initPayment returns before checkOut. So beginPayment
// is not dispatched and there is no loading state to undo.
it('does nothing when the sheet is closed', async () => {
  const app = await startWithOrder();
  const payment = app.pay();
  await until(() => !!paymentSheet.current());
  paymentSheet.current()!.cancel();
  await payment;
  expect(app.checkout()).toMatchObject({ loading: false, paymentSuccess: false });
  expect(payments()).toHaveLength(0);
});

// Both calls run side by side with a saved method, so no sheet holds them up. In checkOut no await
// lies between the look at isPaymentAwaited and beginPayment, which lets the first call shut out
// the second. The third call comes after the success and must not add a request either.
it('pays once, and not before the order is in step', async () => {
  const app = await startWithOrder();
  const existingPayType = createTestPayment(app.checkout().clientTokenResponse.clientToken, 'VISA');
  const saved = { isExistingPayMethod: true, existingPayType };
  await app.sync();
  await Promise.all([app.pay(saved), app.pay(saved)]);
  expect(app.isSyncing()).toBe(false);
  await until(() => app.checkout().paymentSuccess);
  await app.pay(saved);
  expect(payments()).toHaveLength(1);
});

// With a total of zero or less, initPayment goes straight to checkOut without a method: no token
// is fetched, no sheet opens, and the payload has the coupon but no braintree part.
it('needs no card when a reward covers the whole order', async () => {
  const app = await startWithOrder();
  app.store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => app.state().login.isAuthSuccess && app.state().loyalty.rewards.length > 0);
  const reward = app.state().loyalty.rewards.find((one) => one.userCouponCode === 'ANN-20OFF')!;
  app.store.dispatch(loyaltyActions.updateActiveReward(reward));
  app.store.dispatch(orderActions.setShouldUpdateOrder(true));
  await until(() => app.hasOrder() && app.state().order.getOrderResponse!.basket.total <= 0);
  await app.pay();
  await until(() => app.checkout().paymentSuccess);
  expect(payments()).toMatchObject([{ payment: { coupon: { code: 'ANN-20OFF' } } }]);
  expect(payments()[0]).not.toHaveProperty('payment.braintree');
});

// Each row holds the dollars asked for, the dollars expected in the payload and the amount
// expected on the card. Of 12.5 asked for, the order takes 9 and no card is needed; 50 is refused,
// so the card pays "9.00" and the payload names no dollars.
it.each([
  ['what the order takes of the dollars asked for', 12.5, { amount: 9 }, undefined],
  ['no dollars that the back end has refused', 50, undefined, '9.00'],
])('pays with %s', async (_, asked, zorDollar, amount) => {
  const app = await startWithOrder();
  app.store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => app.state().login.isAuthSuccess && !!app.state().loyalty.loyalty);
  app.store.dispatch(loyaltyActions.updateRedeemDollars(asked));
  await until(() => app.hasOrder() && !!app.state().order.getOrderResponse!.zorDollars);
  void app.pay();
  // Without an amount for the card no sheet opens, and choose would wait for one in vain.
  if (amount) await app.choose();
  await until(() => app.checkout().paymentSuccess);
  const [{ payment }] = payments() as PaymentPayload[];
  expect(payment.braintree?.amount).toBe(amount);
  if (zorDollar)
    expect(payment.zorDollar).toMatchObject({
      ...zorDollar,
      cardNumber: expect.stringMatching(/^\d+$/),
    });
  else expect(payment.zorDollar).toBeUndefined();
});

// The noted payment belongs to another order, so mayPay raises the doubt and waits until its stage
// is no longer 'another'. Accepting it leads on to the sheet and one request; closing it ends
// initPayment with none.
it.each([
  ['pays', CheckoutAction.payDespiteDoubt(), 1],
  ['does not pay', CheckoutAction.closeDoubt(), 0],
])('%s while another payment is open, as the customer decides', async (_, answer, count) => {
  const app = await startWithOrder();
  await notePayment({ orderId: 'o-1', amount: 5, startedAt: Date.now() });
  const payment = app.pay();
  await until(() => app.checkout().doubt?.stage === 'another');
  app.store.dispatch(answer);
  if (count) await app.choose();
  await payment;
  expect(payments()).toHaveLength(count);
  // Takes the note away, which could otherwise raise the same question in a later test.
  await forgetPayment('o-1');
});

// The second item changes the total, so confirmOrder finds a basket other than the one agreed to,
// shows the modal and returns nothing. checkOut then gives the payment up, which ends the loading.
it('takes no money for an order that changes while the sheet is open', async () => {
  const app = await startWithOrder();
  const payment = app.pay();
  await until(() => !!paymentSheet.current());
  const { request, choose } = paymentSheet.current()!;
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).customised] }));
  await app.settle();
  // Chosen by hand, as neither an error nor a success follows. The payment's own promise tells the
  // end.
  choose(createTestPayment(request.clientToken, 'VISA'));
  await payment;
  expect(app.checkout().loading).toBe(false);
  expect(payments()).toHaveLength(0);
  expect(app.state().order.showOrderUpdatedModal).toBe(true);
});

// The 404 makes the app replace the order while the sheet is open. The cart is the same, so the
// total gives no reason to stop; checkOut compares the order ids and reports NotFound before a
// request is sent.
it('sends no card with another order than it was chosen for', async () => {
  const app = await startWithOrder();
  void app.pay();
  await until(() => !!paymentSheet.current());
  const { orderId } = app.state().order.getOrderResponse!;
  backEnd.addRule({ method: 'PATCH', path: 'orders/', status: 404 });
  await app.sync();
  await until(() => app.hasOrder() && app.state().order.getOrderResponse!.orderId !== orderId);
  await app.choose();
  expect(payments()).toHaveLength(0);
  expect(checkoutErrorWords(app.checkout())?.message).toMatch(/expired/);
});

// Here the checkout request itself meets the 404. Handling the error has to bring an order with a
// new id, which the second attempt then pays.
it('makes an order anew that became too old to be paid', async () => {
  const app = await startWithOrder();
  backEnd.addRule({ method: 'POST', path: 'async-checkout', status: 404 });
  const lostId = app.state().order.getOrderResponse!.orderId;
  void app.pay();
  await app.choose();
  expect(checkoutErrorWords(app.checkout())?.message).toMatch(/expired/);
  handleOrderError(app.store);
  await until(app.hasOrder);
  expect(app.state().order.getOrderResponse!.orderId).not.toBe(lostId);
  void app.pay();
  await app.choose();
  expect(app.checkout().paymentSuccess).toBe(true);
});

// With the token cleared, fetchClientToken has to ask for one and wait for the answer before the
// sheet can open.
it('goes on with a payment that has to wait for its token', async () => {
  const app = await startWithOrder();
  app.store.dispatch(CheckoutAction.clearClientToken());
  void app.pay();
  await app.choose();
  expect(app.checkout().paymentSuccess).toBe(true);
});

// The abort comes while initPayment is at its first await. The check after confirmOrder sees it
// and ends the payment, before a token is asked for.
it('opens no sheet for a customer who has left the page', async () => {
  const app = await startWithOrder();
  app.store.dispatch(CheckoutAction.clearClientToken());
  const page = new AbortController();
  const payment = initPayment(app.store, { isExistingPayMethod: false }, page.signal);
  page.abort();
  await payment;
  expect(paymentSheet.current()).toBeUndefined();
});

describe('later', () => {
  // The real clock is kept here, both to reckon from and to be put back after each test.
  const { now } = Date;
  afterEach(() => void (Date.now = now));

  // Shifts the running clock without stopping it: pass(61) adds 3,660,000 ms. A second call would
  // count from the real time again, not from the shifted one.
  const pass = (minutes: number) => (Date.now = () => now() + minutes * 60_000);

  it('pays an order for the evening that the back end has forgotten', async () => {
    const app = await startWithOrder();
    const { orderId } = app.state().order.getOrderResponse!;
    const { orderCollectionType } = app.state().order;
    // Six hours ahead, so the time itself is still to come after 61 minutes and just the age of
    // the order counts.
    const orderTime = Date.now() + 6 * 3_600_000;
    app.store.dispatch(
      orderActions.setupOrder({ orderCollectionType, orderASAP: false, orderTime }),
    );
    app.store.dispatch(orderActions.setShouldUpdateOrder(true));
    await until(app.hasOrder);
    pass(61);
    void app.pay();
    await app.choose();
    expect(app.checkout().paymentSuccess).toBe(true);
    // At 61 minutes the answer is older than the 30 of VALID_MS, so confirmOrder renews the order
    // before the sheet opens. The card is chosen for the new id, and checkOut finds no mismatch.
    expect(payments()).toMatchObject([{ id: expect.not.stringMatching(orderId) }]);
  });

  // Lets the given minutes go by with the sheet open. The initial time is set to the order's time
  // first, as confirmOrder measures a shift from there. The payment is returned inside an object,
  // since an async function that returned the bare promise would wait for its end.
  const waitInSheet = async (minutes: number) => {
    const app = await startWithOrder();
    const { orderTime } = app.state().order;
    app.store.dispatch(orderActions.updateOrderInitialTime(orderTime!));
    const payment = app.pay();
    await until(() => !!paymentSheet.current());
    pass(minutes);
    return { ...app, payment, orderTime: orderTime! };
  };

  it('takes the time that the cart shows when the card is chosen', async () => {
    const app = await waitInSheet(13);
    app.store.dispatch(orderActions.updateOrderTime(app.orderTime + 13 * 60_000));
    await app.choose();
    const [{ clientPickUpTime }] = payments() as PaymentPayload[];
    // The pick-up time is text without an offset and is read here as +11:00. 13 minutes are within
    // the 30 that an answer stays valid, and the payload has to carry the moved time, 780,000 ms
    // after the first.
    expect(Date.parse(`${clientPickUpTime}+11:00`)).toBe(app.orderTime + 13 * 60_000);
  });

  // 35 minutes exceed the 30 of VALID_MS, so confirmOrder brings the order up to date once the
  // card is chosen. The order gets a new time that the customer has not agreed to, and the payment
  // is given up.
  it('takes no money for a time that the customer has not seen', async () => {
    const app = await waitInSheet(35);
    const { request, choose } = paymentSheet.current()!;
    choose(createTestPayment(request.clientToken, 'VISA'));
    await app.payment;
    expect(payments()).toHaveLength(0);
    expect(app.checkout().loading).toBe(false);
    // Date.now is still the shifted clock, so the new time has to lie ahead of the moment 35
    // minutes on.
    expect(app.state().order.orderTime).toBeGreaterThan(Date.now());
  });
});
