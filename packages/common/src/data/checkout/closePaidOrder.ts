import { call, put, race, select, take } from 'typed-redux-saga';
import type { CheckoutResponse } from '../../domain/types/order';
import { cartActions } from '../cart/slice';
import { guestActions } from '../guest/slice';
import { loyaltyActions } from '../loyalty/slice';
import { isOrderBeingPaid } from '../order/selectors';
import { orderActions } from '../order/slice';
import type { RootState } from '../store/rootReducer';
import { forgetPayment } from './paymentsUnderWay';
import { CheckoutAction } from './slice';

/** Until the customer has read how the payment of the open order ended. */
export function* untilNothingIsPaid() {
  while (yield* select(isOrderBeingPaid)) yield* take('*');
}

/**
 * An earlier order turns out to be placed while the customer is at the next one: its status opens. If
 * the next one is being paid, the customer first reads how that ends. When it is placed as well, they
 * follow that one, and the earlier order only counts as settled.
 */
function* announce(placed: CheckoutResponse) {
  const { isLate } = yield* race({
    isFree: call(untilNothingIsPaid),
    isLate: take(CheckoutAction.initPaymentSuccess),
  });
  yield* put(
    isLate
      ? CheckoutAction.settledElsewhere(placed.order.orderId)
      : CheckoutAction.initPaymentSuccess(placed),
  );
}

/** The order is placed. What the customer has begun since, perhaps after a reload, stays. */
export function* closePaidOrder(placed: CheckoutResponse, isGuest: boolean) {
  const { orderId } = placed.order;
  if (isGuest) yield* put(guestActions.storeGuestOrder(placed));
  const { checkout, order } = yield* select((state: RootState) => state);
  const { paidOrderId, cartPaidAs } = checkout;
  if (![order.getOrderResponse?.orderId, paidOrderId, cartPaidAs].includes(orderId)) {
    yield* announce(placed);
    // Not before: whoever asks about all payments anew ends that wait.
    yield* call(forgetPayment, orderId);
    return;
  }

  yield* call(forgetPayment, orderId);
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  if (isGuest) yield* put(orderActions.updateCurrentOrderId(orderId));
  yield* put(cartActions.clearCart());
  if (!isGuest) yield* put(loyaltyActions.clearActiveReward());
  yield* put(orderActions.clearOrderSetup());
}
