import { AppSettings } from '@zor/common/platform/config';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import type { OpenPaymentSheet } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';
import { PaymentWebView } from '@zor/common/ui/content/PaymentWebView';
import { CloseIcon } from '@zor/common/ui/dialog/CloseIcon';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { ActivityIndicator, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { useSystemBack } from '../../../../navigation/useSystemBack';
import type { PaymentPageAnswer } from '../page/paymentPageAnswer';

/** The provider's form on our own web page: card numbers never reach the app. */
export function DropInSheet({ sheet: { request, choose, cancel } }: { sheet: OpenPaymentSheet }) {
  const [isDrawn, setDrawn] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  useSystemBack(true, cancel);
  const receive = (text: string) => {
    const answer: PaymentPageAnswer = JSON.parse(text);
    if (answer.isDrawn) setDrawn(true);
    if (answer.isClosed) cancel();
    if (answer.method) choose(answer.method);
  };
  return (
    <KeyboardAvoidingView
      // On iOS the page makes room itself.
      behavior={operatingSystem.name === 'android' ? 'padding' : undefined}
      style={styles.layer}
    >
      {!hasFailed && (
        <PaymentWebView
          address={`${AppSettings.webUrl}pay#${encodeURIComponent(JSON.stringify(request))}`}
          onMessage={receive}
          onError={() => setFailed(true)}
        />
      )}
      {/* A drawn page has a cross of its own. */}
      {(!isDrawn || hasFailed) && (
        <View style={styles.panel}>
          <CloseIcon onClose={cancel} />
          {hasFailed ? (
            <ErrorAlert isVisible title={t('CheckoutPayment:unExpectedStatusTitle')} />
          ) : (
            <ActivityIndicator size="large" color={Colors.midGrey} style={styles.waiting} />
          )}
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: Colors.blackOpacity },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-end',
    backgroundColor: Colors.white,
  },
  waiting: { alignSelf: 'center', padding: Spacing.Wide },
});
