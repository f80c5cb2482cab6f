import { call, put, select } from 'typed-redux-saga';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { PaymentPayload } from '../../domain/types/payment';
import { buildErrorRecord, buildErrorResponse } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { getStatusCode, HttpStatus, isRefusal } from '../http/httpStatus';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';
import { watchLatest, whileSignedIn } from '../store/safeWatcher';
import * as api from './api';
import { closePaidOrder } from './closePaidOrder';
import { forgetPayment, notePayment, paymentsUnderWay } from './paymentsUnderWay';
import { askForOrder, handleSettlePayments, memberCardOf } from './settlePayments';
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

/**
 * The placed order, or why there is none; neither when nobody knows. One that is still open may be
 * placed all the same.
 */
function* sendPayment(payload: PaymentPayload, request: typeof api.initPayment) {
  try {
    return { placed: yield* call(request, payload) };
  } catch (failure) {
    const refusal = buildErrorRecord(failure);
    const status = getStatusCode(refusal.statusCode);
    // A fault of the back end itself can come after the money was taken.
    if (status === HttpStatus.InternalServerError) {
      const { placed, denial } = yield* askForOrder(payload.id);
      return denial === HttpStatus.NotFound ? { refusal, isOpen: true } : { placed };
    }
    return isRefusal(status) && status !== HttpStatus.CheckoutInProgress ? { refusal } : {};
  }
}

function* tellRefusal(refusal: ApiErrorResponse, isMember: boolean) {
  yield* put(CheckoutAction.error(refusal));
  yield* put(errorActions.setErrorAPIResponse(refusal));
  // One that was too old to be paid is made anew from the cart.
  if (refusal.statusCode === HttpStatus.NotFound) {
    yield* put(orderActions.setShouldUpdateOrder(true));
    yield* put(orderActions.clearOrderResponse());
  }
  if (isMember) {
    // What the member pays with may have been spent elsewhere.
    yield* put(loyaltyActions.getUserLoyalty());
    yield* put(loyaltyActions.getUserRewards());
  }
}

/** Keeps the payment in mind from before it is sent until its outcome is known. */
function* pay(payload: PaymentPayload, request: typeof api.initPayment, memberCard?: string) {
  const { id: orderId, payment } = payload;
  const earlier = (yield* call(paymentsUnderWay)).find((noted) => noted.orderId === orderId);
  const amount = Number(payment.braintree?.amount ?? 0);
  const latest = { orderId, amount, memberCard, startedAt: Date.now() };
  yield* call(notePayment, latest);

  const { placed, refusal, isOpen } = yield* sendPayment(payload, request);
  const presentCard = yield* select(memberCardOf);
  // The note stays for the member, if somebody else has signed in meanwhile.
  if (memberCard && presentCard && presentCard !== memberCard) return;
  if (placed) {
    yield* closePaidOrder(placed, !memberCard);
  } else if (!refusal) {
    yield* put(CheckoutAction.settlePayments(orderId));
  } else {
    // A refusal says nothing about an attempt before it.
    const open = isOpen ? { ...latest, hasFailed: true } : earlier;
    yield* open ? call(notePayment, open) : call(forgetPayment, orderId);
    // An order whose session has ended is gone: nothing of it is told to whoever comes next.
    if (!memberCard || presentCard) yield* tellRefusal(refusal, !!memberCard);
    if (open) yield* put(CheckoutAction.settlePayments());
  }
}

export function* handleInitPayment({ payload }: ReturnType<typeof CheckoutAction.initPayment>) {
  yield* pay(payload, api.initPayment);
}

export function* handleInitPaymentAuthorized({
  payload,
}: ReturnType<typeof CheckoutAction.initPaymentAuthorized>) {
  yield* pay(payload, api.initPaymentAuthorized, yield* select(memberCardOf));
}

export const watchGetClientToken = watchLatest(
  CheckoutAction.getClientToken,
  whileSignedIn(handleGetClientToken),
);
export const watchInitPayment = watchLatest(CheckoutAction.initPayment, handleInitPayment);
// Not only while signed in: whoever has lost the session on the way must still hear of the order.
export const watchInitPaymentAuthorized = watchLatest(
  CheckoutAction.initPaymentAuthorized,
  handleInitPaymentAuthorized,
);

export const watchSettlePayments = watchLatest(CheckoutAction.settlePayments, handleSettlePayments);

export const checkoutWatchers = [
  watchGetClientToken,
  watchInitPayment,
  watchInitPaymentAuthorized,
  watchSettlePayments,
];
