import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { getIdsFromModifier } from '../../domain/cart/cartItemTraits';
import { calculateItemUnitPrice } from '../../domain/cart/prices';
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
  // The second answer comes from lines that the server itself had described.
  for (const _ of ['create', 'update']) {
    await app.syncAndWait();
    const { cart, order } = app.state();
    expect(order.getOrderError).toBeNull();
    expect(cart.items.map(choices)).toEqual(app.cartItems.map(choices));
    expect(cart.items.every(({ isValid, allowModify }) => isValid && allowModify)).toBe(true);
    expect(cart.items[1].upsellSource).toBe('in_cart');
    expect(cart.totalPrice).toBeCloseTo(calculateItemUnitPrice(app.cartItems, 0));
  }
  expect(backEnd.requestsTo('/orders')).toHaveLength(1);
  expect(app.state().checkout.clientTokenResponse.clientToken).not.toBe('');
});

it('leaves a cart empty that was cleared while its order was on the way', async () => {
  const app = await startWithCart();
  await app.syncAndWait();
  backEnd.addRule({ method: 'PATCH', path: 'orders/', after: true, delayMs: 50 });
  app.sync();
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));
  app.store.dispatch(cartActions.clearCart());
  expect(app.isSyncing()).toBe(false);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(app.state().cart.items).toEqual([]);
  expect(app.state().order.getOrderError).toBeNull();
});

it('keeps what was added while the order was on the way', async () => {
  const app = await startWithCart();
  const { plain } = sampleCart(app.menu);
  app.sync();
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [plain] }));
  await until(() => !app.isSyncing());
  expect(app.state().cart.items.map(({ productId }) => productId)).toEqual([2002, 2504]);
  expect(app.state().order.shouldUpdateOrder).toBe(true);
});

it('takes only the newest of several orders and reports no error for the others', async () => {
  const app = await startWithCart();
  await app.syncAndWait();
  backEnd.addRule({ method: 'PATCH', path: 'orders/', delayMs: 50 });
  app.sync();
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));

  app.store.dispatch(orderActions.setOrderResponse(null));
  await app.syncAndWait();
  expect(backEnd.requestsTo('/orders')).toHaveLength(2);
  expect(app.state().order).toMatchObject({ getOrderError: null, updateOrderLoading: false });
  expect(app.state().error.heading).toBeNull();
});

it.each([404, 421, 500])('keeps the cart after an answer %p', async (status) => {
  const app = await startWithCart();
  backEnd.addRule({ method: 'POST', path: 'orders$', status });
  await app.syncAndWait();
  expect(app.state().order.getOrderError?.statusCode).toBe(status);
  expect(app.state().cart.items).toEqual(app.cartItems);
});
