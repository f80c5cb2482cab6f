import { isOrderUpdating, orderErrorSelector } from '@zor/common/data/order/selectors';
import { sendOrderAgain } from '@zor/common/data/order/sendOrderAgain';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { DoubleTapGuard } from '../../../navigation/DoubleTapGuard';
import { isServerFailure } from './orderAlerts';

interface OrderProps {
  ref: Ref<ScrollView>;
  isDeliveryCheckout: boolean;
  header: ReactNode;
  /** The pay buttons, fixed at the bottom. */
  payButtons: ReactNode;
  children: ReactNode;
}

/** The frame of both steps. A failing back end leaves nothing to order from. */
export function Order({ ref, isDeliveryCheckout, header, payButtons, children }: OrderProps) {
  const store = useAppStore();
  const hasItems = useAppSelector((state) => state.cart.items.length > 0);
  const hasFailed = useAppSelector((state) => isServerFailure(orderErrorSelector(state)));
  const isUpdating = useAppSelector(isOrderUpdating);
  const isKeyboardHidden = useKeyboardHeight() === 0;
  return (
    <>
      {header}
      <ScrollView
        ref={ref}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, !isDeliveryCheckout && { backgroundColor: Colors.white }]}
        contentContainerStyle={styles.content}
      >
        {hasFailed ? (
          <ErrorView
            message={t('CheckoutPayment:apiErrorMessage')}
            onTryAgain={() => sendOrderAgain(store)}
          />
        ) : (
          children
        )}
      </ScrollView>
      <LoadingScreen loading={hasFailed && isUpdating} />
      {hasItems && !hasFailed && isKeyboardHidden && (
        // Each step waits anew: its button stands where that of the other one did.
        <DoubleTapGuard key={String(isDeliveryCheckout)}>{payButtons}</DoubleTapGuard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: Spacing.Light },
});
