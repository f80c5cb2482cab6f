import { useIsFocused, useRoute } from '@react-navigation/native';
import { largeOrderTimeSelector } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { buildFullAddress } from '@zor/common/domain/format/address';
import { ErrorModalState } from '@zor/common/domain/order/constants';
import { getRegion } from '@zor/common/domain/region';
import { withDistance } from '@zor/common/domain/restaurant/distances';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import type { RouteName } from '../../../navigation/routes';
import { TimeShiftedType } from '../time/timeShift';
import { useVerifyTime } from '../time/useVerifyTime';
import { useStoreOpenTime } from '../useStoreOpenTime';
import { OrderErrorModal } from './OrderErrorModal';
import { OrderSetupHeader } from './OrderSetupHeader';
import { TimeWasChangedModal } from './TimeWasChangedModal';

export function NoStoresNearby({ navigateToRestaurants }: { navigateToRestaurants: () => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Image source={icons.icon_location} style={styles.icon} />
        <AppText style={styles.title} {...testId('NoRestaurantsNearbyTitle')}>
          {t('OrderManagement:noRestaurantsNearbyTitle')}
        </AppText>
      </View>
      <AppText style={Typography.bodyTwo} {...testId('NoRestaurantsNearbyBody')}>
        {t('OrderManagement:noRestaurantsNearbyBody')}
      </AppText>
      <PrimaryBlackButton
        testId="ChooseRestaurantButton"
        buttonName={t('OrderManagement:chooseRestaurant')}
        onClick={navigateToRestaurants}
      />
    </View>
  );
}

export interface OrderSetupHeaderContainerProps {
  /** Where the order set-up leads once it is confirmed. */
  confirmNavigatesTo: RouteName;
  /** The customer chose to keep the order: the set-up opens by itself. */
  isSaveOrderModalPressed?: boolean;
  /** Takes the place of opening the order set-up. */
  navigateToOrderSetupFn?: () => void;
}

/** Time for the cart to close its dialog and leave the stack. */
const CART_LEAVING_MS = 500;

export function OrderSetupHeaderContainer({
  confirmNavigatesTo,
  isSaveOrderModalPressed = false,
  navigateToOrderSetupFn,
}: OrderSetupHeaderContainerProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const previousScreen = useRoute().name as RouteName;
  const { selectedStore, storeOpenTime } = useAppSelector((state) => state.store);
  const order = useAppSelector((state) => state.order);
  const customer = useAppSelector((state) => state.user.location);
  const { orderTime, delivery } = order;
  const shownTime = useAppSelector(largeOrderTimeSelector) ?? orderTime;
  const [shift, setShift] = useState<TimeShiftedType | null>(null);
  const isShiftShown = isFocused && shift !== null;

  useVerifyTime(setShift);
  useStoreOpenTime();

  // A time that the customer is being shown needs no second message.
  useEffect(() => {
    if (isShiftShown && orderTime) dispatch(orderActions.updateOrderInitialTime(orderTime));
  }, [dispatch, isShiftShown, orderTime]);

  const openOrderSetup = useCallback(
    () => navigate('OrderSetup', { confirmNavigatesTo }),
    [confirmNavigatesTo],
  );

  useEffect(() => {
    // Not cancelled: the cart with this header is gone by then.
    if (isSaveOrderModalPressed) setTimeout(openOrderSetup, CART_LEAVING_MS);
  }, [isSaveOrderModalPressed, openOrderSetup]);

  if (!selectedStore) {
    return (
      <NoStoresNearby navigateToRestaurants={() => navigate('Restaurants', { previousScreen })} />
    );
  }

  const timeZone = selectedStore.timeZoneInfo?.storeTimeZone;
  const closeOrderTimeChangedModal = () => {
    setShift(null);
    dispatch(orderActions.setShouldUpdateOrder(true));
    if (shift !== TimeShiftedType.KitchenClosed) return;
    // The back end may have refused the order for the same reason.
    dispatch(orderActions.setDisplayErrorModal(ErrorModalState.CLOSED));
    openOrderSetup();
    dispatch(orderActions.confirmOrderSetup(false));
  };
  return (
    <>
      <OrderErrorModal />
      <TimeWasChangedModal
        isVisible={isShiftShown}
        newTime={shownTime}
        storeTimeZone={timeZone}
        timeShiftedType={shift ?? TimeShiftedType.Default}
        closeOrderTimeChangedModal={closeOrderTimeChangedModal}
      />
      <OrderSetupHeader
        storeName={selectedStore.name}
        storeOpenTime={storeOpenTime}
        distance={withDistance(selectedStore, customer, getRegion()).distanceTextShort ?? ''}
        orderCollectionType={order.orderCollectionType}
        orderASAP={order.orderASAP}
        orderTime={shownTime}
        tableNumber={order.tableNumber}
        timeZone={timeZone}
        deliveryDuration={delivery?.deliveryDuration}
        deliveryFee={delivery?.quoteId ? delivery.fee : undefined}
        deliveryAddress={buildFullAddress(order.deliveryAddress, {
          businessName: delivery?.dropoffBusinessName,
          suiteAndFloor: delivery?.dropoffSuiteAndFloor,
        })}
        navigateToOrderSetup={navigateToOrderSetupFn ?? openOrderSetup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.Light, gap: Spacing.ExtraLight },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  title: { ...Typography.bodyBold, flex: 1 },
});
