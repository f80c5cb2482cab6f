import { useIsFocused } from '@react-navigation/native';
import { useHandleOrderError } from '@zor/common/data/order/useHandleOrderError';

import { CheckoutErrorModal } from './errors/CheckoutErrorModal';
import { PaymentSheet } from './sheet/PaymentSheet';

/** On the screen in sight only: the cart stays open under the guest's details. */
export function PaymentDialogs() {
  const handleOrderError = useHandleOrderError();
  return (
    useIsFocused() && (
      <>
        <CheckoutErrorModal onModalActionButtonPress={handleOrderError} />
        <PaymentSheet />
      </>
    )
  );
}
