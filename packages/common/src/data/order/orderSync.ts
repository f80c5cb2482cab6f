import { useEffect, useState } from 'react';

import { DEFAULT_TIMEZONE, ErrorModalState } from '../../domain/order/constants';
import { getStatusCode, HttpStatus } from '../http/httpStatus';
import { backEndTime, storeAsapTimeSelector } from '../restaurant/selectors';
import type { RootState } from '../store/rootReducer';
import type { AppStore } from '../store/store';
import { whenState } from '../store/whenState';
import { createOrUpdateOrder } from './createOrUpdateOrder';
import { canSendOrder, isOrderBeingPaid, isOrderInStep } from './selectors';
import { orderActions } from './slice';

/** Sends the order with the state as it is now. */
function sendOrder(store: AppStore) {
  const state = store.getState();
  const { order, cart, loyalty } = state;
  const { selectedStore } = state.store;
  const now = backEndTime(state.store.storeOrderTimeSlots);
  createOrUpdateOrder(
    store,
    state.menu.posMenuId,
    order.orderCollectionType,
    cart.items,
    order.orderTime,
    order.orderASAP,
    storeAsapTimeSelector(state),
    selectedStore,
    order.tableNumber,
    selectedStore?.timeZoneInfo?.storeTimeZone ?? DEFAULT_TIMEZONE,
    order.getOrderResponse?.orderId,
    loyalty.activeReward,
    loyalty.redeemDollars,
    order.delivery,
    now,
  );
}

const isAnswerAwaited = ({ order }: RootState) => order.getOrderLoading || order.updateOrderLoading;

/** Updates of one order must not overtake each other: the newest state waits for the last answer. */
const canSendNow = (state: RootState) =>
  state.order.shouldUpdateOrder && canSendOrder(state) && !isAnswerAwaited(state);

/**
 * Keeps the server's order in step with the cart. Screens only raise `shouldUpdateOrder`; all that
 * changes in one turn goes out in one request, with the state as it is then.
 */
export function createOrderSync(store: AppStore) {
  let pending: ReturnType<typeof setTimeout> | undefined;
  let lastError = store.getState().order.getOrderError;

  const isDue = () => canSendNow(store.getState()) && !isOrderBeingPaid(store.getState());

  const updateOrder = () => {
    clearTimeout(pending);
    pending = setTimeout(() => {
      pending = undefined;
      if (isDue()) sendOrder(store);
    });
  };

  /** Only a new error: the next request must not announce the failure of the last one again. */
  const announceError = () => {
    const { getOrderError: error, displayGenericOrderError } = store.getState().order;
    if (error === lastError) return;
    lastError = error;
    const status = getStatusCode(error?.statusCode);
    // A checkout under way has a dialog of its own.
    const isLoud = status >= HttpStatus.BadRequest && status !== HttpStatus.CheckoutInProgress;
    if (isLoud && displayGenericOrderError === ErrorModalState.NONE) {
      store.dispatch(orderActions.setDisplayErrorModal(ErrorModalState.ERROR));
    }
  };

  /** Gives what ends it. */
  const start = () => {
    const unsubscribe = store.subscribe(() => {
      if (!pending && isDue()) updateOrder();
      announceError();
    });
    if (isDue()) updateOrder();
    return () => {
      clearTimeout(pending);
      pending = undefined;
      unsubscribe();
    };
  };

  return { updateOrder, start };
}

/** Runs for the whole life of the app, whatever screen is open. */
export function useCreateUpdateOrder(store: AppStore) {
  const [{ updateOrder, start }] = useState(() => createOrderSync(store));
  useEffect(start, [start]);
  return { updateOrder };
}

/**
 * Asks the back end for the order's price and time of now; false when it has not told them. Also while
 * the order is being paid: nothing else sends it then.
 */
export async function bringOrderUpToDate(store: AppStore) {
  store.dispatch(orderActions.setShouldUpdateOrder(true));
  for (;;) {
    await whenState(store, (state) => !isAnswerAwaited(state));
    if (!canSendNow(store.getState())) return isOrderInStep(store.getState());
    sendOrder(store);
  }
}
