import { useAppSelector } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import { StoresTestingId } from '@zor/common/domain/restaurant/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { PinMap } from '@zor/common/ui/map/PinMap';
import { BottomSheetWithScroll } from '@zor/common/ui/sheet/BottomSheetWithScroll';
import { testId } from '@zor/common/ui/testId';
import { clipped } from '@zor/common/ui/theme/clipped';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import { OrderSetupStoreDetails } from '../form/OrderSetupStoreDetails';

interface OrderSetupFrameProps {
  /** The set-up itself, once a restaurant is selected. */
  children?: ReactNode;
  /** Over the sheet. */
  footer?: ReactNode;
}

/** Heights at which the sheet rests, in percent. */
const HEIGHTS = [40, 65, 80, 100];
const [LOW, , USUAL, FULL] = HEIGHTS.keys();
/** The strip by which the sheet is dragged. */
const HANDLE = 24;

/** Degrees by which the pin stands above the middle of the map: the sheet covers the lower part. */
const ABOVE_MIDDLE = 0.006;

const countries = {
  AU: { lat: -33, long: 135, latDelta: 50, longDelta: 50 },
  US: { lat: 28, long: -96, latDelta: 55, longDelta: 55 },
};

function OrderSetupMap({ selectedStore }: { selectedStore?: StoreRecord | null }) {
  if (!selectedStore?.latitude || !selectedStore.longitude) {
    return <PinMap area={countries[getRegion()]} pins={[]} />;
  }
  const { id, name } = selectedStore;
  const [lat, long] = [Number(selectedStore.latitude), Number(selectedStore.longitude)];
  return (
    <PinMap
      area={{ lat: lat - ABOVE_MIDDLE, long, latDelta: 0.025, longDelta: 0.025 }}
      pins={[
        {
          id: String(id),
          label: name,
          latitude: lat,
          longitude: long,
          picture: images.pin_yellow_large,
          testId: `${StoresTestingId.mapPin}_${id}`,
        },
      ]}
    />
  );
}

/** The restaurant on a map, and a sheet that tells about it. */
export function OrderSetupFrame({ children, footer }: OrderSetupFrameProps) {
  const { selectedStore, storeOpenTime } = useAppSelector((state) => state.store);
  const isMenuLoading = useAppSelector((state) => state.menu.loading);
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const [covered, setCovered] = useState(0);
  // Nobody may confirm a time that lies out of sight.
  const isTooHigh = room > 0 && HANDLE + needed + covered > (room * HEIGHTS[USUAL]) / 100;
  const opened = isTooHigh ? FULL : USUAL;

  const handleChangeRestaurant = () => {
    // The finder takes the place of this screen.
    goBack();
    navigate('Restaurants', { previousScreen: 'OrderSetup' });
  };
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Header
        title={t('OrderManagement:orderSetupTitle')}
        rightComponent={<CloseButton testID="CloseMenuButton" onPress={goBack} />}
      />
      <View style={styles.body} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        <View style={styles.map} {...testId('OrderSetupMapContainer')}>
          <OrderSetupMap selectedStore={selectedStore} />
        </View>
        <BottomSheetWithScroll
          snapPoints={HEIGHTS.map((percent) => `${percent}%`)}
          index={selectedStore ? opened : LOW}
          spaceBelow={covered + Spacing.Regular}
        >
          <View
            style={styles.content}
            onLayout={({ nativeEvent: { layout } }) =>
              setNeeded((highest) => Math.max(highest, layout.height))
            }
          >
            <OrderSetupStoreDetails
              selectedStore={selectedStore}
              storeOpenTime={storeOpenTime}
              onChangeRestaurantClick={handleChangeRestaurant}
              onNavigateToStoreDetails={(store) => navigate('RestaurantDetails', { store })}
            />
            {children}
          </View>
        </BottomSheetWithScroll>
        <View
          style={styles.footer}
          onLayout={({ nativeEvent }) => setCovered(nativeEvent.layout.height)}
        >
          {footer}
        </View>
        <LoadingScreen loading={isMenuLoading} />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1, ...clipped },
  map: { height: '60%' },
  content: { paddingHorizontal: Spacing.Light, gap: Spacing.Light },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
