import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { BottomSheetWithScroll } from '@zor/common/ui/sheet/BottomSheetWithScroll';
import { testId } from '@zor/common/ui/testId';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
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

/** The restaurant on a map, and a sheet that tells about it. */
export function OrderSetupFrame({ children, footer }: OrderSetupFrameProps) {
  const { selectedStore, storeOpenTime } = useAppSelector((state) => state.store);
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
      <View style={styles.body}>
        <View style={styles.map} {...testId('OrderSetupMapContainer')}>
          <OrderSetupMap store={selectedStore} />
        </View>
        <BottomSheetWithScroll
          snapPoints={['40%', '65%', '80%', '100%']}
          index={2}
          spaceBelow={footer ? 2 * Spacing.Thick : Spacing.Regular}
        >
          <View style={styles.content}>
            <OrderSetupStoreDetails
              selectedStore={selectedStore}
              storeOpenTime={storeOpenTime}
              onChangeRestaurantClick={handleChangeRestaurant}
              onNavigateToStoreDetails={(store) => navigate('RestaurantDetails', { store })}
            />
            {children}
          </View>
        </BottomSheetWithScroll>
        {footer && <View style={styles.footer}>{footer}</View>}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1, overflow: 'hidden' },
  map: { height: '60%' },
  content: { paddingHorizontal: Spacing.Light, gap: Spacing.Light },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
