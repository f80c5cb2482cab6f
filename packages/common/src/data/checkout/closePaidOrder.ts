import { call, put, select } from 'typed-redux-saga';
import type { CheckoutResponse } from '../../domain/types/order';
import { cartActions } from '../cart/slice';
import { guestActions } from '../guest/slice';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import { forgetPayment } from './paymentsUnderWay';
import { CheckoutAction } from './slice';

/** The order is placed. What the customer has begun since, perhaps after a reload, stays. */
export function* closePaidOrder(placed: CheckoutResponse, isGuest: boolean) {
  const { orderId } = placed.order;
  yield* call(forgetPayment, orderId);
  const { getOrderResponse: open } = yield* select(stateSelector(StateEnum.order));
  yield* put(CheckoutAction.initPaymentSuccess(placed));
  if (isGuest) yield* put(guestActions.storeGuestOrder(placed));
  if (open?.orderId !== orderId) return;

  if (isGuest) yield* put(orderActions.updateCurrentOrderId(orderId));
  yield* put(cartActions.clearCart());
  if (!isGuest) yield* put(loyaltyActions.clearActiveReward());
  yield* put(orderActions.clearOrderSetup());
}
