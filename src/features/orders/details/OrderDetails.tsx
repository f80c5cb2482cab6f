/*
 * Lays out the receipt of one placed order on a scrolling page, with a button to order it again.
 * It works from its props alone: the order, store and payments are unpacked from the checkout
 * response and passed to the receipt, and a press on the button goes back to the parent. The
 * header, with its way back, is optional.
 */
import { getRegion } from '@zor/common/domain/region';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';
import { OrderStatusReceipt } from '../receipt/OrderStatusReceipt';

export interface OrderDetailsProps {
  orderDetails: CheckoutResponse;
  /**
   * Only signals the press; whether lines are added or a question is asked first is up to the
   * parent.
   */
  reorderButtonPress: () => void;
  /**
   * For use inside a screen that brings its own header, where a second one would be doubled.
   */
  hideHeader: boolean;
}

export function OrderDetails({ orderDetails, reorderButtonPress, hideHeader }: OrderDetailsProps) {
  // An order without delivery data is fine: fee and tip are then undefined. The store and the
  // order itself must be present.
  const { order, store, payment } = orderDetails;
  // Added to the bottom padding of the scrolled content, so that the button can be scrolled clear
  // of the system area at the screen's edge.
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
