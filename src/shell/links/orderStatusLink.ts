import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import { isOlderThanActiveOrderThreshold, isPaidBack } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

import { restoreOrders } from '../../features/orders/cache/orderCache';
import { clearAndNavigateToOrderStatusScreen } from '../../features/orders/openOrderStatus';
import { navigate } from '../../navigation/navigate';
import { once } from './waitingLinks';

/** The details would show a failed order as a paid one. */
function showOrder({ dispatch }: AppStore, placed: CheckoutResponse) {
  if (isOlderThanActiveOrderThreshold(placed) && !isPaidBack(placed.order))
    navigate('OrderDetails');
  else clearAndNavigateToOrderStatusScreen(dispatch);
}

/** Only the device knows a guest's orders. */
async function showGuestOrder(store: AppStore, orderId: string) {
  const { dispatch, getState } = store;
  const find = () => getState().guest.orders.find((placed) => placed.order.orderId === orderId);
  if (!find()) await restoreOrders(store);
  const order = find();
  if (!order) return;
  dispatch(CheckoutAction.setPaymentResponse(order));
  dispatch(orderActions.getOrderStatus({ orderId }));
  showOrder(store, order);
}

export function openOrderStatus(store: AppStore, { orderId }: DeepLinkParams) {
  const { dispatch, getState } = store;
  if (!orderId) return;
  if (!getState().login.isAuthSuccess) {
    void showGuestOrder(store, orderId);
    return;
  }
  dispatch(orderActions.getOrderById(orderId));
  const isAnswered = () =>
    getState().order.getOrderByIdSuccess || getState().order.getOrderByIdError;
  once(store, isAnswered, () => {
    const { getOrderByIdSuccess, getOrderByIdResponse: placed } = getState().order;
    if (getOrderByIdSuccess && placed?.order.orderId === orderId) showOrder(store, placed);
  });
}
