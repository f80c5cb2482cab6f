/*
 * Holds the steps of ordering again that useReorder and the abandon dialog share: reporting,
 * filling the cart, and setting the lines aside. The callers choose between addToCart and
 * keepForOrderSetup by looking at the store state first.
 */
import { AddToOrderSource, Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { cartActions } from '@zor/common/data/cart/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { basketMapper } from '@zor/common/domain/order/basketMapper';
import type { CheckoutResponse } from '@zor/common/domain/types/order';

/**
 * A missing or NaN total is reported as "0.00", and 12.5 as "12.50". Without an analytics instance
 * nothing is sent.
 */
export const trackReorder = ({ order }: CheckoutResponse, total: number) => {
  // Taken once, so that both date fields describe the same moment.
  const now = new Date();
  AnalyticsInstance?.trackEvent(Events.Reorder, {
    order_id: order.orderId,
    order_no: order.orderNumber,
    total: (total || 0).toFixed(2),
    date_string: now.toLocaleString(),
    date: now.getTime(),
  });
};

export const trackAdding = () =>
  AnalyticsInstance?.trackEvent(Events.AddToOrder, { source: AddToOrderSource.RECENTORDER });

/** The answer to the changed order brings today's prices, and tells what is not sold any more. */
export function addToCart(
  { dispatch, getState }: AppStore,
  placed: CheckoutResponse,
  source?: string,
) {
  // Read at the time of the call, so the old basket lines are mapped against the menu loaded now.
  const { menuStructure } = getState().menu;
  const cartItems = basketMapper(placed.order.basket.basketItems, menuStructure);
  dispatch(cartActions.addItemToCart({ cartItems, source }));
}

/** Without a restaurant the lines wait until one is set up. */
export const keepForOrderSetup = ({ dispatch }: AppStore, placed: CheckoutResponse) =>
  dispatch(dashboardActions.setRecentOrderToAddToCart(placed.order.basket.basketItems));
