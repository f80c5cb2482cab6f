import { DeviceSource } from '../../analytics/events';
import { payOrderPayload } from '../../analytics/payloads/cart';
import { ErrorModalState } from '../../domain/order/constants';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from './slice';

import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { deleteLine } from './deleteLine';
import { createQuantityChanges, keyOfLine } from './quantityChanges';

const backEnd = startLocalBackEnd();

const MEAL = 2002;
const DRINK = 2504;
const SIDE = 2431;

/** A cart that the server has priced, kept in step as in the running app. */
const startWithOrder = async () => {
  const app = await startOrderingApp();
  const { customised, plain, oneChoice } = sampleCart(app.menu);
  // The back end's answer puts the meal last.
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [plain, customised, oneChoice] }));
  await app.settle();
  const quantities = createQuantityChanges(app.store, () => {});
  const indexOf = (id: number) =>
    app.state().cart.items.findIndex(({ productId }) => productId === id);
  return {
    ...app,
    quantities,
    indexOf,
    cart: () =>
      Object.fromEntries(
        app.state().cart.items.map(({ productId, quantity }) => [productId, quantity]),
      ),
    ordered: () =>
      Object.fromEntries(
        app
          .state()
          .order.getOrderResponse!.basket.basketItems.map(({ id, quantity }) => [id, quantity]),
      ),
  };
};
const updates = () => backEnd.requests().filter(({ method }) => method === 'PATCH');

it('sends the taps on several lines in one update, once the customer pauses', async () => {
  const { quantities, indexOf, settle, cart, ordered } = await startWithOrder();
  quantities.change(indexOf(DRINK), 3);
  quantities.change(indexOf(MEAL), 2);
  quantities.change(indexOf(DRINK), 4);
  expect(cart()).toMatchObject({ [DRINK]: 2, [MEAL]: 1 });
  await until(() => cart()[DRINK] === 4);
  await settle();
  expect(cart()).toEqual({ [DRINK]: 4, [MEAL]: 2, [SIDE]: 1 });
  // The meal's add-on comes along.
  expect(ordered()).toMatchObject({ [DRINK]: 4, [MEAL]: 2, 2301: 2 });
  expect(updates()).toHaveLength(1);
});

it('reports the dishes that are in the order, and which of them are featured', async () => {
  const { state, quantities, indexOf, settle } = await startWithOrder();
  quantities.change(indexOf(MEAL), 3);
  quantities.apply();
  await settle();
  expect(payOrderPayload(state().analytics, DeviceSource.APP)).toMatchObject({
    product_id: [DRINK, SIDE, MEAL],
    product_quantity: [2, 1, 3],
    featured_items: [MEAL],
  });
});

it('keeps a tap on one line while another one is deleted', async () => {
  const { store, quantities, indexOf, settle, cart } = await startWithOrder();
  quantities.change(indexOf(DRINK), 5);
  quantities.change(indexOf(SIDE), 3);
  quantities.apply(keyOfLine(store, indexOf(SIDE)));
  deleteLine(store, indexOf(SIDE));
  await settle();
  expect(cart()).toEqual({ [DRINK]: 5, [MEAL]: 1 });
});

it('never brings a deleted line back with a late answer', async () => {
  const { store, quantities, indexOf, settle, cart, ordered } = await startWithOrder();
  backEnd.addRule({ method: 'PATCH', path: 'orders/', after: true, delayMs: 40, times: 1 });
  quantities.change(indexOf(DRINK), 5);
  quantities.apply();
  await until(() => updates().length === 1);
  deleteLine(store, indexOf(SIDE));
  await settle();
  await allAnswered();
  expect(cart()).toEqual({ [DRINK]: 5, [MEAL]: 1 });
  expect(Object.keys(ordered())).not.toContain(String(SIDE));
});

it('leaves nothing behind after the last line, and starts afresh with the next', async () => {
  const app = await startWithOrder();
  const lastLine = app.state().cart.items[0];
  const firstOrder = app.state().order.getOrderResponse!.orderId;
  app.store.dispatch(orderActions.setDriverTip(14));
  app.store.dispatch(loyaltyActions.updateRedeemDollars(5));
  app.store.dispatch(orderActions.setShowOrderUpdatedModal(true));
  app.store.dispatch(orderActions.setDisplayErrorModal(ErrorModalState.ERROR));
  app.store.dispatch(CheckoutAction.error({ statusCode: 400 }));
  while (app.state().cart.items.length) deleteLine(app.store, 0);
  expect(app.state()).toMatchObject({
    loyalty: { redeemDollars: null },
    checkout: { error: null },
    order: {
      getOrderResponse: null,
      getOrderError: null,
      delivery: {},
      showOrderUpdatedModal: false,
      displayGenericOrderError: ErrorModalState.NONE,
    },
  });
  expect(app.state().order.delivery?.tip).toBeUndefined();

  app.store.dispatch(cartActions.addItemToCart({ cartItems: [lastLine] }));
  await app.settle();
  expect(app.state().order.getOrderResponse!.orderId).not.toBe(firstOrder);
});

it('makes an order anew that the server has lost, but only once', async () => {
  const { store, state, settle, isSyncing } = await startWithOrder();
  const firstOrder = state().order.getOrderResponse!.orderId;
  backEnd.addRule({ method: 'PATCH', path: 'orders/', status: 404, times: 2 });
  store.dispatch(orderActions.setShouldUpdateOrder(true));
  await until(() => state().order.getOrderResponse?.orderId !== firstOrder);
  await settle();
  expect(state().order.getOrderError).toBeNull();

  backEnd.addRule({ method: 'POST', path: 'orders$', status: 404 });
  backEnd.clearRequests();
  store.dispatch(orderActions.setShouldUpdateOrder(true));
  await until(() => backEnd.requestsTo('/orders').length === 1);
  await until(() => !isSyncing());
  await allAnswered();
  expect(backEnd.requestsTo('/orders')).toHaveLength(1);
});
