import { AppSettings } from '@zor/common/platform/config';
import type { OpenPaymentSheet } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';
import { PaymentWebView } from '@zor/common/ui/content/PaymentWebView';
import { CloseIcon } from '@zor/common/ui/dialog/CloseIcon';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { Colors } from '@zor/common/ui/theme/palette';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSystemBack } from '../../../../navigation/useSystemBack';
import type { PaymentPageAnswer } from '../page/paymentPageAnswer';

/** The provider's form on our own web page: card numbers never reach the app. */
export function DropInSheet({ sheet: { request, choose, cancel } }: { sheet: OpenPaymentSheet }) {
  const [hasFailed, setFailed] = useState(false);
  useSystemBack(true, cancel);
  const receive = (text: string) => {
    const { method }: PaymentPageAnswer = JSON.parse(text);
    if (method) choose(method);
    else cancel();
  };
  return (
    <View style={styles.layer}>
      {hasFailed ? (
        <View style={styles.failure}>
          <CloseIcon onClose={cancel} />
          <ErrorAlert isVisible title={t('CheckoutPayment:unExpectedStatusTitle')} />
        </View>
      ) : (
        <PaymentWebView
          address={`${AppSettings.webUrl}pay#${encodeURIComponent(JSON.stringify(request))}`}
          onMessage={receive}
          onError={() => setFailed(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: Colors.blackOpacity },
  failure: { marginTop: 'auto', alignItems: 'flex-end', backgroundColor: Colors.white },
});
