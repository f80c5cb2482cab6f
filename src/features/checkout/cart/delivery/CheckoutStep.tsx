/*
 * Puts together the checkout step of a delivery order from cards for contact, address, tip and
 * receipt, each shown only when it applies. It reads most of its data from the store, while the
 * contact form's props and the ways back to the address and the cart come from the caller. Tip
 * changes go through changeTip, which writes to the order state and asks for an update of the
 * order. The receipt and the tip card depend on the server's order, so they are absent until there
 * is one.
 */
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { buildFullAddress } from '@zor/common/domain/format/address';
import { driverInstructions } from '@zor/common/domain/order/dropOff';
import { timeOfLaterDelivery } from '@zor/common/domain/order/orderLabels';
import { getRegion, locales } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { OrderStatusReceiptTable } from '../../../orders';
import {
  DeliveryContactDetails,
  type DeliveryContactDetailsProps,
} from '../../contact/DeliveryContactDetails';
import { EmptyCart } from '../EmptyCart';
import { OrderSettingContainer } from '../OrderSettingContainer';
import { RoundedTitleImageContainer } from '../RoundedTitleImageContainer';
import { DeliveryInfo } from './DeliveryInfo';
import { type ApplyTypedTip, DriverTipControl } from './DriverTipControl';

interface CheckoutStepProps {
  /**
   * Used only for customers who are not signed in; the contact card is left out for the others.
   */
  contact: DeliveryContactDetailsProps;
  /**
   * Filled by DriverTipControl while the tip card is on screen. Outside the US, or with no basket
   * value, there is no such card and nothing to call.
   */
  applyTypedTip: Ref<ApplyTypedTip>;
  onEditAddress: () => void;
  /** Back to the cart step. */
  onEditOrder: () => void;
}

/** The second step of a delivery order: who gets it where, and what the driver gets. */
export function CheckoutStep({
  contact,
  applyTypedTip,
  onEditAddress,
  onEditOrder,
}: CheckoutStepProps) {
  // The store itself is taken, not just dispatch, so that changeTip can read the state at the
  // moment it runs.
  const { dispatch, getState } = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const {
    delivery,
    deliveryAddress,
    orderTime,
    isTipRefused,
    getOrderResponse: order,
  } = useAppSelector((state) => state.order);
  const { loyalty, coffeeLoyalty } = useAppSelector((state) => state.loyalty);
  const zone = useAppSelector((state) => state.store.selectedStore?.timeZoneInfo?.storeTimeZone);
  // Selects a boolean, not the list, so a changed quantity alone causes no render through this
  // selector.
  const hasItems = useAppSelector((state) => state.cart.items.length > 0);
  // Falls to 0 without an order, which also hides the tip card, as there would be nothing to take
  // a percentage of.
  const basketValue = order?.basket.basketValue ?? 0;
  // An empty result hides the whole address card, and with it the instructions.
  const address = buildFullAddress(deliveryAddress, {
    businessName: delivery?.dropoffBusinessName,
    suiteAndFloor: delivery?.dropoffSuiteAndFloor,
  });

  const changeTip = (tip: number) => {
    // DriverTipControl reports its starting tip each time it mounts. Without this check, coming
    // back to this step would ask for a new order though nothing changed. With a basket of 25 and
    // no tip yet, the first report of 2.5 is stored; after a remount 2.5 is reported again and
    // dropped here.
    if (tip === getState().order.delivery?.tip) return;
    dispatch(orderActions.setDriverTip(tip));
    // Raised after the tip is stored, so that an update finds the new amount.
    dispatch(orderActions.setShouldUpdateOrder(true));
  };

  // Signing out empties the cart, also from here.
  if (!hasItems) return <EmptyCart loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />;

  // The first card below has no space above it: the contact card for guests, the address card for
  // signed-in customers. A stored tip of 0 counts as no choice yet unless isTipRefused is set;
  // only then does the tip control start at 0 instead of suggesting a percentage.
  return (
    <View style={styles.step}>
      <AppText style={styles.description}>{t('CheckoutPayment:checkoutDescription')}</AppText>
      <OrderSettingContainer style={styles.settings} />
      {!isSignedIn && (
        <RoundedTitleImageContainer
          title={t('OrderManagement:contactDetails')}
          image={icons.icon_account}
          topPadding={0}
        >
          <DeliveryContactDetails {...contact} />
        </RoundedTitleImageContainer>
      )}
      {!!address && (
        <RoundedTitleImageContainer
          title={t('OrderManagement:deliveryDetails')}
          image={icons.icon_location}
          rightImage={images.delivery_with_uber_icon}
          topPadding={isSignedIn ? 0 : undefined}
        >
          <DeliveryInfo
            address={address}
            time={timeOfLaterDelivery(orderTime, zone)}
            instructions={driverInstructions(delivery ?? {})}
            onPress={onEditAddress}
          />
        </RoundedTitleImageContainer>
      )}
      {getRegion() === locales.US && basketValue > 0 && (
        <RoundedTitleImageContainer
          title={t('OrderManagement:driverTip')}
          description={t('OrderManagement:driverTipDescription')}
          image={icons.icon_like}
        >
          <DriverTipControl
            ref={applyTypedTip}
            basketValue={basketValue}
            currentTip={delivery?.tip || (isTipRefused ? 0 : undefined)}
            onValueChange={changeTip}
          />
        </RoundedTitleImageContainer>
      )}
      {order && (
        <RoundedTitleImageContainer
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
        </RoundedTitleImageContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { padding: Spacing.Light },
  description: { ...Typography.body, marginBottom: Spacing.Light },
  settings: { marginBottom: Spacing.Light },
});
