/*
 * Shows a line of copy above either the pickup time or the table number. The collection type
 * decides between the two, and `isOrderASAP` picks the pickup copy and whether the day is shown.
 * The time is first moved to the restaurant's zone, and the day, hour and minutes are all
 * formatted from that one value.
 */
import { StyleSheet, View } from 'react-native';

import { CollectionType } from '../../domain/order/constants';
import { formatTime, type TimeInput, toZone, type ZoneName } from '../../domain/time/zonedTime';
import { t } from '../../texts';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { Typography } from '../theme/app/typography';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type OrderStatusTimeProps = {
  isOrderASAP: boolean;
  orderCollectionType: CollectionType;
  orderDate: TimeInput;
  /**
   * Read for table service only; when missing, the text is filled with an empty string.
   */
  tableNumber?: string;
  /** The restaurant's; without one the device's own clock counts. */
  timeZone?: ZoneName;
  tableServiceCopy: string;
  pickupASAPcopy: string;
  pickupScheduledCopy: string;
  /** Adds space below the time. */
  spacious?: boolean;
};

/** When an order can be picked up, or the table to which it is brought. */
export const OrderStatusTime = ({
  isOrderASAP,
  orderCollectionType,
  orderDate,
  tableNumber = '',
  timeZone,
  tableServiceCopy,
  pickupASAPcopy,
  pickupScheduledCopy,
  spacious,
}: OrderStatusTimeProps) => {
  // Table service takes precedence: `isOrderASAP` then has no effect on what is shown.
  const isForTable = orderCollectionType === CollectionType.TABLE_SERVICE;
  const pickupCopy = isOrderASAP ? pickupASAPcopy : pickupScheduledCopy;
  const time = toZone(orderDate, timeZone);
  // A pickup without a readable time shows nothing, not even its copy. A table order goes on,
  // because it never prints the time.
  if (!isForTable && !time.isValid) return null;
  // A scheduled order on 5 March at 18:30 gives "05 Mar AT " here, then "6", ":" and "30pm" as
  // three texts in a row. An immediate one starts at "6".
  const day = isOrderASAP ? '' : `${formatTime(time, 'dd MMM')} AT `;
  return (
    <View style={[styles.column, spacious && styles.spacious]}>
      <AppText style={styles.copy}>{isForTable ? tableServiceCopy : pickupCopy}</AppText>
      {isForTable ? (
        <AppText style={styles.time}>{t('OrderStatus:tableNumberCopy', { tableNumber })}</AppText>
      ) : (
        <View style={styles.row} {...testId('order-status-time-pickup')}>
          <AppText style={styles.time}>{`${day}${formatTime(time, 'h')}`}</AppText>
          <AppText style={styles.time}>:</AppText>
          <AppText style={styles.time}>{formatTime(time, 'mma')}</AppText>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  spacious: { marginBottom: Spacing.Regular },
  copy: { ...CommonTypography.headline, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.Narrow },
  time: { ...Typography.largeTitle, textAlign: 'center' },
});
