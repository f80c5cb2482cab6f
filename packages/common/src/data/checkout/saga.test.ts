/*
 * Drives checkouts from dispatched actions to the resulting state, with a started app on one side
 * and a local back end on the other. Most tests prepare an order, add rules that delay, drop or
 * replace answers, dispatch a payment or a request to settle, and wait for the state to change.
 * Two things outlast a single dispatch and are checked besides the state: the notes of payments
 * under way in async storage, and the requests that reached the back end. Rules have to be added
 * before the action whose requests they should catch.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { clearAsyncStorage } from '../../platform/storage';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';
import { notePayment, paymentsUnderWay } from './paymentsUnderWay';
import { otherPaymentsUnderWay } from './settlePayments';
import { CheckoutAction } from './slice';

const backEnd = startLocalBackEnd();
const checkout = { method: 'POST', path: 'async-checkout' };
const orderDetails = { method: 'GET', path: 'orders/o-[^/]*$' };
// Notes of payments lie in storage, not in the store, so one left by a test would be asked about
// in the next.
beforeEach(() => clearAsyncStorage());

/**
 * Gives an app whose order is ready to be paid: a guest's without an email, otherwise a member's
 * with an active reward.
 */
const startWithOrder = async (email?: string) => {
  const app = await startOrderingApp();
  if (email) {
    app.store.dispatch(authActions.login({ username: email, password: 'Passw0rd1' }));
    // Sign-in succeeds before the rewards need to be there, and the next step takes the first of
    // them.
    await until(() => app.state().login.isAuthSuccess && app.state().loyalty.rewards.length > 0);
    app.store.dispatch(loyaltyActions.updateActiveReward(app.state().loyalty.rewards[0]));
  }
  const { customised } = sampleCart(app.menu);
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [customised] }));
  await app.syncAndWait();
  // Asking for a token blanks the old one, so a token that is not empty shows that the request was
  // answered.
  await until(() => !!app.state().checkout.clientTokenResponse.clientToken);

  // The payment is built from the state at the moment of the call, so a later call follows
  // whatever order is open then.
  return { ...app, payment: (nonce?: string) => paymentFor(app.state(), nonce) };
};

/**
 * What a finished payment leaves behind. It is matched in part: fields not named here are free,
 * but an empty list must really be empty.
 */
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
  // The dispatch itself sets `paidOrderId`, and `loading` with it, so this wait cannot end before
  // the checkout has an outcome.
  await until(() => !app.state().checkout.loading);
  const error = { heading: 'PAYMENT DECLINED', statusCode: 400 };
  expect(app.state()).toMatchObject({ checkout: { error, paymentSuccess: false }, error });
  expect(app.state().cart.items).toHaveLength(1);
});

it('tells whoever comes after a session nothing of its declined payment', async () => {
  const app = await startWithOrder('ann@example.com');
  // With `after` the back end handles the request first and the rule then acts on its answer. The
  // delay leaves time to sign out while the checkout is on its way.
  backEnd.addRule({ ...checkout, after: true, delayMs: 60 });
  app.store.dispatch(CheckoutAction.initPaymentAuthorized(app.payment('declined')));
  await until(() => backEnd.requestsTo('async-checkout').length === 1);
  app.store.dispatch(authActions.logoutCurrentDevice());
  // From here on, a request to `user/` could come from the refusal, which reloads loyalty and
  // rewards for a member who is still signed in.
  backEnd.clearRequests();
  await allAnswered();
  expect(await paymentsUnderWay()).toEqual([]);
  expect(app.state().checkout.error).toBeFalsy();
  expect(backEnd.requestsTo('user/')).toEqual([]);
});

it('asks for a payment token in the words of the back end', async () => {
  const app = await startWithOrder();
  const orderId = app.state().order.currentOrderId!;
  backEnd.clearRequests();
  app.store.dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: false }));
  await until(() => !app.state().checkout.getClientTokenLoading);
  expect(backEnd.requests()).toMatchObject([{ query: { orderId, storePaymentMethod: 'false' } }]);
});

// Neither case is a refusal, so `pay` keeps the note and hands the order to `settlePayments`,
// which looks it up.
it.each([
  ['its answer is lost', { ...checkout, after: true, drop: true }],
  ['a gateway gives up on it', { ...checkout, after: true, status: 504 }],
])('finds the paid order when %s', async (_, rule) => {
  const app = await startWithOrder();
  backEnd.addRule(rule);
  app.store.dispatch(CheckoutAction.initPayment(app.payment()));
  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({ ...closed, guest: { orders: [{}] } });
  // The order is found by asking for it. A second checkout could charge the customer twice.
  expect(backEnd.requestsTo('async-checkout')).toHaveLength(1);
});

it('finds an order that is placed after the back end has failed at its checkout', async () => {
  const app = await startWithOrder();
  backEnd.addRule({ ...checkout, after: true, status: 500 });
  // The first 404 answers the question asked right after the 500, so the failure is told but the
  // note stays. The second meets `findOutcome`, which disregards a denial in the first two minutes
  // and asks again after a second; that third question finds the order.
  backEnd.addRule({ ...orderDetails, status: 404, times: 2 });
  app.store.dispatch(CheckoutAction.initPayment(app.payment()));
  await until(() => !!app.state().checkout.error);
  expect(app.state().checkout).toMatchObject({ error: { statusCode: 500 }, loading: false });
  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({ ...closed, guest: { orders: [{}] } });
  expect(await paymentsUnderWay()).toEqual([]);
});

it('tells nobody twice that a payment has failed', async () => {
  const app = await startWithOrder();
  const { id: orderId } = app.payment();
  // Three minutes is past the two within which a denial is disregarded, so the first answer
  // settles the matter.
  const startedAt = Date.now() - 3 * 60 * 1000;
  await notePayment({ orderId, amount: 18.5, startedAt, hasFailed: true });
  // A payment already told as failed is not awaited, so it gives no reason to warn before another
  // one.
  expect(await otherPaymentsUnderWay(app.state())).toEqual([]);
  backEnd.clearRequests();
  app.store.dispatch(CheckoutAction.settlePayments());
  // This outcome changes only the storage, which is read asynchronously, so the loop watches the
  // note itself and gives other work a turn in between.
  while ((await paymentsUnderWay()).length > 0) await new Promise(setImmediate);
  expect(backEnd.requestsTo(orderId)).toHaveLength(1);
  expect(app.state().checkout.doubt).toBeFalsy();
});

it('goes on asking about a payment until its outcome is known', async () => {
  const app = await startWithOrder();
  const payment = app.payment();
  backEnd.addRule({ ...checkout, after: true, drop: true });
  // Questions come about a second apart at first, so five or six fit into the five seconds of
  // patience. Seven failures therefore outlast it and bring up the doubt, and a later question
  // finds the order.
  backEnd.addRule({ ...orderDetails, status: 503, times: 7 });
  app.store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => !!app.state().checkout.askedOrderId);
  // As after a sign-in at that moment.
  app.store.dispatch(CheckoutAction.settlePayments());
  await until(() => !!app.state().checkout.doubt);
  expect(app.state().checkout).toMatchObject({ loading: false, doubt: { stage: 'confirming' } });
  // As long as the outcome is open the cart stays, since the customer may still have to pay it.
  expect(app.state().cart.items).toHaveLength(1);
  expect(await paymentsUnderWay()).toMatchObject([{ orderId: payment.id, amount: 30.5 }]);

  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({ ...closed, guest: { orders: [{}] } });
  expect(await paymentsUnderWay()).toEqual([]);
});

it('takes an order once that is paid again after its first checkout was lost', async () => {
  const app = await startWithOrder();
  // Without `after` the checkout is lost before the back end has handled it, so no order is placed
  // and the doubt comes up after five seconds.
  backEnd.addRule({ ...checkout, drop: true });
  app.store.dispatch(CheckoutAction.initPayment(app.payment()));
  await until(() => !!app.state().checkout.doubt);
  await allAnswered();
  const payment = app.payment();
  backEnd.clearRequests();
  // Meanwhile the next question about the first checkout would be due.
  backEnd.addRule({ ...checkout, after: true, delayMs: 1500 });
  // A payment with the same order id ends the race in `handleSettlePayments`, and the questions
  // about the first attempt stop with it.
  app.store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => app.state().checkout.paymentSuccess);
  expect(backEnd.requestsTo(`orders/${payment.id}`)).toEqual([]);
  expect(app.state()).toMatchObject({ ...closed, guest: { orders: [{}] } });
  expect(await paymentsUnderWay()).toEqual([]);
});

it('finds a payment of an earlier run, and leaves the next cart alone', async () => {
  const app = await startWithOrder();
  const payment = app.payment();
  app.store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => app.state().checkout.paymentSuccess);
  // Puts the note back, as if the app had been closed after the order was placed but before its
  // answer came.
  await notePayment({ orderId: payment.id, amount: 30.5, startedAt: Date.now() });

  const restarted = await startWithOrder();
  restarted.store.dispatch(CheckoutAction.settlePayments());
  await until(() => restarted.state().checkout.paymentSuccess);
  expect(restarted.state()).toMatchObject({
    checkout: { paymentResponse: { order: { orderId: payment.id } } },
    guest: { orders: [{ order: { orderId: payment.id } }] },
    cart: { items: [{}] },
  });
});

it.each([
  [404, 'notPlaced'],
  [403, 'unconfirmed'],
])(
  'believes an answer %i only when no checkout can be on its way any more',
  async (status, stage) => {
    const app = await startWithOrder();
    const { id: orderId } = app.payment();
    backEnd.addRule({ ...orderDetails, status, times: 9 });
    const longAgo = Date.now() - 3 * 60 * 1000;
    await notePayment({ orderId, amount: 18.5, startedAt: longAgo });
    // The order is already noted, so its old `startedAt` is kept. A new note would start now, and
    // the denial would not count for another two minutes.
    app.store.dispatch(CheckoutAction.settlePayments(orderId));
    await until(() => !!app.state().checkout.doubt);
    // Once the doubt is told, the order is reopened and a new token requested, which blanks the
    // old one until the answer comes.
    await until(() => !app.state().checkout.getClientTokenLoading);
    expect(app.state().checkout).toMatchObject({
      doubt: { stage },
      clientTokenResponse: { clientToken: expect.any(String) },
    });
    expect(await paymentsUnderWay()).toEqual([]);
  },
);

it('empties the paid cart of a guest who has signed in meanwhile', async () => {
  const app = await startWithOrder();
  backEnd.addRule({ ...checkout, after: true, drop: true });
  // Two failed questions keep the outcome open for long enough to sign in. The note carries no
  // member card, so it is still followed after that.
  backEnd.addRule({ ...orderDetails, status: 503, times: 2 });
  app.store.dispatch(CheckoutAction.initPayment(app.payment()));
  await until(() => !!app.state().checkout.askedOrderId);
  app.store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => app.state().checkout.paymentSuccess);
  expect(app.state()).toMatchObject({ login: { isAuthSuccess: true }, cart: { items: [] } });
});

it("asks about a member's payment only in the member's name", async () => {
  const app = await startWithOrder();
  await notePayment({
    orderId: 'o-1',
    amount: 5,
    memberCard: '6014350000000001',
    startedAt: Date.now(),
  });
  // What the start of the app requested must not count: the note belongs to a card that is not
  // signed in, so nothing may be asked, and it has to stay for its member.
  backEnd.clearRequests();
  app.store.dispatch(CheckoutAction.settlePayments());
  await allAnswered();
  expect(backEnd.requests()).toEqual([]);
  expect(await paymentsUnderWay()).toHaveLength(1);
});

it('keeps a running payment running when the order changes', async () => {
  const app = await startWithOrder();
  backEnd.addRule({ ...checkout, after: true, delayMs: 300 });
  const payment = app.payment();
  // The change of the order is answered after 50 ms and the checkout after 300, so the sync ends
  // while the payment still runs.
  backEnd.addRule({ method: 'PATCH', path: 'orders/', after: true, delayMs: 50 });
  await app.sync();
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));
  app.store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => !app.isSyncing());
  expect(app.state().checkout.loading).toBe(true);
  await until(() => app.state().checkout.paymentSuccess);
});

describe('an earlier order that answers during a payment', () => {
  const startPaying = async (nonce?: string) => {
    const app = await startWithOrder();
    const { id: earlierId } = app.payment();
    app.store.dispatch(CheckoutAction.initPayment(app.payment()));
    await until(() => app.state().checkout.paymentSuccess);
    // Clears the success of the first payment, which would otherwise pass for that of the second.
    app.store.dispatch(CheckoutAction.resetPayment());
    await notePayment({ orderId: earlierId, amount: 30.5, startedAt: Date.now() });

    app.store.dispatch(orderActions.confirmOrderSetup(true));
    const { plain } = sampleCart(app.menu);
    app.store.dispatch(cartActions.addItemToCart({ cartItems: [plain] }));
    await until(() => !!app.state().checkout.clientTokenResponse.clientToken);
    const payment = app.payment(nonce);
    backEnd.addRule({ ...checkout, after: true, delayMs: 200 });
    // The payment goes first: settling reads `paidOrderId` to leave out the order being sent, and
    // so asks about the earlier one alone.
    app.store.dispatch(CheckoutAction.initPayment(payment));
    app.store.dispatch(CheckoutAction.settlePayments());
    app.store.dispatch(orderActions.getOrderById(earlierId));
    // A response can also be one loaded for its details, so it counts as shown only together with
    // `paymentSuccess`.
    const shownId = () => {
      const { paymentSuccess, paymentResponse } = app.state().checkout;
      return paymentSuccess ? paymentResponse?.order.orderId : undefined;
    };
    return { ...app, earlierId, payment, shownId };
  };

  it('waits until the customer has read that the card was declined', async () => {
    const app = await startPaying('declined');
    await until(() => !!app.state().checkout.error);
    await allAnswered();
    expect(app.state().checkout.error).toMatchObject({ heading: 'PAYMENT DECLINED' });
    expect(app.shownId()).toBeUndefined();
    // As after a failure of the back end.
    app.store.dispatch(CheckoutAction.settlePayments());
    await allAnswered();
    // Until this reset `refusedOrderId` marks a refusal the customer has not read yet, and the
    // earlier order is held back.
    app.store.dispatch(CheckoutAction.resetPayment());
    await until(() => app.shownId() === app.earlierId);
    expect(app.state().cart.items).toHaveLength(1);
  });

  it('is not shown in place of the order that was placed', async () => {
    const app = await startPaying();
    await until(() => app.shownId() === app.payment.id);
    await allAnswered();
    expect(app.shownId()).toBe(app.payment.id);
    // The earlier order was also requested by its id, and that answer must not take the place of
    // the new one either.
    expect(app.state().order.getOrderByIdSuccess).toBe(false);
    expect(app.state().cart.items).toEqual([]);
    expect(await paymentsUnderWay()).toEqual([]);
  });
});
