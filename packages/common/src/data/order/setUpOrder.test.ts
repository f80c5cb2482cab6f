import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { CollectionType } from '../../domain/order/constants';
import type { OrderSetupRecord } from '../../domain/types/order';
import { cartActions } from '../cart/slice';
import { MenuActions } from '../menu/slice';
import { setupFaultSelector } from './selectors';
import { setUpOrder } from './setUpOrder';

const backEnd = startLocalBackEnd();
const { PICK_UP, TABLE_SERVICE, DRIVE_THRU, DELIVERY } = CollectionType;
const [GEORGE_ST, BONDI, PARRAMATTA, AIRPORT] = [12, 5, 9, 8];

const pickup = { orderCollectionType: PICK_UP, orderASAP: true };
const table = { ...pickup, orderCollectionType: TABLE_SERVICE, tableNumber: '7' };
const driveThrough = { ...pickup, orderCollectionType: DRIVE_THRU };
const delivery = {
  ...pickup,
  orderCollectionType: DELIVERY,
  deliveryAddress: { fullAddress: '5 Station St' },
  delivery: { dropoffAddress: { fullAddress: '5 Station St' } },
};

type Way = [storeId: number, setup?: OrderSetupRecord];

/** A priced cart, set up in that way. */
const startWithCart = async (...first: Way) => {
  const app = await startOrderingApp();
  const go = async (storeId: number, setup?: OrderSetupRecord) => {
    setUpOrder(
      app.store,
      app.state().store.stores.find(({ id }) => id === storeId)!,
      setup,
    );
    await until(() => !!app.state().menu.posMenuId && !app.state().menu.loading);
    if (setup && app.state().cart.items.length > 0) await app.settle();
  };
  await go(...first);
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).bundle] }));
  await app.settle();
  return { ...app, go };
};

const lastOrder = () =>
  Object(backEnd.requests().findLast(({ body }) => !!Object(body).basketItems)?.body);

it.each<[string, Way, Way, object, boolean]>([
  ['a pickup elsewhere', [GEORGE_ST, pickup], [BONDI, pickup], { posMenuId: 51 }, false],
  ['a delivery', [BONDI, pickup], [BONDI, delivery], { posMenuId: 54 }, true],
  ['no delivery any more', [BONDI, delivery], [BONDI, pickup], { posMenuId: 51 }, true],
  ['a table', [BONDI, pickup], [BONDI, table], { tableNumber: '7' }, true],
  ['no table any more', [BONDI, table], [BONDI, pickup], { collectionType: 'PICKUP' }, true],
  [
    'another table',
    [BONDI, table],
    [BONDI, { ...table, tableNumber: '8' }],
    { tableNumber: '8' },
    false,
  ],
  [
    'no drive-through where there is none',
    [PARRAMATTA, driveThrough],
    [GEORGE_ST, driveThrough],
    { collectionType: 'PICKUP' },
    true,
  ],
])('takes a full cart along to %s', async (_, from, to, expected, isAnnounced) => {
  const app = await startWithCart(...from);
  const { items } = app.state().cart;
  await app.go(...to);
  const { order, cart } = app.state();
  expect(lastOrder()).toMatchObject({
    storeId: to[0],
    collectionType: order.orderCollectionType,
    ...expected,
  });
  const hasAddress = order.orderCollectionType === DELIVERY;
  expect([!!lastOrder().delivery, !!order.deliveryAddress]).toEqual([hasAddress, hasAddress]);
  expect(order.showOrderUpdatedModal).toBe(isAnnounced);
  expect(cart.items.map(({ name }) => name)).toEqual(items.map(({ name }) => name));
});

it.each<[string, OrderSetupRecord]>([
  ['table', table],
  ['delivery', delivery],
])('sends nothing to a restaurant that was only picked after a %s', async (_, setup) => {
  const app = await startWithCart(BONDI, setup);
  backEnd.clearRequests();
  await app.go(GEORGE_ST);
  await app.sync();
  expect(lastOrder()).toEqual({});
  expect(setupFaultSelector(app.state())).toBeDefined();
  expect(app.state().order.getOrderResponse).toBeNull();
  await app.go(GEORGE_ST, pickup);
  expect(lastOrder()).toMatchObject({ storeId: GEORGE_ST, posMenuId: 121 });
});

it('keeps a delivery when its restaurant is chosen again, until that is confirmed', async () => {
  const app = await startWithCart(BONDI, delivery);
  const open = app.state().order.getOrderResponse;
  await app.go(BONDI);
  const { order } = app.state();
  expect(order).toMatchObject({ ...delivery, userConfirmedOrderSetup: false });
  expect(order.getOrderResponse).toBe(open);
});

it('offers a pickup where no tables are served', async () => {
  const app = await startWithCart(BONDI, table);
  await app.go(AIRPORT);
  expect(app.state().order).toMatchObject({ orderCollectionType: PICK_UP, tableNumber: undefined });
});

it('fills in the time of a table once the restaurant has told it', async () => {
  const app = await startOrderingApp();
  const bondi = app.state().store.stores.find(({ id }) => id === BONDI)!;
  setUpOrder(app.store, bondi, table);
  expect(app.state().order.orderTime).toBeNull();
  await until(() => !!app.state().order.orderTime);
  const { orderTime, orderInitialTime } = app.state().order;
  expect(orderInitialTime).toBe(orderTime);
  expect(app.state().analytics).toMatchObject({ storeId: BONDI, storeName: 'Bondi' });
});

it('fetches the menu again when it is older than an hour', async () => {
  const app = await startWithCart(GEORGE_ST, pickup);
  const menus = () => backEnd.requestsTo('menu/1/12').length;
  backEnd.clearRequests();
  await app.go(GEORGE_ST, pickup);
  expect(menus()).toBe(0);
  const { menuStructure, menuSectionEnabled, activeTab, posMenuId, channelId } = app.state().menu;
  const loaded = { menuStructure, menuSectionEnabled, activeTab, posMenuId, channelId };
  const loadedAt = Date.now() - 61 * 60_000;
  app.store.dispatch(MenuActions.getMenuStructureSuccess({ ...loaded, loadedAt } as never));
  await app.go(GEORGE_ST);
  await until(() => menus() === 1);
});
