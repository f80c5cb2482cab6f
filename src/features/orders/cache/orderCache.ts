import { atSessionEnd } from '@zor/common/data/auth/sessionEnd';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import { absentNull } from '@zor/common/domain/absentNull';
import { SortingType } from '@zor/common/domain/order/constants';
import { isPlacedOrder, sortOrderByTime } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { AppSettings } from '@zor/common/platform/config';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import {
  deleteValueFromSecureStorage,
  getValueFromAsyncStorage,
  getValueFromSecureStorage,
  saveValueInAsyncStorage,
  saveValueInSecureStorage,
} from '@zor/common/platform/storage';

const GUEST = 'guest';

const keyOf = (phoneNumber?: string) => `orderCache:${phoneNumber || GUEST}`;

/** Each member has a copy of their own, guests share one. */
export const cacheKeySelector = ({ user }: RootState) => keyOf(user.profile?.phoneNumber);

export const isGuest = (state: RootState) => !state.user.profile?.phoneNumber;

/** The orders that the copy is made of. */
const cachedOrdersOf = (state: RootState) => {
  const { guest, order } = state;
  if (isGuest(state)) return guest.orders;
  return joinOrders([...order.currentOrders, ...order.recentOrders], guest.orders);
};

/** What is damaged counts as absent: the next change writes a sound copy. */
function parseOrders(text: string | null): CheckoutResponse[] {
  try {
    const orders: unknown = text && JSON.parse(text, absentNull);
    return Array.isArray(orders) ? orders.filter(isPlacedOrder) : [];
  } catch {
    return [];
  }
}

/** At the end of the session the profile, which they are made of, is gone already. */
const memberKeys = new Set<string>();
atSessionEnd(() => memberKeys.forEach((key) => void deleteValueFromSecureStorage(key)));

/** Others may use the same browser: there a member's copy ends with the session, or with the tab. */
const storageOf = (key: string) => {
  if (operatingSystem.name !== 'web' || key === keyOf()) {
    return { read: getValueFromAsyncStorage, save: saveValueInAsyncStorage };
  }
  memberKeys.add(key);
  return { read: getValueFromSecureStorage, save: saveValueInSecureStorage };
};

const readOrders = async (key: string) => parseOrders(await storageOf(key).read(key));

/** An empty list is one that has not been loaded yet: placed orders don't vanish. */
const writeOrders = async (key: string, orders: CheckoutResponse[]) => {
  const isTooLong = orders.length > AppSettings.orderListLimit;
  const kept = isTooLong ? orders.slice(0, AppSettings.orderListLimit - 1) : orders;
  if (kept.length) await storageOf(key).save(key, JSON.stringify(kept));
};

/** The first list's record counts for an order that is in both. */
const joinOrders = (first: CheckoutResponse[], second: CheckoutResponse[]) => {
  const ids = new Set(first.map((placed) => placed.order.orderId));
  const others = second.filter((placed) => !ids.has(placed.order.orderId));
  return sortOrderByTime([...first, ...others], SortingType.DESC);
};

/** All that this tab has listed: what it lists no more is gone on purpose. */
const listedIds = new Set<string>();

export async function storeOrderCache({ getState }: AppStore) {
  const key = cacheKeySelector(getState());
  const orders = cachedOrdersOf(getState());
  orders.forEach(({ order }) => listedIds.add(order.orderId));
  if (!isGuest(getState())) return writeOrders(key, orders);
  // Only the copy knows what a guest has ordered in another tab.
  const others = (await readOrders(key)).filter(({ order }) => !listedIds.has(order.orderId));
  return writeOrders(key, joinOrders(orders, others));
}

/** Brings the copy back where the server does not list the orders: for guests, and after a failure. */
export async function restoreOrders({ dispatch, getState }: AppStore) {
  const { user, order } = getState();
  const key = cacheKeySelector(getState());
  if (!user.isOffline && !isGuest(getState()) && !order.placedOrdersError) return;

  const cached = await readOrders(key);
  const state = getState();
  // Somebody may have signed in or out meanwhile.
  if (cacheKeySelector(state) !== key) return;
  const orders = joinOrders(cached, cachedOrdersOf(state));
  void writeOrders(key, orders);
  if (!cached.length) return;
  dispatch(
    isGuest(state)
      ? guestActions.storeGuestOrders(orders)
      : orderActions.setCurrentOrRecentOrders({
          currentOrRecentOrders: orders,
          clearCurrentAndRecentOrders: true,
        }),
  );
}

/** Guest orders that this member's account has still to take over stand in both copies. */
export async function restoreUntakenOrders({ dispatch, getState }: AppStore) {
  const key = cacheKeySelector(getState());
  const own = new Set((await readOrders(key)).map(({ order }) => order.orderId));
  const untaken = (await readOrders(keyOf())).filter(({ order }) => own.has(order.orderId));
  if (untaken.length && cacheKeySelector(getState()) === key) {
    dispatch(guestActions.storeGuestOrders(joinOrders(getState().guest.orders, untaken)));
  }
}

/** Adds a guest's orders to those of the member who has just signed in. */
export async function transferCachedOrdersFromGuest(phoneNumber: string) {
  const orders = await readOrders(keyOf());
  const key = keyOf(phoneNumber);
  if (orders.length) await writeOrders(key, joinOrders(await readOrders(key), orders));
}

/** Orders that an account has taken over are no guest's any more: nobody else may be given them. */
export async function forgetGuestOrders(taken: CheckoutResponse[]) {
  const ids = new Set(taken.map((placed) => placed.order.orderId));
  const orders = await readOrders(keyOf());
  const left = orders.filter((placed) => !ids.has(placed.order.orderId));
  await saveValueInAsyncStorage(keyOf(), JSON.stringify(left));
}
