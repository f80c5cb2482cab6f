import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { BottomSheetWithScroll } from '@zor/common/ui/sheet/BottomSheetWithScroll';
import { testId } from '@zor/common/ui/testId';
import { clipped } from '@zor/common/ui/theme/clipped';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import { OrderSetupStoreDetails } from '../form/OrderSetupStoreDetails';
import { OrderSetupMap } from './OrderSetupMap';

export interface OrderSetupFrameProps {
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

/** The restaurant on a map, and a sheet that tells about it. */
export function OrderSetupFrame({ children, footer }: OrderSetupFrameProps) {
  const { selectedStore, storeOpenTime } = useAppSelector((state) => state.store);
  const isMenuLoading = useAppSelector((state) => state.menu.loading);
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const [covered, setCovered] = useState(0);
  // Nobody may confirm a time that lies out of sight.
  const isTooHigh = HANDLE + needed + covered > (room * HEIGHTS[USUAL]) / 100;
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
          <OrderSetupMap store={selectedStore} />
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
