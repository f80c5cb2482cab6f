/*
 * Draws the card for the store of a placed order: a map, the name and address, and buttons for
 * store details and directions. What depends on the address is worked out at the top of the
 * render, and one flag governs both the map and the directions button, so they appear or vanish
 * together. The component keeps no state of its own; presses and errors leave through the
 * callbacks it is given.
 */
import { joinFilled } from '@zor/common/domain/format/address';
import { OrderStatusTestingId } from '@zor/common/domain/order/constants';
import type { PlacedOrderStore } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { GetDirections } from '../../restaurants';

interface OrderStatusMapProps {
  storeAddress: PlacedOrderStore['address'];
  storeName: string;
  storeId: number;
  navigateToStoreDetails: () => void;
  /**
   * Receives a text that is already translated, not the error itself. Without it, a failure
   * reported by the directions button goes no further.
   */
  onError?: (message: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where to pick the order up. */
export function OrderStatusMap({
  storeAddress,
  storeName,
  storeId,
  navigateToStoreDetails,
  onError,
  containerStyle,
}: OrderStatusMapProps) {
  const { latitude, longitude, streetAddress, city, state, postcode } = storeAddress ?? {};
  // Missing coordinates and the number 0 count as no place. Without this check Number(undefined)
  // would pass NaN to the map, and String(undefined) would pass the word "undefined" to the
  // directions button.
  const hasPlace = !!latitude && !!longitude;
  // State and postcode are joined by a space first and then count as one part between commas: "1
  // High St", "Perth", "WA" and "6000" give "1 High St, Perth, WA 6000". An empty result hides the
  // address line below.
  const address = joinFilled([streetAddress, city, joinFilled([state, postcode], ' ')], ', ');
  return (
    <View style={[styles.box, containerStyle]} {...testId(OrderStatusTestingId.orderMap)}>
      <CardSticker>
        {hasPlace && <StaticMap lat={Number(latitude)} lng={Number(longitude)} />}
        <View style={styles.content}>
          <AppText style={Typography.titleTwo}>{storeName}</AppText>
          {!!address && <AppText style={Typography.bodyTwo}>{address}</AppText>}
          <View style={styles.buttons}>
            <View style={styles.button}>
              <TertiaryButton
                icon={icons.icon_alert}
                title={t('OrderManagement:moreInfoButton')}
                onClick={navigateToStoreDetails}
              />
            </View>
            {hasPlace && (
              <View style={styles.button}>
                <GetDirections
                  latitude={String(latitude)}
                  longitude={String(longitude)}
                  id={storeId}
                  name={storeName}
                  onError={() => onError?.(t('StoreSearch:directErrMsg'))}
                />
              </View>
            )}
          </View>
        </View>
      </CardSticker>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', minHeight: 200 },
  content: { padding: Spacing.Light, gap: Spacing.ExtraThin },
  buttons: { flexDirection: 'row', gap: Spacing.Thin, marginTop: Spacing.Thin },
  button: { flex: 1 },
});
