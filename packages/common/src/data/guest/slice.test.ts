/*
 * Runs the guest reducer without a store: each test folds actions over a state and compares order
 * ids in the resulting lists. The state built at module level serves the first and the last test,
 * which works because the reducer returns a new state and leaves its input as it was.
 */
import { placedOrder } from '../../../../../test/placedOrder';
import type { CheckoutResponse, OrderStatusResponse } from '../../domain/types/order';
import { guestActions, guestReducer, initialState } from './slice';

/**
 * Minutes from now; a negative number puts the end in the past, so -10 makes an order that counts
 * as recent.
 */
const placed = (orderId: string, activeFor: number) =>
  placedOrder(orderId, {
    activeOrderUntil: new Date(Date.now() + activeFor * 60_000).toISOString(),
  });

const idsOf = (orders: CheckoutResponse[]) => orders.map(({ order }) => order.orderId);

const stored = [
  guestActions.storeGuestOrders([placed('active', 10), placed('past', -10)]),
  guestActions.storeGuestOrder(placed('newest', 10)),
].reduce(guestReducer, initialState);

it('keeps the newest order first and splits by activity', () => {
  expect(idsOf(stored.orders)).toEqual(['newest', 'active', 'past']);
  expect(idsOf(stored.currentOrders)).toEqual(['newest', 'active']);
  expect(idsOf(stored.recentOrders)).toEqual(['past']);
});

it('leaves out what is no placed order', () => {
  const untimed = placedOrder('1', { pickupTime: undefined });
  const empty = { ...placedOrder('2'), order: undefined } as unknown as CheckoutResponse;
  const state = [
    guestActions.storeGuestOrders([untimed, empty, placedOrder('3')]),
    guestActions.storeGuestOrder(untimed),
  ].reduce(guestReducer, initialState);
  expect(idsOf(state.orders)).toEqual(['3']);
  expect(idsOf(state.currentOrders)).toEqual(['3']);
});

it('removes an order from every list, and patches it in the whole one only', () => {
  const status = { orderId: 'active', orderFinalisationStatus: 'COMPLETED' } as OrderStatusResponse;
  const left = guestReducer(stored, guestActions.removeGuestOrder(['newest', 'past']));
  expect([left.orders, left.currentOrders, left.recentOrders].map(idsOf)).toEqual([
    ['active'],
    ['active'],
    [],
  ]);
  const state = guestReducer(left, guestActions.updateOrderStatus(status));
  expect(state.orders.map(({ order }) => order.orderFinalisationStatus)).toEqual(['COMPLETED']);
  // Identity and not mere equality: Immer hands back the same array for a branch that the reducer
  // did not touch.
  expect(state.currentOrders).toBe(left.currentOrders);
});
