import { call, delay, put, select } from 'typed-redux-saga';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { CheckoutResponse } from '../../domain/types/order';
import { cartActions } from '../cart/slice';
import { buildErrorRecord, buildErrorResponse } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { guestActions } from '../guest/slice';
import { getStatusCode, HttpStatus } from '../http/httpStatus';
import { isAborted } from '../http/latestRequest';
import { loyaltyActions } from '../loyalty/slice';
import { getOrderById } from '../order/api';
import { orderActions } from '../order/slice';
import { watchLatest } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { CheckoutAction } from './slice';

const ASK_AGAIN_MS = 2000;

export function* handleGetClientToken({
  payload,
}: ReturnType<typeof CheckoutAction.getClientToken>) {
  try {
    const token = yield* call(api.getClientToken, payload);
    yield* put(CheckoutAction.getClientTokenSuccess(token));
  } catch (failure) {
    yield* put(CheckoutAction.getClientTokenFailure(buildErrorResponse(failure)));
  }
}

/**
 * The placed order, null when the server has none, undefined while it does not tell. A checkout can
 * take effect a moment after its answer was lost.
 */
function* findPlacedOrder(orderId: string) {
  let found: CheckoutResponse | null | undefined;
  for (const pause of [0, ASK_AGAIN_MS]) {
    yield* delay(pause);
    try {
      const answer = yield* call(getOrderById, orderId);
      found = answer.order?.orderNumber ? answer : null;
    } catch (failure) {
      found = buildErrorRecord(failure).statusCode === HttpStatus.NotFound ? null : undefined;
    }
    if (found) yield* call(api.removeOrderIsInProgressValueFromLocalStorage);
    if (found) break;
  }
  return found;
}

function* reportFailure(error: ApiErrorResponse) {
  yield* put(CheckoutAction.error(error));
  yield* put(errorActions.setErrorAPIResponse(error));
}

/** Gives the placed order. What follows it must not look like a failed payment. */
function* pay(orderId: string, request: () => Promise<CheckoutResponse>) {
  try {
    return yield* call(request);
  } catch (failure) {
    if (isAborted(failure)) return undefined;
    const error = buildErrorRecord(failure);
    const status = getStatusCode(error.statusCode);
    const isUnderWay = status === HttpStatus.CheckoutInProgress;
    const isRefused = status >= HttpStatus.BadRequest && status < HttpStatus.InternalServerError;
    if (isRefused && !isUnderWay) {
      yield* reportFailure(error);
      return undefined;
    }
    // The money may have been taken all the same.
    const placed = yield* findPlacedOrder(orderId);
    if (placed) return placed;
    const isTimeout = isUnderWay || placed === undefined;
    yield* reportFailure({ ...error, isTimeout });
    return undefined;
  }
}

function* closeGuestOrder(placed: CheckoutResponse) {
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  yield* put(guestActions.storeGuestOrder(placed));
  yield* put(orderActions.updateCurrentOrderId(placed.order.orderId));
  yield* put(cartActions.clearCart());
  yield* put(orderActions.clearOrderSetup());
}

function* closeMemberOrder(placed: CheckoutResponse) {
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  yield* put(cartActions.clearCart());
  yield* put(loyaltyActions.clearActiveReward());
  yield* put(orderActions.clearOrderSetup());
}

export function* handleInitPayment({ payload }: ReturnType<typeof CheckoutAction.initPayment>) {
  const placed = yield* pay(payload.id, () => api.initPayment(payload));
  if (placed) yield* closeGuestOrder(placed);
}

export function* handleInitPaymentAuthorized({
  payload,
}: ReturnType<typeof CheckoutAction.initPaymentAuthorized>) {
  const placed = yield* pay(payload.id, () => api.initPaymentAuthorized(payload));
  if (placed) yield* closeMemberOrder(placed);
}

export function* handleSettlePayment({
  payload: orderId,
}: ReturnType<typeof CheckoutAction.settlePayment>) {
  const placed = yield* findPlacedOrder(orderId);
  if (placed) {
    const { isAuthSuccess } = yield* select(stateSelector(StateEnum.login));
    yield* isAuthSuccess ? closeMemberOrder(placed) : closeGuestOrder(placed);
  } else if (placed === undefined) {
    yield* put(CheckoutAction.error({ isTimeout: true }));
  } else {
    yield* put(CheckoutAction.resetPayment());
    yield* put(CheckoutAction.getClientToken({ orderId }));
    // What was changed meanwhile may have been refused.
    yield* put(orderActions.setShouldUpdateOrder(true));
  }
}

export const watchGetClientToken = watchLatest(CheckoutAction.getClientToken, handleGetClientToken);
export const watchInitPayment = watchLatest(CheckoutAction.initPayment, handleInitPayment);
export const watchInitPaymentAuthorized = watchLatest(
  CheckoutAction.initPaymentAuthorized,
  handleInitPaymentAuthorized,
);

export const watchSettlePayment = watchLatest(CheckoutAction.settlePayment, handleSettlePayment);

export const checkoutWatchers = [
  watchGetClientToken,
  watchInitPayment,
  watchInitPaymentAuthorized,
  watchSettlePayment,
];
