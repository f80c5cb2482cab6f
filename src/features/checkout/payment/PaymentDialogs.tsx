import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useHandleOrderError } from '@zor/common/data/order/useHandleOrderError';
import { useAppSelector } from '@zor/common/data/store/hooks';

import { CheckoutErrorModal } from './errors/CheckoutErrorModal';
import { PaymentSheet } from './sheet/PaymentSheet';

/** On the screen in sight only: the cart stays open under the guest's details. */
export function PaymentDialogs() {
  const handleOrderError = useHandleOrderError();
  const isPaying = useAppSelector((state) => state.checkout.loading);
  // Browsers have a way back that no overlay covers.
  usePreventRemove(isPaying, () => undefined);
  return (
    useIsFocused() && (
      <>
        <CheckoutErrorModal onModalActionButtonPress={handleOrderError} />
        <PaymentSheet />
      </>
    )
  );
}
