import { act, renderHook } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { OrderStatusResponse } from '@zor/common/domain/types/order';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../test/placedOrder';
import { screenStore } from '../../../test/screenStore';
import { useCurrentOrders } from './useCurrentOrders';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = () => {
  const app = screenStore();
  const see = () =>
    renderHook(() => useCurrentOrders(true), {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={app.store}>{children}</Provider>
      ),
    });
  return { ...app, see };
};
const wait = () => act(() => jest.advanceTimersByTime(90_000));

it("asks once more for a member's orders that the kitchen did not have yet", () => {
  const { store, sent, see } = start();
  store.dispatch(authActions.setTokenStatus(true));
  see();
  wait();
  expect(sent(orderActions.getAuthenticatedOrders)).toEqual([]);
  act(
    () =>
      void store.dispatch(
        orderActions.setCurrentOrRecentOrders({
          currentOrRecentOrders: [placedOrder('1')],
          clearCurrentAndRecentOrders: true,
        }),
      ),
  );
  wait();
  expect(sent(orderActions.getAuthenticatedOrders)).toHaveLength(1);
});

it('shows a guest what has become of an order after it was left', () => {
  const { store, sent, see } = start();
  store.dispatch(guestActions.storeGuestOrder(placedOrder('1')));
  see();
  wait();
  expect(sent(orderActions.getOrderStatus)).toMatchObject([{ payload: { orderId: '1' } }]);
  const status = { orderId: '1', orderFinalisationStatus: 'FAILED' } as OrderStatusResponse;
  act(() => {
    store.dispatch(guestActions.updateOrderStatus(status));
    store.dispatch(orderActions.getOrderStatusSuccess(status));
  });
  expect(store.getState().guest.currentOrders[0].order.orderFinalisationStatus).toBe('FAILED');
});
