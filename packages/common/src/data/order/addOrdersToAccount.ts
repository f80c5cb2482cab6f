import type { Dispatch } from '@reduxjs/toolkit';
import { isOlderThanActiveOrderThreshold } from '../../domain/order/placedOrders';
import type { CheckoutResponse } from '../../domain/types/order';
import { orderActions } from './slice';

/** Hands a guest's orders over to the new account. Only those still active earn loyalty. */
export const addOrdersToAccount = (
  { dispatch }: { dispatch: Dispatch },
  orders: CheckoutResponse[],
) => {
  const idsOf = (isPast: boolean) =>
    orders
      .filter((order) => isOlderThanActiveOrderThreshold(order) === isPast)
      .map(({ order }) => order.orderId);
  dispatch(
    orderActions.addToAccount({ ordersWithLoyalty: idsOf(false), ordersToAssign: idsOf(true) }),
  );
};
