import { useIsFocused } from '@react-navigation/native';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { socialActions } from '@zor/common/data/social/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { upsellActions } from '@zor/common/data/upsell/slice';
import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { userActions } from '@zor/common/data/user/slice';
import { getRegion } from '@zor/common/domain/region';
import { UpsellType } from '@zor/common/domain/types/config';
import { engagement } from '@zor/common/platform/engagement';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { useCallback, useEffect } from 'react';

import { useIsAppActive } from '../../navigation/useIsAppActive';
import { useOrderCache } from '../orders/cache/useOrderCache';
import { useCurrentOrders } from './useCurrentOrders';

/** Keeps the restaurants in the order of their distance until one has been chosen to order from. */
function useNearestRestaurants() {
  const dispatch = useAppDispatch();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const isPermitted = useAppSelector((state) => state.user.locationPermissionGranted);
  // Nothing until there is a list to sort: the home page would be drawn again for each change.
  const position = useAppSelector(({ store, order, user }) =>
    !store.stores.length || store.getStoresLoading || order.userConfirmedOrderSetup
      ? null
      : user.location,
  );

  const refreshPosition = useCallback(async () => {
    const found = await getUserLocation();
    if (!found) return;
    const { latitude, longitude } = found.coords;
    dispatch(userActions.setLocation({ latitude, longitude }));
  }, [dispatch]);

  useEffect(() => {
    if (isPermitted) void refreshPosition();
  }, [isPermitted, refreshPosition]);

  useEffect(() => {
    if (!position?.latitude || !position.longitude) return;
    dispatch(storeActions.sortStoresByDistance({ ...position, version: getRegion() }));
    if (isDeliveryOn) {
      monitoring.addAction('Call setNearestStoreAsSelected from the Dashboard container');
    }
  }, [dispatch, position, isDeliveryOn]);

  return refreshPosition;
}

/** Loads what the home screen needs; the returned function brings it up to date. */
export function useHomeData() {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const isSeen = useIsAppActive() && isFocused;
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isOffline = useAppSelector((state) => state.user.isOffline);
  const hasPhoneNumber = useAppSelector((state) => !!state.user.profile?.phoneNumber);
  const refreshPosition = useNearestRestaurants();
  const { fetchOrderCache } = useOrderCache();
  const askForOrders = useCurrentOrders(isSeen);

  useEffect(() => {
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.PRECART));
    // Early: in a cart that is open already they would push the total away.
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.INCART));
  }, [dispatch]);

  useEffect(() => {
    // Where a social sign-in was to lead: it is still on its way there while another screen is open.
    if (isFocused && isSignedIn) dispatch(socialActions.setNavigatesTo(undefined));
  }, [dispatch, isFocused, isSignedIn]);

  const refresh = useCallback(() => {
    const { getMobileAppConfigError, mobileAppConfig } = getState().dashboard;
    if (getMobileAppConfigError && !mobileAppConfig) {
      dispatch(dashboardActions.getMobileAppConfig());
    }
    engagement.requestContentCardsRefresh();
    void refreshPosition();
    void fetchOrderCache();
    askForOrders();
  }, [dispatch, getState, refreshPosition, fetchOrderCache, askForOrders]);

  useEffect(() => {
    // Offline or not, member or guest: that decides which copy of the orders is brought back.
    if (isSeen) refresh();
  }, [isSeen, refresh, isOffline, hasPhoneNumber]);
  return refresh;
}
