import { call, put } from 'typed-redux-saga';
import type { CheckoutResponse } from '../../domain/types/order';
import { braintreeActions } from '../braintree/slice';
import { cartActions } from '../cart/slice';
import { buildErrorRecord, buildErrorResponse } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { guestActions } from '../guest/slice';
import { isAborted } from '../http/latestRequest';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';
import { watchLatest } from '../store/safeWatcher';
import * as api from './api';
import { CheckoutAction } from './slice';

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

/** Gives the placed order. What follows it must not look like a failed payment. */
function* pay(request: () => Promise<CheckoutResponse>) {
  try {
    return yield* call(request);
  } catch (failure) {
    if (!isAborted(failure)) {
      const error = buildErrorRecord(failure);
      yield* put(CheckoutAction.error(error));
      yield* put(errorActions.setErrorAPIResponse(error));
    }
    return undefined;
  }
}

function* closeOrder() {
  yield* put(cartActions.clearCart());
  yield* put(orderActions.clearOrderResponse());
  yield* put(orderActions.setOrderResponse(null));
  yield* put(braintreeActions.clearPaymentPayload());
}

export function* handleInitPayment({ payload }: ReturnType<typeof CheckoutAction.initPayment>) {
  const placed = yield* pay(() => api.initPayment(payload));
  if (!placed) return;
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  yield* put(guestActions.storeGuestOrder(placed));
  yield* put(orderActions.updateCurrentOrderId(placed.order.orderId));
  yield* closeOrder();
  yield* put(orderActions.clearOrderSetup());
}

export function* handleInitPaymentAuthorized({
  payload,
}: ReturnType<typeof CheckoutAction.initPaymentAuthorized>) {
  const placed = yield* pay(() => api.initPaymentAuthorized(payload));
  if (!placed) return;
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  yield* closeOrder();
  yield* put(loyaltyActions.clearActiveReward());
  yield* put(orderActions.clearOrderSetup());
}

export const watchGetClientToken = watchLatest(CheckoutAction.getClientToken, handleGetClientToken);
export const watchInitPayment = watchLatest(CheckoutAction.initPayment, handleInitPayment);
export const watchInitPaymentAuthorized = watchLatest(
  CheckoutAction.initPaymentAuthorized,
  handleInitPaymentAuthorized,
);

export const checkoutWatchers = [watchGetClientToken, watchInitPayment, watchInitPaymentAuthorized];
