import type { Dispatch } from '@reduxjs/toolkit';
import type { CollectionType } from '../../domain/order/constants';
import { moveOrderTime } from '../../domain/order/moveOrderTime';
import { buildOrderPayload, isOrderTimeAsapExpired } from '../../domain/order/orderPayload';
import type { ZoneName } from '../../domain/time/zonedTime';
import type { CartItemModel } from '../../domain/types/cart';
import type { DeliveryDetails } from '../../domain/types/delivery';
import type { Reward } from '../../domain/types/loyalty';
import type { StoreRecord } from '../../domain/types/restaurant';
import { monitoring } from '../../platform/monitoring';
import { braintreeActions } from '../braintree/slice';
import { CheckoutAction } from '../checkout/slice';
import { UNKNOWN_ASAP_TIME } from '../restaurant/selectors';
import { orderActions } from './slice';

/** Brings the server order in step with the cart: updates the one with that id, else makes one. */
export const createOrUpdateOrder = (
  { dispatch }: { dispatch: Dispatch },
  posMenuId: number | undefined,
  collectionType: CollectionType,
  cartItems: CartItemModel[],
  orderTime: number | null | undefined,
  orderASAP: boolean,
  asapTime: Date,
  selectedStore: StoreRecord | null | undefined,
  tableNumber: string | null | undefined,
  zone: ZoneName,
  orderId?: string | null,
  activeReward?: Reward | null,
  redeemDollars?: number | null,
  delivery?: DeliveryDetails | null,
  /** By the back end's clock; the device's may be wrong. */
  now = Date.now(),
) => {
  if (cartItems.length === 0) return;

  let pickUpTime = orderTime ?? 0;
  if (isOrderTimeAsapExpired(orderTime, orderASAP, now)) {
    const isAsapTimeKnown = asapTime.getTime() !== UNKNOWN_ASAP_TIME.getTime();
    const setup = { orderCollectionType: collectionType, orderTime, orderASAP };
    const moved = moveOrderTime(
      { ...setup, restaurant: selectedStore },
      isAsapTimeKnown ? asapTime.getTime() : null,
      now,
    );
    // What was answered about the times may be as old as the order: then the back end finds one.
    pickUpTime = moved?.orderTime ?? 0;
    if (moved) dispatch(orderActions.updateOrderTime(pickUpTime));
  }
  if (!selectedStore?.id) return;

  const orderPayload = buildOrderPayload({
    storeId: selectedStore.id,
    collectionType,
    delivery,
    posMenuId,
    pickUpTime,
    zone,
    cartItems,
    activeReward,
    tableNumber,
    redeemDollars,
  });
  if (orderPayload.basketItems.length === 0) {
    // Sent as it is, it would empty the server's basket, and the answer would then empty the cart.
    monitoring.debug('Order not sent: the cart holds a malformed line', {
      storeId: selectedStore.id,
    });
    dispatch(orderActions.setShouldUpdateOrder(false));
    dispatch(orderActions.getOrderError({}));
    return;
  }
  if (orderId) {
    dispatch(orderActions.updateOrderById({ orderId, orderPayload }));
    return;
  }
  dispatch(braintreeActions.clearPaymentPayload());
  dispatch(CheckoutAction.clearClientToken());
  dispatch(orderActions.createOrder(orderPayload));
};
