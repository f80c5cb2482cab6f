import { isOlderThanActiveOrderThreshold } from '../../domain/order/placedOrders';
import type { CheckoutResponse, OrderStatusResponse } from '../../domain/types/order';

export interface PlacedOrderLists {
  /** Still active. */
  currentOrders: CheckoutResponse[];
  recentOrders: CheckoutResponse[];
}

export const listFor = (lists: PlacedOrderLists, order: CheckoutResponse) =>
  isOlderThanActiveOrderThreshold(order) ? lists.recentOrders : lists.currentOrders;

/** Takes a new status over into the listed order, in place. */
export const patchOrderStatus = (orders: CheckoutResponse[], status: OrderStatusResponse) => {
  const order = orders.find(
    (entry) => String(entry.order.orderId) === String(status.orderId),
  )?.order;
  if (order && order.orderFinalisationStatus !== status.orderFinalisationStatus) {
    order.orderFinalisationStatus = status.orderFinalisationStatus;
    order.orderProgressStatus = status.orderProgressStatus;
  }
};
