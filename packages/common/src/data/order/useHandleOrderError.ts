import { useCallback } from 'react';

import { isCheckoutInProgressError } from '../../domain/order/openOrder';
import { braintreeActions } from '../braintree/slice';
import { CheckoutAction } from '../checkout/slice';
import { useAppStore } from '../store/hooks';
import type { AppStore } from '../store/store';
import { orderActions } from './slice';

/** Clears a failed checkout away, so that the customer can press pay again. */
export function handleOrderError({ dispatch, getState }: AppStore) {
  const { order } = getState();
  const orderId = order.getOrderResponse?.orderId;
  const isUnderWay = isCheckoutInProgressError(order.getOrderError ?? undefined);

  dispatch(orderActions.clearOrderError());
  dispatch(CheckoutAction.resetPayment());
  dispatch(braintreeActions.setTimeoutError(false));

  // It may lack changes, and a price or the stock may be another one by now.
  dispatch(orderActions.setShouldUpdateOrder(true));
  // It may have been paid: no second payment, and no update, before the server has told.
  if (orderId && isUnderWay) dispatch(CheckoutAction.settlePayments(orderId));
  else if (orderId) dispatch(CheckoutAction.getClientToken({ orderId }));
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
