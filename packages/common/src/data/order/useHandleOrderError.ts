import { useCallback } from 'react';

import {
  checkIfOrderNotFoundError,
  isCheckoutInProgressError,
} from '../../domain/order/placedOrders';
import { braintreeActions } from '../braintree/slice';
import { CheckoutAction } from '../checkout/slice';
import { useAppStore } from '../store/hooks';
import type { AppStore } from '../store/store';
import { dropServerOrder } from './dropServerOrder';
import { orderActions } from './slice';

/** Clears a failed checkout away, so that the customer can press pay again. */
export function handleOrderError({ dispatch, getState }: AppStore) {
  const { checkout, order } = getState();
  const orderId = order.getOrderResponse?.orderId;
  const isUnderWay = isCheckoutInProgressError(order.getOrderError ?? undefined);

  dispatch(orderActions.clearOrderError());
  dispatch(CheckoutAction.resetPayment());
  dispatch(braintreeActions.setTimeoutError(false));

  if (orderId && isUnderWay) {
    // It may have been paid: no second payment before the server has told.
    dispatch(CheckoutAction.settlePayments(orderId));
    return;
  }
  // One that is too old to be paid is made anew from the cart.
  if (checkIfOrderNotFoundError(checkout.error)) dropServerOrder(dispatch);
  else if (orderId) dispatch(CheckoutAction.getClientToken({ orderId }));
  // It may lack changes, and a price or the stock may be another one by now.
  dispatch(orderActions.setShouldUpdateOrder(true));
}

export interface OrderErrorOptions {
  /** The payment provider's form, where a screen holds one. */
  webBrainTreeInstance?: { clearSelectedPaymentMethod: () => void };
  reinitializeDropInInstance?: () => void;
}

export function useHandleOrderError({
  webBrainTreeInstance,
  reinitializeDropInInstance,
}: OrderErrorOptions = {}) {
  const store = useAppStore();
  return useCallback(() => {
    handleOrderError(store);
    webBrainTreeInstance?.clearSelectedPaymentMethod();
    reinitializeDropInInstance?.();
  }, [store, webBrainTreeInstance, reinitializeDropInInstance]);
}
