import { hasOrderTimeShifted } from '@zor/common/data/order/hasOrderTimeShifted';
import { isOrderInStep, largeOrderTimeSelector } from '@zor/common/data/order/selectors';
import { bringOrderUpToDate } from '@zor/common/data/order/orderSync';
import { orderActions } from '@zor/common/data/order/slice';
import { backEndTime } from '@zor/common/data/restaurant/selectors';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderResponse } from '@zor/common/domain/types/order';

import { orderAlerts } from '../../cart/orderAlerts';

/** The back end forgets an order that has not changed for an hour. */
const VALID_MS = 30 * 60 * 1000;

/** What the order has become by now is for the back end to say. */
const isOutdated = (state: RootState) => {
  const { orderTime, orderAnsweredAt = 0 } = state.order;
  const isOld = Date.now() - orderAnsweredAt > VALID_MS;
  const isPassed = !!orderTime && orderTime < backEndTime(state.store.storeOrderTimeSlots);
  return !isOrderInStep(state) || isOld || isPassed;
};

/**
 * The order with the back end's price and time of now. None when it is no longer what the customer has
 * agreed to: the page then tells what has changed.
 */
export async function confirmOrder(
  store: AppStore,
  agreed: OrderResponse,
): Promise<OrderResponse | undefined> {
  const { dispatch, getState } = store;
  if (isOutdated(getState()) && !(await bringOrderUpToDate(store))) return undefined;
  const { getOrderResponse: order, orderInitialTime, orderTime, ...setup } = getState().order;
  // The set-up's header tells a new time, the page what is wrong with the order. A table just waits.
  const isTold =
    !!largeOrderTimeSelector(getState()) ||
    (setup.orderCollectionType !== CollectionType.TABLE_SERVICE &&
      hasOrderTimeShifted(dispatch, orderInitialTime, orderTime));
  if (!order || isTold || orderAlerts(order).length > 0) return undefined;
  if (order.basket.total === agreed.basket.total) return order;
  dispatch(orderActions.setShowOrderUpdatedModal(true));
  return undefined;
}
