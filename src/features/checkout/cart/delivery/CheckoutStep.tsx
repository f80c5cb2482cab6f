import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { buildFullAddress } from '@zor/common/domain/format/address';
import { getRegion, locales } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { EmptyCart } from '../../../loyalty';
import { OrderStatusReceiptTable } from '../../../orders';
import { ContactFields, type ContactFieldsProps } from '../../contact/ContactFields';
import { OrderSettingContainer } from '../OrderSettingContainer';
import { TitledCard } from '../TitledCard';
import { DeliveryInfo } from './DeliveryInfo';
import { deliveryInstructions } from './deliveryTexts';
import { DriverTipControl } from './DriverTipControl';

export interface CheckoutStepProps {
  contact: ContactFieldsProps;
  onEditAddress: () => void;
  /** Back to the cart step. */
  onEditOrder: () => void;
}

/** The second step of a delivery order: who gets it where, and what the driver gets. */
export function CheckoutStep({ contact, onEditAddress, onEditOrder }: CheckoutStepProps) {
  const { dispatch, getState } = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const {
    delivery,
    deliveryAddress,
    isTipRefused,
    getOrderResponse: order,
  } = useAppSelector((state) => state.order);
  const { loyalty, coffeeLoyalty } = useAppSelector((state) => state.loyalty);
  const hasItems = useAppSelector((state) => state.cart.items.length > 0);
  const basketValue = order?.basket.basketValue ?? 0;
  const address = buildFullAddress(deliveryAddress, {
    businessName: delivery?.dropoffBusinessName,
    suiteAndFloor: delivery?.dropoffSuiteAndFloor,
  });

  const changeTip = (tip: number) => {
    if (tip === getState().order.delivery?.tip) return;
    dispatch(orderActions.setDriverTip(tip));
    dispatch(orderActions.setShouldUpdateOrder(true));
  };

  // Signing out empties the cart, also from here.
  if (!hasItems) return <EmptyCart loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />;

  return (
    <View style={styles.step}>
      <AppText style={Typography.body}>{t('CheckoutPayment:checkoutDescription')}</AppText>
      <OrderSettingContainer />
      {!isSignedIn && (
        <TitledCard title={t('OrderManagement:contactDetails')} image={icons.icon_account}>
          <ContactFields {...contact} />
        </TitledCard>
      )}
      {!!address && (
        <TitledCard
          title={t('OrderManagement:deliveryDetails')}
          image={icons.icon_location}
          rightImage={images.delivery_with_uber_icon}
        >
          <DeliveryInfo
            address={address}
            instructions={deliveryInstructions(delivery)}
            onPress={onEditAddress}
          />
        </TitledCard>
      )}
      {getRegion() === locales.US && basketValue > 0 && (
        <TitledCard
          title={t('OrderManagement:driverTip')}
          description={t('OrderManagement:driverTipDescription')}
          image={icons.icon_like}
        >
          <DriverTipControl
            basketValue={basketValue}
            currentTip={delivery?.tip || (isTipRefused ? 0 : undefined)}
            onValueChange={changeTip}
          />
        </TitledCard>
      )}
      {order && (
        <TitledCard
          title={t('CheckoutPayment:checkoutOrderTitle')}
          image={icons.icon_cart}
          rightImage={icons.icon_edit}
          rightLabel="Edit"
          onPress={onEditOrder}
        >
          <OrderStatusReceiptTable
            isPreCheckoutMode
            locale={getRegion()}
            order={order}
            deliveryFee={order.delivery?.fee}
            zorDollars={order.zorDollars?.applied}
            driverTip={delivery?.tip}
          />
        </TitledCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: Spacing.Light, padding: Spacing.Light },
});
