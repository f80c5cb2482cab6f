/*
 * Lays out the page of a placed order as a scrolling column of cards. It fetches nothing: the
 * order as placed, its latest status and the loyalty figures come in as props and are spread over
 * the cards. Which cards appear depends on collection type, sign-in, failure and bonus. The one
 * piece of state is an error message, which the map card reports and a modal shows.
 */
import { CollectionType } from '@zor/common/domain/order/constants';
import { isOrderASAP } from '@zor/common/domain/order/orderTime';
import type { Region } from '@zor/common/domain/region';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { ErrorModal } from '@zor/common/ui/feedback/ErrorModal';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import type { OrderStatusLabelProps } from '@zor/common/ui/order/OrderStatusLabel';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OrderStatusReceipt } from '../receipt/OrderStatusReceipt';
import { LoyaltyBonusCard } from './LoyaltyBonusCard';
import { OrderStatusInfo } from './OrderStatusInfo';
import { OrderStatusMap } from './OrderStatusMap';
import { OrderStatusVorla, type OrderStatusVorlaProps } from './OrderStatusVorla';

/**
 * The sign-in flag is taken out of the inherited props because the page supplies it from
 * isLoggedIn; two sources could disagree. The remaining inherited props pass through untouched.
 */
interface OrderStatusProps extends Omit<OrderStatusVorlaProps, 'isUserAuthenticated'> {
  data: CheckoutResponse;
  /**
   * Null until a first status is there; the page then relies on the placed order alone.
   */
  status: OrderStatusResponse | null;
  isLoggedIn: boolean;
  locale: Region;
  orderStatusLabel?: OrderStatusLabelProps;
  canShowOrderNumber: boolean;
  isFailed: boolean;
  loyaltyBonusPoints: number;
  loyaltyBonusDollars: number;
  navigateToStoreDetails: () => void;
  onClose: () => void;
}

/** A placed order on its way: how far it is, what was paid, where to go, and what it earned. */
export function OrderStatus({
  data: { order, store, payment, orderCollectionType },
  status,
  isLoggedIn,
  locale,
  orderStatusLabel,
  canShowOrderNumber,
  isFailed,
  loyaltyBonusPoints,
  loyaltyBonusDollars,
  navigateToStoreDetails,
  onClose,
  ...vorla
}: OrderStatusProps) {
  const { bottom } = useSafeAreaInsets();
  // One value serves as both text and visibility of the modal, so closing it means clearing the
  // message.
  const [errorMessage, setErrorMessage] = useState('');
  // Tests for a difference from zero, matching the card's own test, so the card is not drawn
  // without a section.
  const hasBonus = loyaltyBonusPoints !== 0 || loyaltyBonusDollars !== 0;
  // Fee and tip prefer the latest status and fall back to the placed order only when absent: a
  // status fee of 0 is kept even if the order says 5. The map is for PICK_UP alone. The bonus card
  // needs a signed-in customer and an order that has not failed. The last card is missing only for
  // a guest whose order failed, as a signed-in customer still has a balance to see.
  return (
    <View style={styles.page}>
      <Header title={t('OrderStatus:title')} rightComponent={<CloseButton onPress={onClose} />} />
      <ScrollView
        contentContainerStyle={[styles.column, { paddingBottom: Spacing.Medium + bottom }]}
      >
        <OrderStatusInfo
          orderId={order.orderNumber}
          orderDate={order.pickupTime}
          storeName={store.name}
          orderType={orderCollectionType}
          tableNumber={order.tableNumber}
          timeZone={store.timezoneInfo?.storeTimeZone}
          isOrderASAP={isOrderASAP(order.pickupTime, order.timeSubmitted)}
          orderStatusLabel={orderStatusLabel}
          canShowOrderNumber={canShowOrderNumber}
          isFailed={isFailed}
        />
        <CardSticker>
          <OrderStatusReceipt
            locale={locale}
            order={order}
            paymentTypes={payment}
            deliveryFee={status?.delivery?.fee ?? order.delivery?.fee}
            driverTip={status?.delivery?.tip ?? order.delivery?.tip}
          />
        </CardSticker>
        {orderCollectionType === CollectionType.PICK_UP && (
          <OrderStatusMap
            storeAddress={store.address}
            storeName={store.name}
            storeId={parseInt(store.id, 10)}
            navigateToStoreDetails={navigateToStoreDetails}
            onError={setErrorMessage}
          />
        )}
        {isLoggedIn && hasBonus && !isFailed && (
          <LoyaltyBonusCard
            loyaltyBonusPoints={loyaltyBonusPoints}
            loyaltyBonusDollars={loyaltyBonusDollars}
          />
        )}
        {(isLoggedIn || !isFailed) && (
          <OrderStatusVorla isUserAuthenticated={isLoggedIn} {...vorla} />
        )}
      </ScrollView>
      <ErrorModal
        isVisible={!!errorMessage}
        message={errorMessage}
        onClose={() => setErrorMessage('')}
      />
    </View>
  );
}

/**
 * Spacing comes from the column's gap, so a card that is left out leaves no hole behind.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { gap: Spacing.Regular, padding: Spacing.Light },
});
