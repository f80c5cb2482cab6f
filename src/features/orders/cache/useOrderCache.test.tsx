/*
 * Runs the cache hook against a real store and the storage helpers, and compares the ids in the
 * stored copy with those in the store. A change of the lists is written only after fetchOrderCache
 * has read the copy for the same owner, so most tests fetch before they dispatch. The cases cover
 * guests, members, signing in and out, damaged copies and the browser, where a member's copy lies
 * in secure storage.
 */
import { act, renderHook } from '@testing-library/react-native';
import { forgetSession } from '@zor/common/data/auth/sessionEnd';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { userActions } from '@zor/common/data/user/slice';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import type { UserProfile } from '@zor/common/domain/types/user';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import {
  clearAsyncStorage,
  getValueFromAsyncStorage,
  getValueFromSecureStorage,
  saveValueInAsyncStorage,
} from '@zor/common/platform/storage';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../../test/placedOrder';
import { screenStore } from '../../../../test/screenStore';
import { useOrderCache } from './useOrderCache';

jest.mock('@zor/common/platform/storage/secureStore');

const ann = { phoneNumber: '0491' } as UserProfile;
const idsOf = (orders: CheckoutResponse[]) => orders.map(({ order }) => order.orderId);

/**
 * Reads async storage only, and a missing copy counts as an empty list. In a browser a member's
 * copy therefore does not show up here.
 */
const stored = async (owner: string) =>
  idsOf(JSON.parse((await getValueFromAsyncStorage(`orderCache:${owner}`)) ?? '[]'));
const store = (owner: string, ...ids: string[]) =>
  saveValueInAsyncStorage(`orderCache:${owner}`, JSON.stringify(ids.map((id) => placedOrder(id))));

/**
 * The async act lets the hook's effects and the storage calls they start settle before the test
 * looks at the result. A plain dispatch would leave the writes under way.
 */
const start = () => {
  const { store: app } = screenStore();
  const { result } = renderHook(useOrderCache, {
    wrapper: ({ children }) => <Provider store={app}>{children}</Provider>,
  });
  return {
    state: app.getState,
    dispatch: (action: Parameters<typeof app.dispatch>[0]) =>
      act(async () => void app.dispatch(action)),
    fetch: () => act(() => result.current.fetchOrderCache()),
    transfer: (phone: string) => result.current.transferCachedOrdersFromGuest(phone),
  };
};

const list = (...orders: CheckoutResponse[]) =>
  orderActions.setCurrentOrRecentOrders({
    currentOrRecentOrders: orders,
    clearCurrentAndRecentOrders: true,
  });

// Clears the storage but not the ids that orderCache remembers as listed, which last for the whole
// run of these tests. An id listed by an earlier test counts as removed on purpose when only the
// copy holds it.
beforeEach(() => clearAsyncStorage());

it("joins a guest's stored orders with those of this run", async () => {
  await store('guest', '1', '2');
  const app = start();
  await app.dispatch(guestActions.storeGuestOrder(placedOrder('3')));
  // Order 3 came before the first fetch, so nothing was written and 1 and 2 are not lost.
  expect(await stored('guest')).toEqual(['1', '2']);
  await app.fetch();
  expect(idsOf(app.state().guest.orders).sort()).toEqual(['1', '2', '3']);
  await app.dispatch(guestActions.storeGuestOrder(placedOrder('4')));
  expect((await stored('guest')).sort()).toEqual(['1', '2', '3', '4']);
});

it('keeps what a guest has ordered in another tab', async () => {
  const app = start();
  await app.fetch();
  await app.dispatch(guestActions.storeGuestOrder(placedOrder('here')));
  // Writes past the store, as another tab would. This tab has never listed "there", so the next
  // write takes it over from the copy.
  await store('guest', 'here', 'there');
  await app.dispatch(guestActions.storeGuestOrder(placedOrder('next')));
  expect((await stored('guest')).sort()).toEqual(['here', 'next', 'there']);
  // This tab has listed "here", so its absence from the store counts as a removal and the copy
  // does not bring it back.
  await app.dispatch(guestActions.removeGuestOrder(['here']));
  expect((await stored('guest')).sort()).toEqual(['next', 'there']);
});

it.each(['[{', '[null]', '[{"id":1}]', '[{"order":{"pickupTime":null},"store":{}}]'])(
  'starts anew after the damaged copy %s',
  async (damaged) => {
    await saveValueInAsyncStorage('orderCache:guest', damaged);
    const app = start();
    await app.fetch();
    await app.dispatch(guestActions.storeGuestOrder(placedOrder('1')));
    expect(await stored('guest')).toEqual(['1']);
  },
);

it('keeps the sound orders of a copy with damaged ones', async () => {
  // Each record is judged by itself, so a bad one does not cost the others.
  const copy = JSON.stringify([{ ...placedOrder('1'), store: null }, placedOrder('2')]);
  await saveValueInAsyncStorage('orderCache:guest', copy);
  const app = start();
  await app.fetch();
  expect(idsOf(app.state().guest.orders)).toEqual(['2']);
});

it("keeps a member's copy until the lists have come, and brings it back when they fail", async () => {
  await store('0491', '1');
  const app = start();
  await app.fetch();
  await app.dispatch(userActions.setUserProfile(ann));
  // Without an error and while online, a member's copy is not brought into the store; the fetch
  // only marks it as read. The empty lists do not overwrite it either, since an empty list is not
  // written.
  await app.fetch();
  expect(await stored('0491')).toEqual(['1']);
  expect(app.state().order.currentOrders).toEqual([]);

  // The hook itself reacts to the error and reads the copy, with no call of fetch.
  await app.dispatch(orderActions.placedOrdersFailed({ statusCode: 500 }));
  expect(idsOf(app.state().order.currentOrders)).toEqual(['1']);

  await app.dispatch(list(placedOrder('2'), placedOrder('1')));
  expect((await stored('0491')).sort()).toEqual(['1', '2']);
});

it("keeps a member's orders in a browser until the session ends, and a guest's beyond", async () => {
  // The storage is chosen by platform at each call, so replacing the name here is enough.
  jest.replaceProperty(operatingSystem, 'name', 'web');
  const app = start();
  const secured = () => getValueFromSecureStorage('orderCache:0491');
  await app.fetch();
  await app.dispatch(guestActions.storeGuestOrder(placedOrder('1')));
  await app.dispatch(userActions.setUserProfile(ann));
  await app.fetch();
  await app.dispatch(list(placedOrder('2')));
  expect(await secured()).toContain('"2"');
  expect(await stored('0491')).toEqual([]);

  // The profile goes first. Deleting the copy still works because its key was remembered when the
  // storage was chosen.
  await app.dispatch(userActions.clearUserProfile());
  forgetSession();
  expect(await secured()).toBeNull();
  expect(await stored('guest')).toEqual(['1']);
  jest.restoreAllMocks();
});

it("adds a guest's copy to the member's, if there is one", async () => {
  const app = start();
  await store('0491', '1');
  // No guest copy exists yet, so the member's stays as it was.
  await app.transfer('0491');
  expect(await stored('0491')).toEqual(['1']);
  await store('guest', '7');
  await app.transfer('0491');
  expect((await stored('0491')).sort()).toEqual(['1', '7']);
});

it('gives an order that an account has taken to nobody else', async () => {
  await store('guest', '1', '2');
  const app = start();
  await app.fetch();
  await app.dispatch(userActions.setUserProfile(ann));
  // Ann is signed in, yet the order leaves the guests' copy too: the hook compares the guest list
  // with the one before and forgets what is missing.
  await app.dispatch(guestActions.removeGuestOrder(['1']));
  await app.dispatch(userActions.clearUserProfile());
  await app.fetch();
  expect(idsOf(app.state().guest.orders)).toEqual(['2']);
  // The last order can go as well, because forgetting saves even an empty list, unlike the usual
  // write.
  await app.dispatch(guestActions.removeGuestOrder(['2']));
  await app.fetch();
  expect(app.state().guest.orders).toEqual([]);
});
