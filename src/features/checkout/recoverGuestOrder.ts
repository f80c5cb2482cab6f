import { guestActions } from '@zor/common/data/guest/slice';
import { findCurrentOrderId } from '@zor/common/data/order/currentOrderId';
import { getOrderById } from '@zor/common/data/order/api';
import type { AppStore } from '@zor/common/data/store/store';

/**
 * The app may have been closed while a guest's payment ran. Nobody else lists the order then, and the
 * guest would pay for it again.
 */
export async function recoverGuestOrder({ dispatch, getState }: AppStore) {
  const orderId = await findCurrentOrderId();
  if (!orderId || getState().login.isAuthSuccess) return;
  // Without an answer there is nothing to recover, or the next start tries again.
  const placed = await getOrderById(orderId).catch(() => undefined);
  const isListed = getState().guest.orders.some(({ order }) => order.orderId === orderId);
  if (placed?.order?.orderNumber && !isListed) dispatch(guestActions.storeGuestOrder(placed));
}
