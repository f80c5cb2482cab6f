import type { Action } from '@reduxjs/toolkit';
import { all, call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { CheckoutResponse } from '../../domain/types/order';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { getStatusCode, HttpStatus, isRefusal } from '../http/httpStatus';
import { getOrderById } from '../order/api';
import { orderActions } from '../order/slice';
import type { RootState } from '../store/rootReducer';
import { closePaidOrder } from './closePaidOrder';
import {
  awaitedPayments,
  forgetPayment,
  notePayment,
  type PaymentUnderWay,
  paymentsUnderWay,
} from './paymentsUnderWay';
import { CheckoutAction, type PaymentDoubt } from './slice';

/** How long the customer watches the payment before hearing that it takes longer. */
const PATIENCE_MS = 5000;
/** A checkout can take effect a while after its answer was lost: only then a denial counts. */
const OUTCOME_WITHIN_MS = 2 * 60 * 1000;
const SILENT_AFTER_MS = 3 * 60 * 1000;

/** Ever longer pauses: a fifth of the time that has passed, from a second to a minute. */
const pauseSince = (startedAt: number) =>
  Math.min(Math.max((Date.now() - startedAt) / 5, 1000), 60 * 1000);

interface OrderAnswer {
  placed?: CheckoutResponse;
  denial?: number;
}

/** Who is signed in: a member's card stays the same, whatever else changes. */
export const memberCardOf = ({ login }: Pick<RootState, 'login'>) =>
  login.isAuthSuccess && login.currentUser?.cardNumber
    ? String(login.currentUser.cardNumber)
    : undefined;

/** Only about these does the back end speak to whoever is here. */
const isOwn = (state: RootState, { memberCard }: PaymentUnderWay) =>
  !memberCard || memberCard === memberCardOf(state);

/** Payments of this customer that may still go through, but for the order with that id. */
export const otherPaymentsUnderWay = async (state: RootState, orderId?: string) =>
  (await awaitedPayments()).filter(
    (payment) => payment.orderId !== orderId && isOwn(state, payment),
  );

/** The placed order, or the status with which the back end denies it; nothing while it is silent. */
export function* askForOrder(orderId: string): SagaGenerator<OrderAnswer> {
  try {
    const answer = yield* call(getOrderById, orderId);
    return answer.order?.orderNumber ? { placed: answer } : { denial: HttpStatus.NotFound };
  } catch (failure) {
    const status = getStatusCode(buildErrorRecord(failure).statusCode);
    return isRefusal(status) && status !== HttpStatus.Unauthorized ? { denial: status } : {};
  }
}

/** Asks until the outcome is known; without one at the end, another tab has settled the payment. */
function* findOutcome({ orderId, startedAt }: PaymentUnderWay): SagaGenerator<OrderAnswer> {
  for (;;) {
    const noted = yield* call(paymentsUnderWay);
    const answer = yield* askForOrder(orderId);
    if (answer.placed) return answer;
    if (!noted.some((payment) => payment.orderId === orderId)) return {};
    if (answer.denial && Date.now() - startedAt > OUTCOME_WITHIN_MS) return answer;
    yield* delay(pauseSince(startedAt));
  }
}

function* settle(payment: PaymentUnderWay) {
  const { orderId, amount, memberCard, startedAt, hasFailed } = payment;
  const tell = (stage: PaymentDoubt['stage']) =>
    put(CheckoutAction.paymentInDoubt({ orderId, amount, stage }));
  const within = function* (time: number) {
    const { outcome } = yield* race({ outcome: call(findOutcome, payment), late: delay(time) });
    return outcome;
  };
  let outcome = hasFailed ? yield* findOutcome(payment) : yield* within(PATIENCE_MS);
  if (!outcome) {
    yield* tell('confirming');
    outcome = yield* within(Math.max(startedAt + SILENT_AFTER_MS - Date.now(), PATIENCE_MS));
  }
  if (!outcome) {
    yield* tell('unconfirmed');
    outcome = yield* findOutcome(payment);
  }

  if (outcome.placed) {
    yield* closePaidOrder(outcome.placed, !memberCard);
  } else if (outcome.denial) {
    yield* call(forgetPayment, orderId);
    if (hasFailed) return;
    yield* tell(outcome.denial === HttpStatus.NotFound ? 'notPlaced' : 'unconfirmed');
    yield* reopenOrder(orderId);
  } else {
    yield* put(CheckoutAction.settledElsewhere(orderId));
  }
}

/** The customer may pay it again. What was changed meanwhile may have been refused. */
function* reopenOrder(orderId: string) {
  const open = yield* select((state: RootState) => state.order.getOrderResponse);
  if (open?.orderId !== orderId) return;
  yield* put(CheckoutAction.getClientToken({ orderId }));
  yield* put(orderActions.setShouldUpdateOrder(true));
}

/** Whoever pays the same order again learns its outcome from that. */
const isRetryOf =
  ({ orderId }: PaymentUnderWay) =>
  (action: Action) =>
    (CheckoutAction.initPayment.match(action) ||
      CheckoutAction.initPaymentAuthorized.match(action)) &&
    action.payload.id === orderId;

/** Finds out what became of all payments under way, those of an earlier run included. */
export function* handleSettlePayments({
  payload: orderId,
}: ReturnType<typeof CheckoutAction.settlePayments>) {
  const state = yield* select((current: RootState) => current);
  const awaited = yield* call(awaitedPayments);
  if (orderId && !awaited.some((payment) => payment.orderId === orderId)) {
    // The back end itself has told that this one is under way.
    yield* call(notePayment, {
      orderId,
      amount: state.order.getOrderResponse?.basket.total ?? 0,
      memberCard: memberCardOf(state),
      startedAt: Date.now(),
    });
  }
  // A checkout that still runs tells its outcome itself.
  const isBeingSent = ({ orderId: id }: PaymentUnderWay) => id === state.checkout.paidOrderId;
  const own = (yield* call(paymentsUnderWay)).filter(
    (payment) => isOwn(state, payment) && !isBeingSent(payment),
  );
  yield* all(own.map((payment) => race([call(settle, payment), take(isRetryOf(payment))])));
}
