import { useNavigation } from '@react-navigation/native';
import { abandonOrder } from '@zor/common/data/order/abandonOrder';
import { backEndTime } from '@zor/common/data/restaurant/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { FeatureFlags } from '@zor/common/platform/featureFlags';

import { navigate } from '../../navigation/navigate';
import { usePageQuestion } from '../../navigation/usePageQuestion';
import { gb } from '../flags/flagClient';
import { orderButtonTarget } from './orderButtonTarget';

/** Time for the dialog to leave: iOS opens nothing over a closing one. */
const DIALOG_CLOSING_MS = 500;

/** The order button with its dialog and sheet. All of it reads the store at the time it acts. */
export function useOrderButton() {
  const store = useAppStore();
  const navigation = useNavigation();
  const isLocationPermitted = useAppSelector((state) => state.user.locationPermissionGranted);
  const [isModalVisible, setModalVisible] = usePageQuestion();
  const [isBottomModalVisible, setBottomModalVisible] = usePageQuestion();
  if (isLocationPermitted && isBottomModalVisible) setBottomModalVisible(false);

  const startOrder = (force: boolean) => {
    // The dialog closes slowly enough for a link or the end of a session to lead elsewhere.
    if (!navigation.isFocused()) return;
    const { order, store: restaurants, user } = store.getState();
    const target = orderButtonTarget({
      isStoreSelected: !!restaurants.selectedStore,
      isDeliveryOn: gb.isOn(FeatureFlags.IN_APP_DELIVERY),
      isLocationPermitted: user.locationPermissionGranted,
      isSetupConfirmed: order.userConfirmedOrderSetup,
      orderInitialTime: order.orderInitialTime,
      now: backEndTime(restaurants.storeOrderTimeSlots),
      force,
    });
    if (target === 'Menu') navigate('Menu');
    else if (target === 'OrderSetup') navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
    else if (target === 'Restaurants') navigate('Restaurants', { previousScreen: 'Dashboard' });
    else setBottomModalVisible(true);
  };

  const closeModalAndStartOrder = (force: boolean) => {
    setModalVisible(false);
    setTimeout(startOrder, DIALOG_CLOSING_MS, force);
  };

  return {
    isModalVisible,
    isBottomModalVisible,
    onModalClose: setModalVisible,
    onBottomModalClose: setBottomModalVisible,
    onOrderPress: () => {
      if (store.getState().cart.items.length > 0) setModalVisible(true);
      else startOrder(false);
    },
    keepCart: () => closeModalAndStartOrder(false),
    abandonOrder: () => {
      abandonOrder(store, gb.isOn(FeatureFlags.COFFEE_LOYALTY));
      closeModalAndStartOrder(true);
    },
  };
}
