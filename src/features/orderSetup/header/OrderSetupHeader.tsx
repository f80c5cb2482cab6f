import { CollectionType } from '@zor/common/domain/order/constants';
import {
  displayOrderType,
  formatDeliveryDuration,
  getFormattedOrderTime,
  timeOfLaterDelivery,
} from '@zor/common/domain/order/orderLabels';
import { getRegion } from '@zor/common/domain/region';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';
import type { DeliveryDuration } from '@zor/common/domain/types/delivery';
import type { StoreOpenStatus } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { StoreStatus } from '@zor/common/ui/restaurant';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

interface OrderSetupHeaderProps {
  storeName: string;
  storeOpenTime: StoreOpenStatus;
  distance: string;
  orderCollectionType: CollectionType;
  orderASAP: boolean;
  /** Epoch milliseconds. */
  orderTime?: number | null;
  tableNumber?: string | null;
  timeZone: ZoneName;
  deliveryDuration?: DeliveryDuration;
  deliveryFee?: number;
  deliveryAddress?: string;
  navigateToOrderSetup: () => void;
}

const typeIcons = {
  [CollectionType.DELIVERY]: { source: icons.icon_delivery, id: 'Delivery' },
  [CollectionType.PICK_UP]: { source: icons.icon_pickup, id: 'PickupIcon' },
  [CollectionType.DRIVE_THRU]: { source: icons.icon_pickup, id: 'PickupIcon' },
  [CollectionType.TABLE_SERVICE]: { source: icons.icon_table, id: 'TableServiceIcon' },
};

interface Caption {
  id: string;
  text: string;
}

/** What stands behind the order type. */
const captionsOf = ({
  orderCollectionType,
  orderASAP,
  orderTime,
  tableNumber,
  timeZone,
  deliveryDuration,
  deliveryFee,
}: OrderSetupHeaderProps): Caption[] => {
  switch (orderCollectionType) {
    case CollectionType.DELIVERY: {
      const laterTime = timeOfLaterDelivery(orderTime, timeZone);
      // A day leaves less room.
      const feeName = laterTime ? 'fee' : 'Delivery fee';
      const fee = deliveryFee === undefined ? undefined : `$${deliveryFee} ${feeName}`;
      const parts = [laterTime ?? formatDeliveryDuration(deliveryDuration), fee].filter(Boolean);
      return orderTime ? [{ id: 'orderTime', text: parts.join(' •  ') }] : [];
    }
    case CollectionType.TABLE_SERVICE:
      return tableNumber ? [{ id: 'orderTableNumber', text: `Table ${tableNumber}` }] : [];
    default:
      return [
        ...(orderASAP ? [{ id: 'orderASAP', text: t('OrderManagement:asapEstLabelTime') }] : []),
        ...(orderTime
          ? [{ id: 'orderTime', text: getFormattedOrderTime(orderTime, timeZone) }]
          : []),
      ];
  }
};

/**
 * The order set-up in a few lines; a press leads to the set-up. Most changes of an order leave it as
 * it is. The opening time, asked for every minute, brings it over midnight.
 */
export const OrderSetupHeader = memo(function OrderSetupHeader(props: OrderSetupHeaderProps) {
  const { storeName, storeOpenTime, distance, orderCollectionType, orderTime } = props;
  const isDelivery = orderCollectionType === CollectionType.DELIVERY;
  const typeIcon = typeIcons[orderCollectionType];
  return (
    <PressableOpacity
      role="button"
      onPress={props.navigateToOrderSetup}
      style={styles.block}
      {...testId('OrderSetupHeader')}
    >
      <View style={styles.rows}>
        <View style={styles.row}>
          <Image source={icons.icon_location} style={styles.icon} />
          <AppText numberOfLines={1} style={styles.name} {...testId('storeName')}>
            {isDelivery ? props.deliveryAddress : storeName}
          </AppText>
          {!isDelivery && !!distance && (
            <AppText style={Typography.bodyTwo} {...testId('distance')}>
              {distance}
            </AppText>
          )}
        </View>
        {storeOpenTime.isOpen || orderTime ? (
          <View style={styles.row}>
            <Image source={typeIcon.source} style={styles.icon} {...testId(typeIcon.id)} />
            <AppText style={Typography.bodyTwoBold} {...testId('orderType')}>
              {displayOrderType(orderCollectionType, getRegion())}
            </AppText>
            {captionsOf(props).map(({ id, text }) => (
              <AppText
                key={id}
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                style={styles.caption}
                {...testId(id)}
              >
                {text}
              </AppText>
            ))}
          </View>
        ) : (
          <StoreStatus {...storeOpenTime} />
        )}
      </View>
      <Image source={icons.icon_edit} style={styles.icon} {...testId('EditIcon')} />
    </PressableOpacity>
  );
});

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Light,
    gap: Spacing.Light,
  },
  rows: { flex: 1, minWidth: 0, gap: Spacing.ExtraThin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular, resizeMode: 'contain' },
  name: { ...Typography.bodyBold, flexShrink: 1 },
  caption: { ...Typography.bodyTwo, flexShrink: 1 },
});
