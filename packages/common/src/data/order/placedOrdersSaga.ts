import { call, put, select } from 'typed-redux-saga';
import { untilNothingIsPaid } from '../checkout/closePaidOrder';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { reportFailure } from '../error/reportFailure';
import { errorActions } from '../error/slice';
import { guestActions } from '../guest/slice';
import { recordAnswer } from '../http/recordAnswer';
import { loyaltyActions } from '../loyalty/slice';
import { until, watchLatest, whileSignedIn } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { orderActions } from './slice';

export function* handleGetOrderStatus({ payload }: ReturnType<typeof orderActions.getOrderStatus>) {
  try {
    const status = yield* call(api.getOrderStatus, payload);
    yield* put(orderActions.getOrderStatusSuccess(status));
    yield* put(CheckoutAction.updatePaymentResponse(status));
    yield* put(guestActions.updateOrderStatus(status));
  } catch (failure) {
    yield* reportFailure(failure, orderActions.placedOrdersFailed);
  }
}

export function* handleGetAuthenticatedOrders({
  payload,
}: ReturnType<typeof orderActions.getAuthenticatedOrders>) {
  try {
    const offset = payload?.offset ?? 0;
    const currentOrRecentOrders = yield* call(api.getAuthenticatedOrders, { offset });
    const clearCurrentAndRecentOrders = offset === 0;
    yield* put(
      orderActions.setCurrentOrRecentOrders({ currentOrRecentOrders, clearCurrentAndRecentOrders }),
    );
    // The account may have taken over a guest's order though the answer was lost.
    const { currentOrders, recentOrders } = yield* select(stateSelector(StateEnum.order));
    const ids = [...currentOrders, ...recentOrders].map(({ order }) => order.orderId);
    yield* put(guestActions.removeGuestOrder(ids));
  } catch (failure) {
    yield* reportFailure(failure, orderActions.placedOrdersFailed);
  }
}

export function* handleAddToAccount({ payload }: ReturnType<typeof orderActions.addToAccount>) {
  try {
    const { assignedOrders, loyaltyAwardedOrders } = yield* call(api.addToAccount, payload);
    yield* put(loyaltyActions.getUserLoyalty());
    yield* put(guestActions.clearGuestOrderLoyaltyPoints());
    yield* put(guestActions.removeGuestOrder([...assignedOrders, ...loyaltyAwardedOrders]));
    yield* put(orderActions.setToAccount());
    yield* put(orderActions.getAuthenticatedOrders());
  } catch {
    yield* put(orderActions.addToAccountError());
  }
}

export function* handleGetOrderById({ payload }: ReturnType<typeof orderActions.getOrderById>) {
  try {
    const order = yield* call(api.getOrderById, payload);
    recordAnswer(order.order);
    yield* call(untilNothingIsPaid);
    yield* put(CheckoutAction.setPaymentResponse(order));
    yield* put(orderActions.getOrderByIdSuccess(order));
  } catch (failure) {
    yield* put(orderActions.getOrderByIdError());
    yield* put(errorActions.setErrorAPIResponse(buildErrorResponse(failure)));
  }
}

export function* handleRateOrder({ payload }: ReturnType<typeof orderActions.rateOrder>) {
  try {
    yield* call(api.rateOrder, payload);
  } catch (failure) {
    yield* put(errorActions.setErrorAPIResponse(buildErrorResponse(failure)));
  }
}

export const watchGetOrderStatus = watchLatest(
  orderActions.getOrderStatus,
  whileSignedIn(handleGetOrderStatus),
);
export const watchGetAuthenticatedOrders = watchLatest(
  orderActions.getAuthenticatedOrders,
  whileSignedIn(handleGetAuthenticatedOrders),
);
export const watchAddToAccount = watchLatest(
  orderActions.addToAccount,
  whileSignedIn(handleAddToAccount),
);
export const watchGetOrderById = watchLatest(
  orderActions.getOrderById,
  whileSignedIn(
    // Whoever has just paid follows the new order.
    until(CheckoutAction.initPaymentSuccess, handleGetOrderById, orderActions.getOrderByIdError),
    orderActions.getOrderByIdError,
  ),
);
export const watchRateOrder = watchLatest(orderActions.rateOrder, handleRateOrder);

export const placedOrderWatchers = [
  watchGetOrderStatus,
  watchGetAuthenticatedOrders,
  watchAddToAccount,
  watchGetOrderById,
  watchRateOrder,
];
