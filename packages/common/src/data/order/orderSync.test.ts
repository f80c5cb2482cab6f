import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { categoryOf, sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { getCustomizableCartItem } from '../../domain/cart/cartItemBuilders';
import { getIdsFromModifier } from '../../domain/cart/cartItemTraits';
import { calculateItemUnitPrice } from '../../domain/cart/prices';
import { reloadCustomizableOptionStateFromCartItem } from '../../domain/product/reloadCartItem';
import type { CartItemModel } from '../../domain/types/cart';
import { cartActions } from '../cart/slice';
import { orderActions } from './slice';

const backEnd = startLocalBackEnd();

/** What the customer chose, wherever the line keeps it. */
const choices = (line?: CartItemModel): unknown =>
  line && {
    product: [line.productId, line.name, line.quantity, line.menuFlowId],
    modifiers: [
      [line.addModifier, line.addFilling],
      [line.extraModifier, line.extraFilling],
      [line.removeModifier],
    ].map((lists) => lists.flatMap(getIdsFromModifier)),
    parts: line.parts?.map(choices),
    meal: choices(line.vuviItem),
  };

const startWithCart = async (pick = (cart: ReturnType<typeof sampleCart>) => [cart.customised]) => {
  const app = await startOrderingApp();
  const cartItems = pick(sampleCart(app.menu));
  app.store.dispatch(cartActions.addItemToCart({ cartItems }));
  return { ...app, cartItems };
};

it('brings every kind of product back as it was sent', async () => {
  const app = await startWithCart((cart) => [
    cart.hotDrink,
    { ...cart.plain, upsellSource: 'in_cart' },
    cart.oneChoice,
    cart.kidsMeal,
    cart.bundle,
    cart.customised,
    cart.tacos,
  ]);
  const expectSameCart = () => {
    const { cart, order } = app.state();
    expect(order.getOrderError).toBeNull();
    expect(cart.items.map(choices)).toEqual(app.cartItems.map(choices));
    expect(cart.items.every(({ isValid, allowModify }) => isValid && allowModify)).toBe(true);
    expect(cart.items[1].upsellSource).toBe('in_cart');
    expect(cart.totalPrice).toBeCloseTo(calculateItemUnitPrice(app.cartItems, 0));
  };
  await app.syncAndWait();
  expectSameCart();
  // Now the lines are those that the server itself has described.
  await app.syncAndWait();
  expectSameCart();
  expect(backEnd.requestsTo('/orders')).toHaveLength(1);
  expect(app.state().checkout.clientTokenResponse.clientToken).not.toBe('');
});

it('opens lines of the priced basket in their product screens with all choices', async () => {
  const app = await startWithCart((cart) => [cart.hotDrink, cart.kidsMeal, cart.customised]);
  await app.syncAndWait();
  const sorted = (line?: CartItemModel) =>
    [
      [line?.addModifier, line?.addFilling],
      [line?.extraModifier, line?.extraFilling],
      [line?.removeModifier],
    ].map((lists) => lists.flatMap(getIdsFromModifier).sort());

  app.state().cart.items.forEach((line, index) => {
    const category = categoryOf(app.menu, line.productId);
    const reloaded = reloadCustomizableOptionStateFromCartItem(line, category);
    const rebuilt = getCustomizableCartItem(reloaded.customizableOptionState, category, 1);
    const sent = app.cartItems[index];
    const product = sent.parts?.at(-1) ?? sent;
    expect(rebuilt?.productId).toBe(product.productId);
    expect(sorted(rebuilt)).toEqual(sorted(product));
  });
});

it('leaves a cart empty that was cleared while its order was on the way', async () => {
  const app = await startWithCart();
  await app.syncAndWait();
  backEnd.addRule({ method: 'PATCH', path: 'orders/', after: true, delayMs: 50 });
  await app.sync();
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));
  app.store.dispatch(cartActions.clearCart());
  expect(app.isSyncing()).toBe(false);
  await allAnswered();
  expect(app.state().cart.items).toEqual([]);
  expect(app.state().order.getOrderError).toBeNull();
});

it('keeps what was added while the order was on the way', async () => {
  const app = await startWithCart();
  const { plain } = sampleCart(app.menu);
  await app.sync();
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [plain] }));
  await app.settle();
  expect(app.state().cart.items.map(({ productId }) => productId)).toEqual([2002, 2504]);
  expect(app.state().order.getOrderResponse!.basket.basketItems.length).toBeGreaterThan(1);
});

it('takes only the newest of several orders and reports no error for the others', async () => {
  const app = await startWithCart();
  await app.syncAndWait();
  backEnd.addRule({ method: 'PATCH', path: 'orders/', delayMs: 50 });
  await app.sync();
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));

  app.store.dispatch(orderActions.setOrderResponse(null));
  await app.syncAndWait();
  expect(backEnd.requestsTo('/orders')).toHaveLength(2);
  expect(app.state().order).toMatchObject({ getOrderError: null, updateOrderLoading: false });
  expect(app.state().error.heading).toBeNull();
});

it.each([
  [404, undefined],
  [421, undefined],
  [500, undefined],
  [200, '<html>'],
  [200, { orderId: 'o-1' }],
  [200, { orderId: 'o-1', basket: { basketItems: [], total: 0 } }],
])('keeps the cart after an answer %p %j', async (status, body) => {
  const app = await startWithCart();
  backEnd.addRule({ method: 'POST', path: 'orders$', status, body });
  await app.syncAndWait();
  const { order, cart } = app.state();
  expect(order.getOrderError?.statusCode).toBe(status === 200 ? undefined : status);
  expect(order.getOrderResponse).toBeNull();
  expect(cart.items).toEqual(app.cartItems);
});

it('does not hold a failure about a placed order against the open one', async () => {
  const app = await startWithCart();
  await app.syncAndWait();
  backEnd.addRule({ method: 'GET', path: 'status', status: 500 });
  app.store.dispatch(orderActions.getOrderStatus({ orderId: 'o-1' }));
  await until(() => !app.state().order.askedStatusId);
  expect(app.state().order).toMatchObject({
    getOrderError: null,
    placedOrdersError: { statusCode: 500 },
  });
});
