import { useIsFocused } from '@react-navigation/native';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { socialActions } from '@zor/common/data/social/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { upsellActions } from '@zor/common/data/upsell/slice';
import { UpsellType } from '@zor/common/domain/types/config';
import { engagement } from '@zor/common/platform/engagement';
import { useCallback, useEffect } from 'react';

import { useOrderCache } from '../orders/cache/useOrderCache';
import { useNearestRestaurants } from './useNearestRestaurants';

/** Loads what the home screen needs; the returned function brings it up to date. */
export function useHomeData() {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isOffline = useAppSelector((state) => state.user.isOffline);
  const hasPhoneNumber = useAppSelector((state) => !!state.user.profile?.phoneNumber);
  const refreshPosition = useNearestRestaurants();
  const { fetchOrderCache } = useOrderCache();

  useEffect(() => {
    dispatch(dashboardActions.getMobileAppConfig());
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.PRECART));
    // Early: in a cart that is open already they would push the total away.
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.INCART));
    dispatch(dashboardActions.setRecentOrderToAddToCart(null));
  }, [dispatch]);

  useEffect(() => {
    // Where a social sign-in was to lead.
    if (isSignedIn) dispatch(socialActions.setNavigatesTo(undefined));
  }, [dispatch, isSignedIn]);

  useEffect(() => {
    // Who comes back has given up what the coffee card or a reward was to lead to.
    if (isFocused && getState().menu.needScrollToHotDrinks) {
      dispatch(MenuActions.needScrollToHotDrinks(false));
    }
  }, [dispatch, getState, isFocused]);

  const refresh = useCallback(() => {
    engagement.requestContentCardsRefresh();
    void refreshPosition();
    void fetchOrderCache();
  }, [refreshPosition, fetchOrderCache]);

  useEffect(() => {
    // Offline or not, member or guest: that decides which copy of the orders is brought back.
    if (isFocused) refresh();
  }, [isFocused, refresh, isOffline, hasPhoneNumber]);
  return refresh;
}
