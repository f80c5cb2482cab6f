/*
 * Mounts the hook over a test store and reads from the sent actions which order ids it asked to
 * hand over. The tests play guest orders, sign-in and the outcome of a hand-over as plain actions,
 * so the order of dispatches is what they examine.
 */
import { act, renderHook } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { customerOrders } from '@zor/common/data/order/customerOrders';
import { orderActions } from '@zor/common/data/order/slice';
import { appState } from '@zor/common/platform/appState';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../test/placedOrder';
import { screenStore } from '../../../test/screenStore';
import { useGuestOrderHandOver } from './useGuestOrderHandOver';

// The bare mock returns no unsubscribe function, and its recorded call is how a test gets hold of
// the listener.
jest.mock('@zor/common/platform/appState', () => ({ appState: { subscribe: jest.fn() } }));

const start = () => {
  const { store, sent } = screenStore();
  renderHook(useGuestOrderHandOver, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Actions passed together share one act, so the hook's effects have run by the time the returned
  // promise is awaited.
  const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    act(async () => actions.forEach(store.dispatch));
  const handedOver = () =>
    sent(orderActions.addToAccount).map(({ payload }) => payload.ordersWithLoyalty.join());
  return { dispatch, handedOver, homeOrders: () => customerOrders(store.getState()).currentOrders };
};
const place = (id: string) => guestActions.storeGuestOrder(placedOrder(id));
const signIn = authActions.setTokenStatus(true);

it("gives an account the guest's orders, also one that comes while they are on their way", async () => {
  const { dispatch, handedOver } = start();
  await dispatch(place('1'));
  expect(handedOver()).toEqual([]);
  await dispatch(signIn);
  // The hand-over of order 1 is still loading, so order 2 is held back.
  await dispatch(place('2'));
  expect(handedOver()).toEqual(['1']);
  // Removing order 1 changes the joined ids from "1,2" to "2", which runs the effect again, now
  // with the loading ended.
  await dispatch(guestActions.removeGuestOrder(['1']), orderActions.setToAccount());
  expect(handedOver()).toEqual(['1', '2']);
});

it('keeps an order that was not taken over in sight, and tries again later', async () => {
  const { dispatch, handedOver, homeOrders } = start();
  await dispatch(place('1'), signIn);
  await dispatch(orderActions.addToAccountError());
  expect(handedOver()).toEqual(['1']);
  expect(homeOrders()).toMatchObject([{ order: { orderId: '1' } }]);
  // Takes the listener of the latest mount, even if a call from an earlier test is still recorded.
  const [changeTo] = jest.mocked(appState.subscribe).mock.lastCall!;
  act(() => changeTo('active'));
  expect(handedOver()).toEqual(['1', '1']);
});
