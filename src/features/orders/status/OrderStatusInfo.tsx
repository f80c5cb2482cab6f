/*
 * Shows the head of the status page: a sticker or error picture, the progress label, and either
 * the failure text or time and place. Failure is decided first and outranks the permission to show
 * the number. Time and place get the same props as the whole block, so a new field reaches them
 * without extra wiring. Texts depend on the collection type, with table service handled apart from
 * the rest.
 */
import { CollectionType, OrderStatusTestingId } from '@zor/common/domain/order/constants';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import {
  OrderStatusLabel,
  type OrderStatusLabelProps,
} from '@zor/common/ui/order/OrderStatusLabel';
import { OrderStatusTime } from '@zor/common/ui/order/OrderStatusTime';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { OrderNumberSticker } from './OrderNumberSticker';

interface OrderStatusInfoProps {
  /** The number that the customer quotes. */
  orderId: string;
  /** The pickup time. */
  orderDate: string;
  storeName: string;
  orderType: CollectionType;
  /**
   * Passed on to the time display as it is; what makes an order a table order here is its type,
   * not the presence of this number.
   */
  tableNumber?: string;
  orderStatusLabel?: OrderStatusLabelProps;
  timeZone?: ZoneName;
  isOrderASAP: boolean;
  /** Shows the number and the time. */
  canShowOrderNumber: boolean;
  isFailed: boolean;
}

/**
 * Partial on purpose: types without an entry, such as TABLE_SERVICE, give undefined, and the
 * caption line is left out. The values are the last part of a text key, so they must match the
 * names in the texts.
 */
const captions: Partial<Record<CollectionType, 'captionPickUp' | 'captionDriveThru'>> = {
  [CollectionType.PICK_UP]: 'captionPickUp',
  [CollectionType.DRIVE_THRU]: 'captionDriveThru',
};

const TimeAndPlace = ({
  orderType,
  isOrderASAP,
  tableNumber,
  storeName,
  orderDate,
  timeZone,
}: OrderStatusInfoProps) => {
  // Table service is treated as ASAP even when the prop says otherwise, since such an order has no
  // pickup time to announce. The flag also switches the test id and the line above the store name.
  const isForTable = orderType === CollectionType.TABLE_SERVICE;
  const caption = captions[orderType];
  return (
    <View
      style={styles.column}
      {...testId(isForTable ? 'tableServiceOrderInfo' : 'pickupOrderInfo')}
    >
      <OrderStatusTime
        spacious
        isOrderASAP={isForTable || isOrderASAP}
        tableNumber={tableNumber}
        orderDate={orderDate}
        timeZone={timeZone}
        orderCollectionType={orderType}
        tableServiceCopy={t('OrderStatus:readyAtTableService')}
        pickupASAPcopy={t('OrderStatus:readyAt')}
        pickupScheduledCopy={t('OrderStatus:readyAtDays')}
      />
      <AppText style={styles.line}>
        {t(isForTable ? 'OrderStatus:fromStoreTableServiceCopy' : 'OrderStatus:pickUp')}
      </AppText>
      <AppText style={styles.large}>{storeName}</AppText>
      {caption && <AppText style={styles.caption}>{t(`OrderStatus:${caption}`)}</AppText>}
    </View>
  );
};

/** What the customer must know to get the order. */
export function OrderStatusInfo(props: OrderStatusInfoProps) {
  // Three looks result. A failed order has the picture and failure text, even if its number may be
  // shown. An order whose number is held back has the logo in the sticker and no time or place.
  // Otherwise number, time and place all appear. The label is independent of these and shows
  // whenever it is given.
  const { orderId, orderStatusLabel, canShowOrderNumber, isFailed } = props;
  return (
    <View style={styles.summary} {...testId(OrderStatusTestingId.orderSummary)}>
      {isFailed ? (
        <Image source={images.illustration_error} style={styles.illustration} />
      ) : (
        <OrderNumberSticker orderId={canShowOrderNumber ? orderId : undefined} />
      )}
      {orderStatusLabel && <OrderStatusLabel {...orderStatusLabel} />}
      {isFailed && (
        <View style={styles.column}>
          <AppText style={styles.large}>{t('OrderStatus:failedTitle')}</AppText>
          <AppText style={styles.caption}>{t('OrderStatus:failedBody')}</AppText>
        </View>
      )}
      {!isFailed && canShowOrderNumber && <TimeAndPlace {...props} />}
    </View>
  );
}

/**
 * Without the const assertion the value would widen to string, which the text styles below do not
 * accept.
 */
const centred = { textAlign: 'center' } as const;

/**
 * Later entries win over the spread typography, so margins and widths must stay after it. The
 * caption's 320 limit makes long text wrap on wide screens.
 */
const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: Spacing.Light },
  illustration: { width: 180, height: 144 },
  column: { alignItems: 'center' },
  line: { ...Typography.headline, ...centred },
  large: { ...Typography.titleOne, ...centred, marginTop: Spacing.ExtraThin },
  caption: { ...Typography.bodyTwo, ...centred, maxWidth: 320, marginTop: Spacing.Thin },
});
