import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import type { GeoPoint } from '@zor/common/domain/types/restaurant';
import { useEffect, useLayoutEffect } from 'react';

/** Loads the restaurants whenever the screen is shown without any; the nearest come first. */
export const useStoreList = (isFocused: boolean, location?: GeoPoint) => {
  const store = useAppStore();
  const { stores, getStoresLoading, error } = useAppSelector((state) => state.store);

  // Before the first frame, which would be empty.
  useLayoutEffect(() => {
    const list = store.getState().store;
    if (isFocused && list.stores.length === 0 && !list.getStoresLoading) {
      store.dispatch(storeActions.getStores());
    }
  }, [isFocused, store]);

  useEffect(() => {
    // A searched place orders the list instead.
    if (!location || getStoresLoading || store.getState().store.storeSearchLocation) return;
    store.dispatch(storeActions.sortStoresByDistance({ ...location, version: getRegion() }));
  }, [location, getStoresLoading, store]);

  return {
    stores,
    error,
    isLoading: getStoresLoading,
    reload: () => store.dispatch(storeActions.getStores()),
  };
};
