import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';

import type { SavePaymentProps } from '../../payFlow';

/** Whether the provider keeps the payment method; each choice needs a client token of its own. */
export function useSavePayment(): SavePaymentProps {
  const { dispatch, getState } = useAppStore();
  const isSavePayment = useAppSelector((state) => state.checkout.isSavePayment);
  return {
    isSavePayment,
    onSavePaymentMethod: () => {
      const orderId = getState().order.getOrderResponse?.orderId;
      if (orderId) {
        dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: !isSavePayment }));
      }
      dispatch(CheckoutAction.toggleSavePayment());
    },
  };
}
