/*
 * Offers three ways to a restaurant: searching, ordering again from the last one, and sharing the
 * location. Depending on `withDelivery` and the handlers given, they end in host callbacks, in
 * navigation or in both. The store is read when a handler runs, not subscribed to, so the arrival
 * of the restaurant list does not by itself render the content again. The bottom sheet wraps this
 * same content and sets its height.
 */
import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import { type PointInRegion, storeActions } from '@zor/common/data/restaurant/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import { getStoreById } from '@zor/common/domain/restaurant/restaurants';
import type { PlacedOrderStore } from '@zor/common/domain/types/order';
import { askLocationPermission, type UserPosition } from '@zor/common/platform/location';
import { monitoring } from '@zor/common/platform/monitoring';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { AppText } from '@zor/common/ui/text/AppText';
import { Image, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { navigate } from '../../../navigation/navigate';
import { AppleShareLocationButton } from './AppleShareLocationButton';
import { FindRestaurantSheetStyles as styles } from './findRestaurantSheetStyles';
import { ShareLocationButton } from './ShareLocationButton';
import { useIsShown } from './useIsShown';

interface FindRestaurantProps {
  /** The host closes the sheet or, in the order set-up, goes on with pickup. */
  onPressButton: () => void;
  lastStore?: PlacedOrderStore;
  /** The order set-up decides where each way leads, so the sheet navigates nowhere. */
  withDelivery?: boolean;
  /**
   * Used only together with `withDelivery`; otherwise the order is set up here.
   */
  handleUseLastStore?: () => void;
  handleUseNearestStore?: (position: PointInRegion) => void;
}

export function FindRestaurant({
  onPressButton,
  lastStore,
  withDelivery = false,
  handleUseLastStore,
  handleUseNearestStore,
}: FindRestaurantProps) {
  const store = useAppStore();
  const isShown = useIsShown();

  const searchRestaurant = () => {
    // `onPressButton` runs in both cases, so in the order set-up the host is the one to go on from
    // here.
    if (!withDelivery) navigate('Restaurants', { previousScreen: 'Dashboard' });
    onPressButton();
  };

  const orderFromLastStore = ({ id, name }: PlacedOrderStore) => {
    // Returns early, so neither `onPressButton` nor the navigation below runs when the host takes
    // over.
    if (withDelivery && handleUseLastStore) return handleUseLastStore();
    monitoring.addAction('Call selectStoreById from the FindRestaurant component', { store: name });
    const { stores, getStoresLoading } = store.getState().store;
    // The ids are compared as numbers: '12' from the placed order becomes 12 for the lookup.
    const known = getStoreById(Number(id), stores);
    if (known) setUpOrder(store, known);
    else if (stores.length === 0) {
      // With an empty list the id is kept, and the restaurant is picked once the list arrives. A
      // load already under way is not started a second time.
      if (!getStoresLoading) store.dispatch(storeActions.getStores());
      store.dispatch(storeActions.selectStoreById({ storeId: id }));
    }
    // Also reached while the list is still loading, so the order set-up can open before the
    // restaurant is known.
    onPressButton();
    navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
  };

  // The iOS button calls this directly, the other one by way of `onFinish`. The search needs no
  // coordinates passed on, as `ShareLocationButton` has already dispatched them for sorting.
  const applyCoodinate = (latitude: number, longitude: number) =>
    handleUseNearestStore
      ? handleUseNearestStore({ latitude, longitude, version: getRegion() })
      : searchRestaurant();

  // Outside the order set-up, a granted permission is enough to open the search, even if no
  // position could be read. Inside it only a position leads on; without one the sheet stays as it
  // is.
  const onFinish = async (position?: UserPosition) => {
    // `ShareLocationButton` stores the permission before it calls back, so this reads the new
    // answer.
    const isKnown = !!position || store.getState().user.locationPermissionGranted;
    // After a refusal Android may still ask once more.
    const isGranted = isKnown || ((await askLocationPermission()) && isShown());
    if (isGranted && !withDelivery) searchRestaurant();
    else if (position) applyCoodinate(position.coords.latitude, position.coords.longitude);
  };

  return (
    <View style={styles.page}>
      <AppText role="heading" style={styles.sectionTitle}>
        {t('StoreSearch:findRestaurantTitle')}
      </AppText>
      <View style={styles.secondaryButtonContainer}>
        <SecondaryButton
          buttonName={t('StoreSearch:searchForRestaurantBtn').toUpperCase()}
          icon={<Image source={icons.icon_search} style={styles.icon} />}
          onClick={searchRestaurant}
        />
      </View>
      {lastStore && (
        <View style={styles.secondaryContainer}>
          <AppText style={styles.subSectionTitle}>{t('StoreSearch:lastOrderedFromTitle')}</AppText>
          <SecondaryButton
            buttonName={lastStore.name.toUpperCase()}
            icon={<Image source={icons.icon_location_small} style={styles.icon} />}
            onClick={() => orderFromLastStore(lastStore)}
          />
        </View>
      )}
      <View style={styles.secondaryContainer}>
        <AppText style={styles.subSectionTitle}>{t('StoreSearch:findClosestZOR')}</AppText>
        {operatingSystem.name === 'ios' ? (
          <AppleShareLocationButton onPress={applyCoodinate} onNoPosition={onFinish} />
        ) : (
          <ShareLocationButton
            title={t('StoreSearch:shareCurrentLocation').toUpperCase()}
            icon={<Image source={appIcons.icon_share_location} style={styles.navIcon} />}
            onAskForLocationPermissionComplete={onFinish}
          />
        )}
      </View>
    </View>
  );
}

interface FindRestaurantSheetProps extends FindRestaurantProps {
  isVisible: boolean;
  onClose: () => void;
}

/** `FindRestaurant` rising from the bottom of the screen; the last restaurant takes more room. */
export function FindRestaurantSheet({ isVisible, onClose, ...content }: FindRestaurantSheetProps) {
  return (
    <BottomModal visible={isVisible} onCloseModal={onClose}>
      <View style={{ width: '100%', height: content.lastStore ? 330 : 240 }}>
        <FindRestaurant {...content} />
      </View>
    </BottomModal>
  );
}
