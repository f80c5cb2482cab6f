import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { forgetCurrentOrderId, noteFollowedOrder } from '@zor/common/data/order/currentOrderId';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { useEffect } from 'react';

/** The customer has begun another order while this one is on its way. */
export const isAnotherOrderOpen = ({ cart, order }: RootState, orderId: string) =>
  cart.items.length > 0 && order.getOrderResponse?.orderId !== orderId;

/** A placed order leaves nothing of its cart and its payment behind. */
function closeCheckout({ dispatch, getState }: AppStore, orderId: string) {
  const { login, order } = getState();
  const listed = [...order.currentOrders, ...order.recentOrders];
  void forgetCurrentOrderId(orderId);
  dispatch(orderActions.clearOrderStatus());
  if (login.isAuthSuccess && !listed.some((placed) => placed.order.orderId === orderId)) {
    // The home screen must show the order, and no reward that it has used, however the customer
    // gets there.
    dispatch(orderActions.getAuthenticatedOrders());
    dispatch(loyaltyActions.getUserLoyalty());
    dispatch(loyaltyActions.getUserRewards());
  }
  if (isAnotherOrderOpen(getState(), orderId)) return;
  dispatch(cartActions.clearCart());
  dispatch(CheckoutAction.resetPayment());
}

export function useCheckoutEnd(placed: CheckoutResponse, hasStatus: boolean) {
  const store = useAppStore();
  const { orderId } = placed.order;

  useEffect(() => {
    noteFollowedOrder(orderId);
    // Guests who sign in later take their order along by its id.
    if (!isAnotherOrderOpen(store.getState(), orderId)) {
      store.dispatch(orderActions.updateCurrentOrderId(orderId));
    }
  }, [store, orderId]);

  useEffect(() => {
    if (hasStatus) closeCheckout(store, orderId);
  }, [store, orderId, hasStatus]);
}
