/*
 * Opens the provider's card form inside a dialog layer of the page and turns what the customer
 * enters into the answer to the open payment request. The effect mounts the form into a plain div
 * and keeps it in a ref, while three flags tell the panel whether paying is possible, under way or
 * has failed. A press on the pay button asks the form for a payment method and hands its nonce to
 * choose; the close icon, the Escape key and the back button lead to cancel.
 */
import { monitoring } from '@zor/common/platform/monitoring';
import type { OpenPaymentSheet } from '@zor/common/platform/payment';
import { type Dropin, openDropIn } from '@zor/common/platform/payment/dropIn';
import { methodTypeOf } from '@zor/common/platform/payment/methodType';
import { t } from '@zor/common/texts';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius } from '@zor/common/ui/theme/scales';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PaymentSheetPanel } from './PaymentSheetPanel';
import { useDialogLayer } from './useDialogLayer';

/**
 * The provider's form in a sheet of ours. No dialog of the browser: that would cover the window in
 * which the bank checks the customer.
 */
export function DropInSheet({ sheet }: { sheet: OpenPaymentSheet }) {
  const { request, choose, cancel } = sheet;
  const layer = useDialogLayer(cancel);
  const container = useRef<HTMLDivElement>(null);
  const form = useRef<Dropin>(undefined);
  const [isReady, setReady] = useState(false);
  const [isBusy, setBusy] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  // Runs anew for another request, as the form belongs to the request that it was opened with.
  useEffect(() => {
    let isOpen = true;
    const element = container.current;
    if (!element) return;
    openDropIn(element, request).then(
      (dropIn) => {
        // The form may arrive after the clean-up has run, which then found nothing in the ref to
        // take down. It is taken down here instead.
        if (!isOpen) return void dropIn.teardown();
        form.current = dropIn;
        setBusy(false);
        // Asked once by hand, since the two events below tell of later changes and not of the
        // state at the start.
        setReady(dropIn.isPaymentMethodRequestable());
        dropIn.on('paymentMethodRequestable', () => setReady(true));
        dropIn.on('noPaymentMethodRequestable', () => setReady(false));
      },
      () => {
        setBusy(false);
        setFailed(true);
      },
    );
    return () => {
      isOpen = false;
      void form.current?.teardown();
    };
  }, [request]);

  const pay = async () => {
    const { threeDSecure } = request;
    if (!form.current?.isPaymentMethodRequestable()) return;
    setBusy(true);
    setFailed(false);
    try {
      // Without a check by the bank the argument is undefined, not an object with an empty field.
      const method = await form.current.requestPaymentMethod(threeDSecure && { threeDSecure });
      const { nonce, deviceData = '' } = method;
      // After a choice the busy flag stays set, so the button does not come back for a second
      // press. A failure clears it, and the customer can try again.
      choose({ type: methodTypeOf(method), nonce, deviceData });
    } catch (failure) {
      monitoring.error('Error in requesting payment', { message: String(failure) });
      setFailed(true);
      setBusy(false);
    }
  };

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={t('CheckoutPayment:paymentTitle')}
      tabIndex={-1}
      // Outside the sheet of styles, over which the page's own frame for the focus would win.
      style={[styles.layer, { outlineWidth: 0 }]}
    >
      <ScrollView style={styles.card}>
        <PaymentSheetPanel sheet={sheet} isReady={isReady} isLoading={isBusy} onPay={pay}>
          <ErrorAlert isVisible={hasFailed} title={t('CheckoutPayment:unExpectedStatusTitle')} />
          <div ref={container} />
        </PaymentSheetPanel>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.blackOpacity,
  },
  card: {
    flexGrow: 0,
    width: '90%',
    maxWidth: 568,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.white,
  },
});
