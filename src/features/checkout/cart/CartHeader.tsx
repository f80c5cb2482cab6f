import { orderErrorSelector, selectIsDelivery } from '@zor/common/data/order/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { testId } from '@zor/common/ui/testId';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SurchargesContainer } from '../../menu';
import { orderAlerts } from './orderAlerts';

interface CartHeaderProps {
  isDeliveryCheckout: boolean;
  isBusy: boolean;
  onBack: () => void;
  /** The order set-up, under the title. */
  children?: ReactNode;
}

const titleOf = (isDelivery: boolean, isDeliveryCheckout: boolean) => {
  if (!isDelivery) return t('CheckoutPayment:checkoutOrderTitle');
  return isDeliveryCheckout
    ? t('CheckoutPayment:checkoutTitle')
    : t('CheckoutPayment:checkoutOrderCartTitle');
};

export function CartHeader({ isDeliveryCheckout, isBusy, onBack, children }: CartHeaderProps) {
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const orderError = useAppSelector(orderErrorSelector);
  const isDelivery = useAppSelector(selectIsDelivery);
  const alerts = orderAlerts(order, orderError);
  return (
    <>
      <Header
        title={titleOf(isDelivery, isDeliveryCheckout)}
        leftComponent={<BackButton isHidden={isBusy} onPress={onBack} testID="goBackButton" />}
        bottomView={
          (alerts.length > 0 || children) && (
            <View style={{ gap: Spacing.Thin }}>
              {alerts.map((alert, index) => (
                <View key={index} style={styles.alert} {...testId('order-error-label')}>
                  <ErrorAlert isVisible title={alert} />
                </View>
              ))}
              {children}
            </View>
          )
        }
      />
      <SurchargesContainer showSurcharges={!isDelivery} />
    </>
  );
}

const styles = StyleSheet.create({ alert: { paddingHorizontal: Spacing.Light } });
