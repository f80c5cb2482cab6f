import type { RootState } from '../store/rootReducer';
import { checkIfOrderNotFoundError } from '../../domain/order/placedOrders';

/** The cart's changes are about to be sent. An empty cart, or one without a menu, never is. */
const isSyncDue = ({ order, cart, menu }: RootState) =>
  order.shouldUpdateOrder && cart.items.length > 0 && (!!menu.posMenuId || menu.loading);

/** The order changes: its lines stay as they are for the moment. */
export const isOrderUpdating = ({ checkout, order }: RootState) =>
  checkout.getClientTokenLoading || order.updateOrderLoading;

/** Nothing can be paid and the screen not left. */
export const isCartBusy = (state: RootState) =>
  isOrderUpdating(state) || state.checkout.loading || isSyncDue(state);

/** What the customer is told. An order that the server has lost is made anew without a word. */
export const orderErrorSelector = ({ checkout, order, menu }: RootState) => {
  if (checkout.error) return checkout.error;
  if (order.getOrderError && !checkIfOrderNotFoundError(order.getOrderError)) {
    return order.getOrderError;
  }
  // Without a menu no order can be made.
  return order.getOrderResponse ? undefined : menu.error;
};

/** Whether the server order, with its total, is that of the cart on the screen. */
export const isOrderInStep = ({ order }: RootState) =>
  !!order.getOrderResponse && !order.getOrderError && !order.shouldUpdateOrder;
