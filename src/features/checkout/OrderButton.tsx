import { getStatusCode } from '@zor/common/data/http/httpStatus';
import { showOrderError } from '@zor/common/domain/order/placedOrders';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import type { OrderButtonProps } from './payRoad';

const labelOf = ({ isDelivery, isDeliveryCheckout }: OrderButtonProps) => {
  if (!isDelivery) return t('CheckoutPayment:orderBtnLabel');
  return isDeliveryCheckout
    ? t('CheckoutPayment:orderAndPayButton')
    : t('CheckoutPayment:reviewOrderButton');
};

export function OrderButton(props: OrderButtonProps) {
  const { orderError, hasOrderInvalidProducts, basketError } = props;
  const status = getStatusCode(orderError?.statusCode);
  const isBlocked = basketError || showOrderError(status, hasOrderInvalidProducts);
  return (
    <View style={[styles.panel, props.isLoggedIn && { backgroundColor: Colors.yellow }]}>
      <PrimaryBlackButton
        border
        applySafeArea
        buttonName={labelOf(props)}
        price={props.total}
        loading={props.getOrderLoading}
        disable={isBlocked}
        testId="OrderNowButton"
        onClick={() => props.orderNow(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: Spacing.Thin,
    backgroundColor: Colors.white,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)',
  },
});
