import { createSelector } from '@reduxjs/toolkit';
import type { CheckoutResponse } from '../../domain/types/order';
import type { RootState } from '../store/rootReducer';
import type { PlacedOrderLists } from './placedOrderLists';

const join = (own: CheckoutResponse[], guests: CheckoutResponse[]) => {
  const ids = new Set(own.map(({ order }) => order.orderId));
  const others = guests.filter(({ order }) => !ids.has(order.orderId));
  return others.length ? [...others, ...own] : own;
};

/** The placed orders of whoever is here: a member's with what their account has yet to take over. */
export const customerOrders = createSelector(
  [
    ({ login }: RootState) => login.isAuthSuccess,
    ({ order }: RootState) => order.currentOrders,
    ({ order }: RootState) => order.recentOrders,
    ({ guest }: RootState) => guest.currentOrders,
    ({ guest }: RootState) => guest.recentOrders,
  ],
  (isMember, current, recent, guestCurrent, guestRecent): PlacedOrderLists =>
    isMember
      ? { currentOrders: join(current, guestCurrent), recentOrders: join(recent, guestRecent) }
      : { currentOrders: guestCurrent, recentOrders: guestRecent },
);
