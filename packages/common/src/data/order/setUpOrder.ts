import { CollectionType, getMenuChannelId } from '../../domain/order/constants';
import { isOrderTimeAsapExpired } from '../../domain/order/orderPayload';
import { hasOrderShiftedToNextPeriod } from '../../domain/order/orderTime';
import { hasOtherMenu, isDriveThroughPossible } from '../../domain/order/setupFault';
import type { OrderSetupRecord } from '../../domain/types/order';
import type { StoreRecord } from '../../domain/types/restaurant';
import { MenuActions } from '../menu/slice';
import { asapTimeToday, isAsapTimeKnown, storeAsapTimeSelector } from '../restaurant/selectors';
import { storeActions } from '../restaurant/slice';
import type { RootState } from '../store/rootReducer';
import type { AppStore } from '../store/store';
import { dropServerOrder } from './dropServerOrder';
import { loadedMenu } from './orderState';
import { basketValueSelector } from './selectors';
import { orderActions } from './slice';

/**
 * For an order that is to come from another menu; the cart stays. Nothing is sent before the new menu
 * is there, so no order is made from the one of before.
 */
const leaveMenu = ({ dispatch, getState }: AppStore) => {
  dispatch(MenuActions.resetMenuStructure());
  const { getOrderResponse, getOrderLoading } = getState().order;
  if (getOrderResponse || getOrderLoading) dropServerOrder(dispatch);
};

const { PICK_UP, DELIVERY, DRIVE_THRU } = CollectionType;

/** A new restaurant keeps the order type where it can; an address belongs to the one of before. */
const picked = ({ order }: RootState): OrderSetupRecord => ({
  orderCollectionType: order.orderCollectionType === DELIVERY ? PICK_UP : order.orderCollectionType,
  orderASAP: true,
});

/** Scheduled or not, a time that can't be kept any more becomes the earliest possible one. */
function possibleTime(state: RootState, { orderCollectionType, orderTime }: OrderSetupRecord) {
  if (orderCollectionType === DELIVERY && !orderTime) return null;
  if (!orderTime) return asapTimeToday(state);
  return isOrderTimeAsapExpired(orderTime, true) && isAsapTimeKnown(state)
    ? storeAsapTimeSelector(state).getTime()
    : orderTime;
}

/** Whether what is in the cart was chosen from a menu that is over by then. */
function losesDishes({ cart, menu, order }: RootState, orderTime?: number | null) {
  const { sections, store } = menu.menuStructure ?? {};
  const zone = store?.timeZoneInfo.storeTimeZone;
  if (!order.orderTime || !orderTime || cart.items.length === 0) return false;
  return hasOrderShiftedToNextPeriod(sections, order.orderTime, orderTime, zone);
}

/**
 * The one way in which restaurant, menu, order type, time, table and address change: together. Without
 * a set-up the restaurant was only picked, and how and when is still to be confirmed.
 */
export function setUpOrder(store: AppStore, restaurant: StoreRecord, setup?: OrderSetupRecord) {
  const { dispatch, getState } = store;
  const before = getState();
  const { order, cart } = before;
  const { id: storeId } = restaurant;
  const wanted = setup ?? picked(before);
  const isPossible =
    wanted.orderCollectionType !== DRIVE_THRU || isDriveThroughPossible(restaurant);
  const orderCollectionType = isPossible ? wanted.orderCollectionType : PICK_UP;
  const channelId = getMenuChannelId(orderCollectionType);
  const isOtherType = orderCollectionType !== order.orderCollectionType;
  const isOtherOrder = isOtherType || before.store.selectedStore?.id !== storeId;

  if (isOtherType && cart.items.length > 0) dispatch(orderActions.setShowOrderUpdatedModal(true));
  const held = { orderCollectionType, restaurant, menu: loadedMenu(before) };
  if (isOtherOrder || hasOtherMenu(held)) leaveMenu(store);
  dispatch(storeActions.setStore(restaurant));
  // The set-up knows no tip: the one in the open order outlives a change of the address.
  const delivery = wanted.delivery && { ...wanted.delivery, tip: order.delivery?.tip };
  const orderTime = possibleTime(getState(), { ...wanted, orderCollectionType });
  dispatch(orderActions.setupOrder({ ...wanted, orderCollectionType, delivery, orderTime }));
  dispatch(orderActions.confirmOrderSetup(!!setup));

  if (order.orderTime && !isOtherOrder && losesDishes(before, orderTime)) {
    // The check of the order time tells it, as when the time moves by itself.
    dispatch(orderActions.updateOrderInitialTime(order.orderTime));
  }

  const basketValue = basketValueSelector(before);
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue }));
  const { posMenuId, loading } = getState().menu;
  if (!posMenuId && !loading) dispatch(MenuActions.getMenuStructure({ channelId, storeId }));
  if (setup) dispatch(orderActions.setShouldUpdateOrder(true));
}
