import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { userActions } from '@zor/common/data/user/slice';
import { getRegion } from '@zor/common/domain/region';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { useCallback, useEffect } from 'react';

/** Keeps the restaurants in the order of their distance until one has been chosen to order from. */
export function useNearestRestaurants() {
  const dispatch = useAppDispatch();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const isPermitted = useAppSelector((state) => state.user.locationPermissionGranted);
  const isSetupConfirmed = useAppSelector((state) => state.order.userConfirmedOrderSetup);
  const isLoading = useAppSelector((state) => state.store.getStoresLoading);
  const count = useAppSelector((state) => state.store.stores.length);
  const position = useAppSelector((state) => state.user.location);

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
    if (isLoading || !count || isSetupConfirmed) return;
    dispatch(storeActions.sortStoresByDistance({ ...position, version: getRegion() }));
    if (isDeliveryOn) {
      monitoring.addAction('Call setNearestStoreAsSelected from the Dashboard container');
    }
  }, [dispatch, position, isLoading, count, isSetupConfirmed, isDeliveryOn]);

  return refreshPosition;
}
