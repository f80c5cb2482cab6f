/*
 * Commits order set-ups against a started app with a local back end and reads the outcome from the
 * store. The cases cover the order time, a past order waiting for the set-up, the tip of an open
 * order and the delivery block. Each case starts its own app; the tip case also puts an item into
 * the cart and syncs it, because the tip lives in the server's order response.
 */
import { cartActions } from '@zor/common/data/cart/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { CollectionType } from '@zor/common/domain/order/constants';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { startOrderingApp } from '../../../test/orderingApp';
import { sampleCart } from '../../../test/sampleCart';
import { commitOrderSetup, deliverySetupOf } from './commitOrderSetup';

startLocalBackEnd();
const { PICK_UP } = CollectionType;
const MINUTE = 60_000;
const DropoffAddress = { googlePlaceId: 'addr-5', fullAddress: '5 Station St' };

const start = async () => {
  const app = await startOrderingApp();
  const { selectedStore, stores } = app.state().store;
  return { ...app, here: selectedStore!, elsewhere: stores.find(({ id }) => id === 5)! };
};

const startWithOrder = async () => {
  const app = await start();
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).plain] }));
  await app.syncAndWait();
  return app;
};

// The limit is three minutes: 179 seconds ahead is replaced, as is an hour ago, while an hour
// ahead is kept.
it.each([
  ['less than three minutes ahead', 3 * MINUTE - 1000, true],
  ['long gone', -60 * MINUTE, true],
  ['still possible', 60 * MINUTE, false],
])('replaces an order time only when it cannot be kept: %s', async (_, ahead, isReplaced) => {
  const { store, state, here } = await start();
  const orderTime = Date.now() + ahead;
  commitOrderSetup(store, here, { orderCollectionType: PICK_UP, orderASAP: false, orderTime });
  // Read after the commit, so that it is the same slot data the replacement is compared with.
  const earliest = state().store.storeOrderTimeSlots.storeAsapTime;
  expect(state().order).toMatchObject({
    orderTime: isReplaced ? earliest : orderTime,
    userConfirmedOrderSetup: true,
    shouldUpdateOrder: true,
  });
});

it('puts a past order that waited for the set-up into the cart once', async () => {
  const { store, state, here } = await start();
  const line = { id: 2504, name: 'Large Cola', quantity: 1 };
  store.dispatch(dashboardActions.setRecentOrderToAddToCart([line]));
  const record = { orderCollectionType: PICK_UP, orderASAP: true };
  commitOrderSetup(store, here, record);
  // The first commit empties the waiting list, so the second must add nothing and a single cola
  // remains.
  commitOrderSetup(store, here, record);
  expect(state().cart.items.map(({ name }) => name)).toEqual(['Large Cola']);
});

it('keeps the tip of the open order when its address changes', async () => {
  const { store, state, here } = await startWithOrder();
  const open = state().order.getOrderResponse!;
  // The tip is put only into the order response. The set-up committed next carries none, so a tip
  // of 3 afterwards can only come from there.
  store.dispatch(orderActions.setOrderResponse({ ...open, delivery: { tip: 3 } }));
  commitOrderSetup(store, here, deliverySetupOf({ DropoffAddress, Apartment: 'Unit 4' }));
  expect(state().order.delivery).toMatchObject({ dropoffSuiteAndFloor: 'Unit 4', tip: 3 });
});

it('fills the delivery block from what was entered, and clears it for the next pickup', async () => {
  const { store, state, here } = await start();
  const delivery = deliverySetupOf({
    DropoffAddress,
    Apartment: 'Unit 4',
    DeliveryFee: 5,
  });
  commitOrderSetup(store, here, delivery);
  expect(state().order).toMatchObject({
    orderTime: null,
    deliveryAddress: DropoffAddress,
    delivery: { dropoffAddress: DropoffAddress, dropoffSuiteAndFloor: 'Unit 4' },
  });
  // The wizard state has a DeliveryFee of 5, which deliverySetupOf does not pass on.
  expect(state().order.delivery).not.toHaveProperty('fee');
  commitOrderSetup(store, here, { orderCollectionType: PICK_UP, orderASAP: true });
  // The address is looked at only when the delivery block is null or undefined, so this one check
  // fails if either of them is left over from the delivery.
  expect(state().order.delivery ?? state().order.deliveryAddress).toBeUndefined();
});
