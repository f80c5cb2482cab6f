import { isLocalToken, paymentSheet } from '@zor/common/platform/payment';
import { useEffect, useSyncExternalStore } from 'react';

import { DropInSheet } from './DropInSheet';
import { TestPaymentSheet } from './TestPaymentSheet';

/** Shows the app's own payment sheet while a payment asks for it. */
export function PaymentSheet() {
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
