import { CollectionType, getMenuChannelId } from '../../domain/order/constants';
import { moveOrderTime } from '../../domain/order/moveOrderTime';
import { hasOtherMenu, possibleOrderType } from '../../domain/order/setupFault';
import type { OrderSetupRecord } from '../../domain/types/order';
import type { StoreRecord } from '../../domain/types/restaurant';
import { MenuActions } from '../menu/slice';
import { asapTimeOf, backEndTime, orderTimeSlotsSelector } from '../restaurant/selectors';
import { storeActions } from '../restaurant/slice';
import type { RootState } from '../store/rootReducer';
import type { AppStore } from '../store/store';
import { basketValueSelector, loadedMenu, losesDishes } from './selectors';
import { orderActions } from './slice';

/** Then its prices and dishes may be others. */
const MENU_VALID_MS = 60 * 60 * 1000;

/**
 * For an order that is to come from another menu; the cart stays. Nothing is sent before the new menu
 * is there, so no order is made from the one of before.
 */
const leaveMenu = ({ dispatch, getState }: AppStore) => {
  dispatch(MenuActions.resetMenuStructure());
  const { getOrderResponse, getOrderLoading } = getState().order;
  if (getOrderResponse || getOrderLoading) dispatch(orderActions.forgetOpenOrder());
};

/**
 * Choosing a restaurant keeps the order type where it is served. An address stays with the restaurant
 * that delivers there.
 */
const picked = ({ order, store }: RootState, { id }: StoreRecord): OrderSetupRecord => ({
  orderCollectionType: order.orderCollectionType,
  orderASAP: true,
  ...(store.selectedStore?.id === id && {
    delivery: order.delivery ?? undefined,
    deliveryAddress: order.deliveryAddress,
  }),
});

/** The set-up as that restaurant can serve it. */
function possibleSetup(state: RootState, restaurant: StoreRecord, wanted: OrderSetupRecord) {
  const { orderASAP, orderTime } = wanted;
  const now = backEndTime(state.store.storeOrderTimeSlots);
  const orderCollectionType = possibleOrderType({ ...wanted, restaurant, now });
  return orderCollectionType === wanted.orderCollectionType
    ? wanted
    : { orderCollectionType, orderASAP, orderTime };
}

/** A time that can't be kept any more becomes the earliest possible one, unless that must be told. */
function possibleTime(state: RootState, setup: OrderSetupRecord) {
  const { orderCollectionType, orderTime = null } = setup;
  if (orderCollectionType === CollectionType.DELIVERY && !orderTime) return null;
  const { selectedStore: restaurant } = state.store;
  const slots = orderTimeSlotsSelector(state);
  const moved = moveOrderTime({ ...setup, restaurant }, asapTimeOf(slots), backEndTime(slots));
  return moved && !moved.isTold ? moved.orderTime : orderTime;
}

/**
 * Changes restaurant, menu, order type, time, table and address together. Without a set-up the restaurant
 * was only picked, and how and when is still to be confirmed. So is a table that has no number yet.
 */
export function setUpOrder(store: AppStore, restaurant: StoreRecord, setup?: OrderSetupRecord) {
  const { dispatch, getState } = store;
  const before = getState();
  const { order, cart } = before;
  const { id: storeId } = restaurant;
  const possible = possibleSetup(before, restaurant, setup ?? picked(before, restaurant));
  const { orderCollectionType } = possible;
  const channelId = getMenuChannelId(orderCollectionType);
  const isOtherType = orderCollectionType !== order.orderCollectionType;
  const isOtherOrder = isOtherType || before.store.selectedStore?.id !== storeId;

  if (isOtherType && cart.items.length > 0) dispatch(orderActions.setShowOrderUpdatedModal(true));
  const held = { orderCollectionType, restaurant, menu: loadedMenu(before) };
  if (isOtherOrder || hasOtherMenu(held)) leaveMenu(store);
  dispatch(storeActions.setStore(restaurant));
  // The set-up knows no tip: the one in the open order outlives a change of the address.
  const delivery = possible.delivery && { ...possible.delivery, tip: order.delivery?.tip };
  const orderTime = possibleTime(getState(), possible);
  dispatch(orderActions.setupOrder({ ...possible, delivery, orderTime }));
  const isConfirmed = !!setup && setup.tableNumber !== '';
  dispatch(orderActions.confirmOrderSetup(isConfirmed));

  if (order.orderTime && !isOtherOrder && losesDishes(before, orderTime)) {
    // The check of the order time tells it, as when the time moves by itself.
    dispatch(orderActions.updateOrderInitialTime(order.orderTime));
  }

  const basketValue = basketValueSelector(before);
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue }));
  const { posMenuId, loading, loadedAt } = getState().menu;
  const isOld = !!loadedAt && Date.now() - loadedAt > MENU_VALID_MS;
  if ((!posMenuId || isOld) && !loading)
    dispatch(MenuActions.getMenuStructure({ channelId, storeId }));
  if (isConfirmed) dispatch(orderActions.setShouldUpdateOrder(true));
}
