/*
 * Builds the handler that leaves the status of an order. It clears the stored status, refreshes
 * what a signed-in member sees, and resets the navigation last. The store is read when the handler
 * runs, not at render, so a cart filled in the meantime counts.
 */
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType, OrderProgressEnum } from '@zor/common/domain/order/constants';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';

import { resetNavigationToDashboard } from '../../../navigation/navigate';
import { isAnotherOrderOpen } from './useCheckoutEnd';

/**
 * The type admits undefined so that a status that is still null can be looked up; it then counts
 * as not handed over.
 */
const handedOver: (OrderProgressEnum | undefined)[] = [
  OrderProgressEnum.READY,
  OrderProgressEnum.COMPLETED,
];

/** Back to the home screen, with what the order has changed there. */
export function useCloseStatus(placed: CheckoutResponse, status: OrderStatusResponse | null) {
  const { dispatch, getState } = useAppStore();
  return () => {
    const isHandedOver = handedOver.includes(status?.orderProgressStatus.orderProgressCode);
    const isDelivery = placed.orderCollectionType === CollectionType.DELIVERY;
    dispatch(orderActions.clearOrderStatus());
    if (!isAnotherOrderOpen(getState(), placed.order.orderId)) {
      dispatch(orderActions.clearOrderResponse());
    }
    if (getState().login.isAuthSuccess) {
      // Only a delivery that is READY or COMPLETED skips this request; an order of another
      // collection type is fetched again in any state.
      if (!isDelivery || !isHandedOver) dispatch(orderActions.getAuthenticatedOrders());
      dispatch(loyaltyActions.getUserRewards());
      if (!isHandedOver) dispatch(loyaltyActions.getUserLoyalty());
    }
    resetNavigationToDashboard();
  };
}
