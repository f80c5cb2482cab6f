import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { isPaymentAwaited } from '@zor/common/data/order/selectors';
import { useHandleOrderError } from '@zor/common/data/order/useHandleOrderError';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { isLocalToken, paymentSheet } from '@zor/common/platform/payment';
import { useEffect, useSyncExternalStore } from 'react';

import { OrderUpdatedNotice } from '../../menu';
import { CheckoutErrorModal } from './errors/CheckoutErrorModal';
import { DropInSheet } from './sheet/DropInSheet';
import { TestPaymentSheet } from './sheet/TestPaymentSheet';

/** Shows the app's own payment sheet while a payment asks for it. */
function PaymentSheet() {
  const sheet = useSyncExternalStore(paymentSheet.subscribe, paymentSheet.current);
  // Whoever leaves the screen does not pay.
  useEffect(() => () => paymentSheet.current()?.cancel(), []);
  if (!sheet) return null;
  return isLocalToken(sheet.request.clientToken) ? (
    <TestPaymentSheet sheet={sheet} />
  ) : (
    <DropInSheet sheet={sheet} />
  );
}

/** On the screen in sight only: the cart stays open under the guest's details. */
export function PaymentDialogs() {
  const handleOrderError = useHandleOrderError();
  const isPaying = useAppSelector(isPaymentAwaited);
  // Browsers have a way back that no overlay covers.
  usePreventRemove(isPaying, () => undefined);
  return (
    useIsFocused() && (
      <>
        <CheckoutErrorModal onModalActionButtonPress={handleOrderError} />
        <OrderUpdatedNotice />
        <PaymentSheet />
      </>
    )
  );
}
