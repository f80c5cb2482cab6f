/*
 * Shows the restaurants as pins on a clustered map, with a card for the selected one at the
 * bottom. The stores become pins, a tapped pin sets the selected id, and the id leads back to the
 * store for the card. The visible area comes from a searched place if there is one, else from the
 * customer's position after a short delay. The first store's distance also decides whether to warn
 * that nothing is near, so the order of the stores matters.
 */
import { getRegion } from '@zor/common/domain/region';
import { StoresTestingId } from '@zor/common/domain/restaurant/constants';
import type { MapArea } from '@zor/common/domain/map/mercator';
import type { GeoPoint, StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { PinMap } from '@zor/common/ui/map/PinMap';
import type { MapPin } from '@zor/common/ui/map/pinMapProps';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BasicStoreDetails } from './BasicStoreDetails';
import { isFarAway, mapTarget, thresholdFor } from './mapTarget';

interface StoresMapProps {
  stores: readonly StoreRecord[];
  isUserLocationKnown: boolean;
  location?: GeoPoint;
  storeSearchLocation: GeoPoint | null;
  /**
   * The title is optional: a call without one is made on each selection.
   */
  showToast: (title?: string) => void;
  handleOrder: (store: StoreRecord) => void;
  withDelivery?: boolean;
}

/** The whole country is seen for a moment before the map moves to the customer. */
const MOVE_DELAY = 1000;

/**
 * Returns a list of one pin or none, so that flatMap can drop stores without a position. The index
 * counts stores, not pins: if the second of three has no coordinates, the test ids end in 0 and 2.
 */
const toPin = (store: StoreRecord, index: number, selectedId?: number): MapPin[] => {
  const { id, name, latitude, longitude } = store;
  if (!latitude || !longitude) return [];
  // The selected pin gets another picture and a size of 50 instead of 30.
  const isSelected = id === selectedId;
  return [
    {
      id: String(id),
      label: name,
      latitude: Number(latitude),
      longitude: Number(longitude),
      picture: isSelected ? images.pin_rounded_selected : images.pin_rounded_default,
      size: isSelected ? 50 : 30,
      isSelected,
      testId: `${StoresTestingId.mapPin}_${index}`,
    },
  ];
};

export function StoresMap({
  stores,
  isUserLocationKnown,
  location,
  storeSearchLocation,
  showToast,
  handleOrder,
  withDelivery,
}: StoresMapProps) {
  const region = getRegion();
  const [selectedId, setSelectedId] = useState<number>();
  // Looked up among the present stores on each render. When a filter removes the selected store,
  // the card vanishes with it, and it returns if the store comes back while the id is still set.
  const selected = stores.find(({ id }) => id === selectedId);
  // Rebuilt only for new stores or another selection, so other renders hand the same array to the
  // map.
  const pins = useMemo(
    () => stores.flatMap((store, index) => toPin(store, index, selectedId)),
    [stores, selectedId],
  );

  // Both are needed: permission can be given before a position is there, and a known position
  // alone does not allow the move.
  const canMove = isUserLocationKnown && !!location;
  const [customerArea, setCustomerArea] = useState<MapArea>();
  // Once: a filter must not take the map back from where the customer has moved it.
  const moveToCustomer = useEffectEvent(() =>
    setCustomerArea(mapTarget(region, stores.at(0), null, location)),
  );
  // Depends on canMove alone; the effect event reads the latest stores and location when the timer
  // fires without restarting it. If the map unmounts or canMove ends within the second, the timer
  // is cancelled.
  useEffect(() => {
    if (!canMove) return;
    const timer = setTimeout(() => moveToCustomer(), MOVE_DELAY);
    return () => clearTimeout(timer);
  }, [canMove]);

  // Takes the first store as the measure. With an empty list, isFarAway is asked with undefined.
  const isFar = isFarAway(stores.at(0)?.distance, region);
  const isSearched = !!storeSearchLocation;
  // A ref and not state, since it must not cause a render. It lasts as long as this map is
  // mounted, so a map started with a new key may warn again.
  const hasWarned = useRef(false);
  useEffect(() => {
    if (!isFar || hasWarned.current) return;
    // Set before the toast, so a later change of the texts' inputs or of showToast cannot repeat
    // the warning.
    hasWarned.current = true;
    const distanceThreshold = thresholdFor(region);
    showToast(
      isSearched
        ? t('StoreSearch:alertNoResultsNearby', { distanceThreshold })
        : t('StoreSearch:alertNoRestaurantsNearby', { distanceThreshold }),
    );
  }, [isFar, isSearched, region, showToast]);

  const { bottom } = useSafeAreaInsets();
  // Pins carry their id as text, so Number() restores it for the comparison with the store's id. A
  // tap on the bare map passes nothing, which clears the selection and closes the card.
  const select = (id?: number) => {
    setSelectedId(id);
    showToast();
  };

  // A searched place wins over the customer's area. With neither, mapTarget gets null for the
  // place, which is the view before the move. The popup's paddingBottom replaces the general
  // padding on that side: Spacing.Thin plus the safe area's inset.
  return (
    <View style={styles.map}>
      <PinMap
        area={(!isSearched && customerArea) || mapTarget(region, stores.at(0), storeSearchLocation)}
        pins={pins}
        isClustered
        showsCustomer={isUserLocationKnown}
        customer={location}
        coveredAbove={FILTER_HEIGHT}
        onPressPin={(id) => select(Number(id))}
        onPressMap={() => select()}
        testId={StoresTestingId.storesMapContainer}
      />
      {selected && (
        <View style={[styles.popup, { paddingBottom: Spacing.Thin + bottom }]}>
          <CardSticker>
            <BasicStoreDetails
              store={selected}
              handleOrder={handleOrder}
              showAddress
              withDelivery={withDelivery}
            />
          </CardSticker>
        </View>
      )}
    </View>
  );
}

/** The filter row lies over the map's upper edge. */
const FILTER_HEIGHT = 48;

/**
 * The popup is tied to the left, right and bottom edges, so its height follows the card and the
 * map above it stays free for touches.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  popup: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: Spacing.Thin },
});
