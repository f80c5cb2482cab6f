import { createSelector } from '@reduxjs/toolkit';
import { formatOrderResponse } from '../../domain/cart/prices';
import { CollectionType } from '../../domain/order/constants';
import { checkIfOrderNotFoundError } from '../../domain/order/openOrder';
import { hasOrderShiftedToNextPeriod } from '../../domain/order/orderTime';
import { isServedAtTable, setupFaultOf } from '../../domain/order/setupFault';
import { formatTime, toZone } from '../../domain/time/zonedTime';
import { backEndTime, orderTimeSlotsSelector } from '../restaurant/selectors';
import type { RootState } from '../store/rootReducer';

type State = Pick<RootState, 'order' | 'store'>;

export const selectIsDelivery = ({ order }: Pick<State, 'order'>) =>
  order.orderCollectionType === CollectionType.DELIVERY;

/** The value for which order time slots are asked. */
export const basketValueSelector = createSelector(
  (state: Pick<State, 'order'>) => state.order.getOrderResponse,
  (order) => formatOrderResponse(order).basketValue,
);

/** The order time on the restaurant's clock, "YYYY-MM-DDTHH:mm"; empty without an order time. */
export const orderTimeSelector = createSelector(
  (state: State) => state.order.orderTime,
  (state: State) =>
    (orderTimeSlotsSelector(state).storeTimeZoneInfo ?? state.store.selectedStore?.timeZoneInfo)
      ?.storeTimeZone,
  (time, zone) => (time ? formatTime(toZone(time, zone ?? 'utc'), "yyyy-MM-dd'T'HH:mm") : ''),
);

export const loadedMenu = ({ menu }: Pick<RootState, 'menu'>) => ({
  storeId: menu.menuStructure?.store.storeId,
  channelId: menu.channelId,
});

/** What keeps the order from being sent and paid as it is set up. */
export const setupFaultSelector = ({ order, store, ...state }: RootState) =>
  setupFaultOf({
    ...order,
    isConfirmed: order.userConfirmedOrderSetup,
    now: backEndTime(store.storeOrderTimeSlots),
    restaurant: store.selectedStore,
    menu: loadedMenu(state),
  });

/** The cart's changes can be sent: there is something in it, and its set-up makes sense. */
export const canSendOrder = (state: RootState) =>
  state.cart.items.length > 0 &&
  !!state.menu.posMenuId &&
  !!state.store.selectedStore &&
  !setupFaultSelector(state);

/** The cart's changes are about to be sent, at the latest when the menu has loaded. */
const isSyncDue = (state: RootState) =>
  state.order.shouldUpdateOrder &&
  !isOrderBeingPaid(state) &&
  state.cart.items.length > 0 &&
  (state.menu.loading || canSendOrder(state));

/** The back end is about to tell the price of the cart as it is now. */
export const isPriceAwaited = (state: RootState) =>
  state.order.getOrderLoading || state.order.updateOrderLoading || isSyncDue(state);

/** The order changes: its lines stay as they are for the moment. */
export const isOrderUpdating = ({ checkout, order }: RootState) =>
  checkout.getClientTokenLoading || order.updateOrderLoading;

/** The outcome of the open order's payment is awaited: no way back, and no second payment. */
export const isPaymentAwaited = ({ checkout, order }: RootState) =>
  checkout.loading ||
  (!!checkout.askedOrderId && checkout.askedOrderId === order.getOrderResponse?.orderId);

/**
 * From the chosen card until the customer has read how the payment ended: what would change, set up
 * or show an order waits.
 */
export const isOrderBeingPaid = (state: RootState) => {
  const { refusedOrderId, doubt } = state.checkout;
  const isInDoubt = !!doubt && doubt.orderId === state.order.getOrderResponse?.orderId;
  return isPaymentAwaited(state) || !!refusedOrderId || isInDoubt;
};

/** Nothing can be paid and the screen not left. */
export const isCartBusy = (state: RootState) =>
  isOrderUpdating(state) || isPaymentAwaited(state) || isSyncDue(state);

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
  !!order.getOrderResponse && !order.shouldUpdateOrder && !order.isAnswerMissing;

/** Whether what is in the cart was chosen from a menu that is over by then. */
export const losesDishes = ({ cart, menu, order }: RootState, time?: number | null) => {
  const { sections, store } = menu.menuStructure ?? {};
  const zone = store?.timeZoneInfo.storeTimeZone;
  if (!order.orderTime || !time || cart.items.length === 0) return false;
  return hasOrderShiftedToNextPeriod(sections, order.orderTime, time, zone);
};

/**
 * When so large an order can be ready, if that is too late for its dishes or its table. It stays set up
 * for its own time: a smaller one can have it.
 */
export const largeOrderTimeSelector = (state: RootState) => {
  const { getOrderResponse: answer, readyTime, orderTime, orderCollectionType } = state.order;
  if (!answer || !readyTime || !orderTime || readyTime <= orderTime) return undefined;

  const now = backEndTime(state.store.storeOrderTimeSlots);
  const isTableLeft =
    orderCollectionType === CollectionType.TABLE_SERVICE &&
    isServedAtTable(orderTime, now) &&
    !isServedAtTable(readyTime, now);
  const areDishesLost =
    !!answer.basket.storeInvalidProducts?.length && losesDishes(state, readyTime);
  return isTableLeft || areDishesLost ? readyTime : undefined;
};
