/*
 * Shows the order held as the payment response in the store, either as the courier's tracking page
 * or as a receipt that can be ordered again. The tracking page is considered only in delivery
 * status mode, and the receipt takes over when there is no usable link. Whoever opens this has to
 * put the order into the store first, as openOrder does; without one nothing is rendered.
 * Reordering goes through useReorder, with the abandon question mounted next to the receipt.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { CollectionType, PaymentType } from '@zor/common/domain/order/constants';
import { isTrackingUrlExpired } from '@zor/common/domain/order/placedOrders';
import { getRegion } from '@zor/common/domain/region';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';
import { isInAppBrowseable } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { WebPage } from '@zor/common/ui/content/WebPage';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';
import { RecentOrderAbandonModalContainer } from '../cards/RecentOrderAbandonModalContainer';
import { useReorder } from '../cards/useReorder';
import { OrderStatusReceipt } from '../receipt/OrderStatusReceipt';

interface OrderDetailsProps {
  orderDetails: CheckoutResponse;
  reorderButtonPress: () => void;
  hideHeader: boolean;
}

export function OrderDetails({ orderDetails, reorderButtonPress, hideHeader }: OrderDetailsProps) {
  // Delivery data and time zone may be missing, and the receipt then gets undefined for them. The
  // store and the order are read without such a check.
  const { order, store, payment } = orderDetails;
  // The inset joins the bottom padding inside the scroll view, so the background still reaches the
  // edge while the last button can be scrolled above the system area.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {!hideHeader && (
        <Header
          title={`${t('CheckoutPayment:order')} #${order.orderNumber}`}
          leftComponent={<BackButton onPress={goBack} />}
        />
      )}
      <ImageBackground source={images.main_bg} style={MainBgStyle.container}>
        <ScrollView
          contentContainerStyle={[styles.column, { paddingBottom: Spacing.Light + bottom }]}
        >
          <CardSticker>
            <OrderStatusReceipt
              detailedRecieptMode
              storeName={store.name}
              timeZone={store.timezoneInfo?.storeTimeZone}
              locale={getRegion()}
              order={order}
              paymentTypes={payment}
              deliveryFee={order.delivery?.fee}
              driverTip={order.delivery?.tip}
            />
            <View style={styles.button}>
              <SecondaryButton
                buttonName={t('RecentOrders:reorderButton')}
                onClick={reorderButtonPress}
              />
            </View>
          </CardSticker>
        </ScrollView>
      </ImageBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: Spacing.Light },
  button: { padding: Spacing.Light, paddingTop: 0 },
});

interface OrderDetailsContainerProps {
  /** On the status screen: follows the courier as long as that is possible. */
  deliveryStatusMode?: boolean;
  /**
   * Null and undefined both mean that no status is known yet; the receipt is shown then.
   */
  orderStatus?: OrderStatusResponse | null;
}

/**
 * Gives the courier's page, or undefined when the receipt should be shown instead.
 */
const trackingPageOf = (status?: OrderStatusResponse | null) => {
  // A missing status also leaves here, since undefined is not DELIVERY, so the lines below can
  // rely on having one.
  if (status?.orderCollectionType !== CollectionType.DELIVERY) return undefined;
  const address = status.delivery?.trackingUrl;
  // The link has to be one the app can open and must not have expired. Expiry is judged anew on
  // each render.
  return isInAppBrowseable(address) && !isTrackingUrlExpired(status) ? address : undefined;
};

/**
 * Takes the first BRAINTREE payment only. Another payment of 5 followed by a BRAINTREE one of 12.5
 * gives 12.5; without any BRAINTREE payment the result is 0.
 */
const cardAmountOf = ({ payment }: CheckoutResponse) =>
  payment.find(({ type }) => type === PaymentType.BRAINTREE)?.amount || 0;

/**
 * A component of its own because useReorder needs a placed order and hooks must not be called
 * conditionally: the container can return null before this one is mounted.
 */
function PlacedOrderDetails({
  placed,
  hideHeader,
}: {
  placed: CheckoutResponse;
  hideHeader: boolean;
}) {
  // The total serves the reorder report alone. reportsAdding keeps its default of false, so adding
  // straight to the cart sends no separate event from here.
  const { reorder, isAbandonModalVisible, setAbandonModalVisible } = useReorder(placed, {
    total: cardAmountOf(placed),
  });
  return (
    <>
      <RecentOrderAbandonModalContainer
        orderDetail={placed}
        isVisible={isAbandonModalVisible}
        setAbandonModalVisible={setAbandonModalVisible}
      />
      <OrderDetails orderDetails={placed} reorderButtonPress={reorder} hideHeader={hideHeader} />
    </>
  );
}

/** A placed order: where its courier is, else what was in it. */
export function OrderDetailsContainer({
  deliveryStatusMode = false,
  orderStatus,
}: OrderDetailsContainerProps) {
  const placed = useAppSelector((state) => state.checkout.paymentResponse);
  // Outside delivery status mode a passed status is ignored, and the receipt is shown with its
  // header.
  const trackingPage = deliveryStatusMode ? trackingPageOf(orderStatus) : undefined;
  if (!placed) return null;
  if (trackingPage) {
    return <WebPage address={trackingPage} title={t('OrderManagement:DeliveryWith')} />;
  }
  return <PlacedOrderDetails placed={placed} hideHeader={deliveryStatusMode} />;
}
