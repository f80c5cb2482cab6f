/*
 * Lists the facts at the top of a detailed receipt: delivery or pickup, the date and, if known,
 * the store. The order's pickup time is first moved into the restaurant's zone, and both the day
 * and the time of day are formatted from that one value. Each fact is drawn as an icon beside its
 * text.
 */
import { isHoursAhead } from '@zor/common/domain/order/orderTime';
import { formatTime, toZone, type ZoneName } from '@zor/common/domain/time/zonedTime';
import type { PlacedOrder } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';

interface FactProps {
  icon: ImageSourcePropType;
  text: string;
  /**
   * Test identifier, put on the text and not on the row around it.
   */
  id: string;
}

const Fact = ({ icon, text, id }: FactProps) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <AppText style={styles.text} {...testId(id)}>
      {text}
    </AppText>
  </View>
);

interface OrderDetailsHeaderInfoProps {
  order: Pick<PlacedOrder, 'pickupTime' | 'delivery'>;
  /**
   * Without a name the store's line is left out altogether.
   */
  storeName?: string;
  /** The restaurant's: its clock is the one that the customer went by. */
  timeZone?: ZoneName;
}

/** How, when and where the customer got the order. */
export function OrderDetailsHeaderInfo({
  order,
  storeName,
  timeZone,
}: OrderDetailsHeaderInfoProps) {
  // Used for deliveries as well, where the same field tells when the order arrives.
  const time = toZone(order.pickupTime, timeZone);
  // Near midnight the day depends on the zone, so it must be formatted from the zoned time and not
  // from the order's raw value.
  const day = formatTime(time, 'd MMMM yyyy');
  // Until that day nothing else tells when it comes.
  const isDeliveredLater = !!order.delivery && isHoursAhead(time.toMillis());
  // A pickup shows its time in the first line, so the date line needs only the day. A delivery's
  // first line has no time; while it is still hours ahead, the date line becomes the day, a comma
  // and the time. Both variants of the first line share one test identifier.
  return (
    <View style={styles.facts}>
      {order.delivery ? (
        <Fact icon={icons.icon_delivery} text={t('RecentOrders:deliveryLabel')} id="PickupTime" />
      ) : (
        <Fact
          icon={icons.icon_pickup}
          text={t('OrderStatus:pickupAt') + formatTime(time, 'h:mma')}
          id="PickupTime"
        />
      )}
      <Fact
        icon={appIcons.icon_date}
        text={isDeliveredLater ? `${day}, ${formatTime(time, 'h:mma')}` : day}
        id="OrderDate"
      />
      {storeName && <Fact icon={icons.icon_location} text={storeName} id="OrderStore" />}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: Spacing.ExtraThin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular, resizeMode: 'contain' },
  text: { ...Typography.bodyBold, flex: 1 },
});
