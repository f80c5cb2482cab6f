/*
 * Shows a store's delivery duration and fee on one row and its distance on a second. Duration and
 * distance are optional: the row or piece that lacks its value is left out, while the fee is
 * always written.
 */
import { Image, StyleSheet, View } from 'react-native';

import { formatDeliveryDuration } from '../../domain/order/orderLabels';
import type { DeliveryStoreResult } from '../../domain/types/delivery';
import { icons } from '../artwork/icons';
import { AppText } from '../text/AppText';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type StoreDeliveryInfoProps = {
  searchResult: DeliveryStoreResult;
  /** Writes the fee as short as it goes. */
  basicInfo: boolean;
};

export const StoreDeliveryInfo = ({ searchResult, basicInfo }: StoreDeliveryInfoProps) => {
  // A result without a fee counts as free delivery: `$0.00` in the full form, `$0` in the basic
  // one.
  const { deliveryFee = 0, deliveryDuration, distance } = searchResult;
  const duration = formatDeliveryDuration(deliveryDuration);
  // A fee of 4.5 stays the number and reads `$4.5` in the basic form; otherwise `toFixed` makes it
  // `$4.50`.
  const fee = basicInfo ? deliveryFee : deliveryFee.toFixed(2);
  // The bullet belongs to the duration and goes with it, so the row never starts with a separator.
  // `!!` turns an empty string into false, as React Native doesn't allow bare strings inside a
  // View.
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.iconBox}>
          <Image source={icons.icon_delivery_no_bg} resizeMode="contain" style={styles.icon} />
        </View>
        {!!duration && (
          <>
            <AppText style={CommonTypography.bodyTwo}>{duration}</AppText>
            <AppText style={CommonTypography.bodyTwo}>{basicInfo ? ' • ' : '•'}</AppText>
          </>
        )}
        <AppText style={CommonTypography.bodyTwo}>{`$${fee} Delivery fee`}</AppText>
      </View>
      {!!distance && (
        <View style={styles.row}>
          <View style={styles.iconBox}>
            <Image source={icons.icon_location_small} resizeMode="contain" style={styles.icon} />
          </View>
          <AppText style={CommonTypography.bodyTwo}>{distance}</AppText>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.ExtraThin },
  iconBox: { width: 20 },
  icon: { width: 15, height: 15 },
});
