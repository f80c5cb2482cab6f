/*
 * Lays out a placed order's receipt: a heading, the table of lines and totals and, in detailed
 * mode, the channel it was bought through. Detailed mode swaps the short line naming the store for
 * the full block of facts. The props that only the totals need are gathered into one rest object
 * and handed to the table untouched.
 */
import { OrderStatusTestingId } from '@zor/common/domain/order/constants';
import { ChannelIdMap } from '@zor/common/domain/order/placedOrders';
import type { Region } from '@zor/common/domain/region';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';
import type { CheckoutResponse, PlacedOrder } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { lineStyle, tableStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { OrderDetailsHeaderInfo } from './OrderDetailsHeaderInfo';
import { OrderStatusReceiptTable } from './OrderStatusReceiptTable';

/**
 * A title above its content, closed off by a dashed line below.
 */
const OrderDetailsListItem = ({ title, content }: { title: string; content: string }) => (
  <View style={styles.item}>
    <AppText style={tableStyle.headerCol}>{title}</AppText>
    <AppText style={Typography.body}>{content}</AppText>
  </View>
);

interface OrderStatusReceiptProps {
  order: PlacedOrder;
  /**
   * Shown in both modes, by the facts block or by the short line; without it neither mentions a
   * store.
   */
  storeName?: string;
  /**
   * Matters in detailed mode only, as the short heading shows no time.
   */
  timeZone?: ZoneName;
  locale: Region;
  paymentTypes: CheckoutResponse['payment'];
  /**
   * Turns on the facts block, the line under the heading and the channel.
   */
  detailedRecieptMode?: boolean;
  /**
   * Zero still gets a row in the totals; only a missing fee leaves it out. The same holds for the
   * tip.
   */
  deliveryFee?: number;
  driverTip?: number;
}

/** The receipt of a placed order. */
export function OrderStatusReceipt({
  order,
  storeName,
  timeZone,
  detailedRecieptMode: isDetailed,
  ...totals
}: OrderStatusReceiptProps) {
  // Undefined both for an order without a channel id and for an id that the map does not know;
  // either way the row about the channel is left out, so no half-empty text appears.
  const channel = order.channelId ? ChannelIdMap[order.channelId] : undefined;
  // The table gets no isPreCheckoutMode, so it treats the order as already placed: labels are in
  // capitals, a card payment sets the total and the payment types may appear.
  return (
    <View style={styles.receipt} {...testId(OrderStatusTestingId.orderReceipt)}>
      <View style={[styles.top, isDetailed && styles.ruled]}>
        <AppText role="heading" style={Typography.titleTwo} {...testId('OrderTitle')}>
          {t('OrderStatus:receiptTitle')}
        </AppText>
        {isDetailed && (
          <OrderDetailsHeaderInfo order={order} storeName={storeName} timeZone={timeZone} />
        )}
        {!isDetailed && storeName && (
          <AppText style={Typography.bodyBold} {...testId('OrderStore')}>
            {`${t('OrderStatus:receiptFrom')} ${storeName}`}
          </AppText>
        )}
      </View>
      <OrderStatusReceiptTable order={order} isShowSurchargePercent={false} {...totals} />
      {isDetailed && channel && (
        <OrderDetailsListItem
          title={t('OrderStatus:purchasedThrough')}
          content={`${t('OrderStatus:ZOR')} ${channel}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  receipt: { padding: Spacing.Light },
  top: { gap: Spacing.Thin },
  ruled: { paddingBottom: Spacing.Light, borderBottomWidth: 1, borderColor: Colors.lightGrey },
  item: {
    ...lineStyle.dashed,
    borderBottomWidth: 1,
    gap: Spacing.ExtraThin,
    marginTop: Spacing.Thin,
    paddingVertical: Spacing.ExtraLight,
  },
});
