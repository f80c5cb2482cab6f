/*
 * Shows an icon with one line of text, and uses that line to tell how an order reaches the
 * customer: at a table, by delivery or by pickup.
 */
import { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderCardProps } from '@zor/common/domain/order/orderCards';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

/**
 * Line and text may both shrink, so a long text is cut off at the end of its single line and does
 * not push its neighbours out of the row.
 */
export const IconLine = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <AppText numberOfLines={1} style={styles.text}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.ExtraThin, flexShrink: 1 },
  icon: { width: IconSize.Small, height: IconSize.Small, resizeMode: 'contain' },
  text: { ...Typography.bodyTwo, flexShrink: 1 },
});

/**
 * Just the fields the label reads, so that a whole card can be spread into it.
 */
type Order = Pick<OrderCardProps, 'isTableService' | 'orderCollectionType' | 'checkoutResponse'>;

/** How the customer gets the order. */
export function OrderTypeLabel({ isTableService, orderCollectionType, checkoutResponse }: Order) {
  // Table service is tested first and wins over whatever collection type the order carries.
  if (isTableService) {
    const { tableNumber } = checkoutResponse.order;
    return (
      <IconLine
        icon={icons.icon_table}
        text={t('RecentOrders:tableServiceLabel', { tableNumber })}
      />
    );
  }
  // Pickup is the fallback: any collection type other than DELIVERY, even a missing one, gets its
  // label.
  return orderCollectionType === CollectionType.DELIVERY ? (
    <IconLine icon={icons.icon_delivery} text={t('RecentOrders:deliveryLabel')} />
  ) : (
    <IconLine icon={icons.icon_pickup} text={t('RecentOrders:pickupAtLabel')} />
  );
}
