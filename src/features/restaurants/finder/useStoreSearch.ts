/*
 * Keeps the text and focus of the search box, and sends searches to the app store, from which it
 * reads the result back. `setSearchText` alone searches nothing: the caller also has to call
 * `handleStoreSearch`, which waits for a pause in typing. Mounting drops an earlier searched place
 * and queues an empty search.
 */
import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import type { GeoPoint, PlacePrediction, StoreRecord } from '@zor/common/domain/types/restaurant';
import { AppSettings } from '@zor/common/platform/config';
import { useEffect, useRef, useState } from 'react';

const SEARCH_DELAY = 1000;

/** The search box and its results. `stores` are the restaurants among which it looks. */
export const useStoreSearch = (stores: StoreRecord[], location?: GeoPoint) => {
  const store = useAppStore();
  const [searchText, setSearchText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const searchResult = useAppSelector((state) => state.store.searchResult);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clearing the search sorts them by other distances before it looks again.
  const shown = useRef(stores);
  useEffect(() => {
    shown.current = stores;
  }, [stores]);
  const version = getRegion();
  const apiKey = AppSettings.googleMapsKey;

  const handleStoreSearch = (text: string) => {
    // Each call cancels the one before, so several letters typed within a second send a single
    // request.
    clearTimeout(pending.current);
    pending.current = setTimeout(() => {
      // `shown.current` is read when the timer fires and so includes a filter or sort made during
      // the wait; text and location are those of the call.
      const request = { searchText: text, location, version, stores: shown.current, apiKey };
      store.dispatch(storeActions.storeSearch(request));
    }, SEARCH_DELAY);
  };

  const onClearSearch = () => {
    store.dispatch(storeActions.setStoreSearchLocation(null));
    // Without a location the list keeps the order it has.
    if (location) store.dispatch(storeActions.sortStoresByDistance({ ...location, version }));
  };

  // What an earlier visit left behind goes.
  useEffect(() => {
    onClearSearch();
    handleStoreSearch('');
    // Leaving within the second cancels the search that is still waiting.
    return () => clearTimeout(pending.current);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    searchText,
    setSearchText,
    isFocused,
    setFocused,
    searchResult,
    handleStoreSearch,
    onClearSearch,
    onSelectedRegion: ({ placeId }: PlacePrediction) =>
      store.dispatch(storeActions.googlePlaceDetailSearch({ placeId, apiKey, version })),
  };
};
