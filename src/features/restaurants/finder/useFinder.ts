/*
 * Joins the restaurant list, tag filter, view choice, search and tracking into one object from
 * which a finder is rendered. The list is loaded and sorted in the app store, then narrowed by
 * tags to `shown`, which goes both to the caller as `stores` and to `useStoreSearch`, so a search
 * looks only among restaurants that pass the filter. View and tags are local and start afresh with
 * each mount, while the list, the searched place and the toast live in the app store and outlast
 * the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import {
  filterLocationsPayload,
  searchLocationsPayload,
  viewLocationsPayload,
} from '@zor/common/analytics/payloads/locations';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { getRegion } from '@zor/common/domain/region';
import { RestaurantsViewType } from '@zor/common/domain/restaurant/constants';
import { filterStoreByTags } from '@zor/common/domain/restaurant/restaurants';
import type { GeoPoint, StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';

import { useStoreSearch } from './useStoreSearch';

const getStoreSearchViewType = (view: RestaurantsViewType) =>
  view === RestaurantsViewType.MAP ? 'Map' : 'List';

/** Sets the app-wide toast, or clears it. A failed list says what is wrong itself. */
const useMessageToast = () => {
  // The store is read at the moment of the call instead of subscribed to, so the callback keeps
  // its identity and can be an effect's dependency without setting that effect off.
  const store = useAppStore();
  return useCallback(
    (title?: string) => {
      if (store.getState().store.error) return;
      store.dispatch(userActions.setMessageToast(title ? { title } : null));
    },
    [store],
  );
};

/** Loads the restaurants whenever the screen is shown without any; the nearest come first. */
const useStoreList = (isFocused: boolean, location?: GeoPoint) => {
  const store = useAppStore();
  const { stores, getStoresLoading, error } = useAppSelector((state) => state.store);

  // Before the first frame, which would be empty.
  useLayoutEffect(() => {
    // Read fresh, and not listed as a dependency: a load that fails or ends empty doesn't run this
    // effect again, which would otherwise request the list in an endless loop.
    const list = store.getState().store;
    if (isFocused && list.stores.length === 0 && !list.getStoresLoading) {
      store.dispatch(storeActions.getStores());
    }
  }, [isFocused, store]);

  // Runs again when loading ends, so a position that arrives during the load still sorts the list
  // afterwards.
  useEffect(() => {
    // A searched place orders the list instead.
    if (!location || getStoresLoading || store.getState().store.storeSearchLocation) return;
    store.dispatch(storeActions.sortStoresByDistance({ ...location, version: getRegion() }));
  }, [location, getStoresLoading, store]);

  return {
    stores,
    error,
    isLoading: getStoresLoading,
    // Asks for the list without the checks above, so it also works while restaurants are present.
    reload: () => store.dispatch(storeActions.getStores()),
  };
};

/** What both finders share: the screen, and the pickup step of the order set-up. */
export const useFinder = (location: GeoPoint | undefined, previousScreen = '') => {
  const isFocused = useIsFocused();
  const { stores, ...list } = useStoreList(isFocused, location);
  const { storeTags, storeSearchLocation } = useAppSelector((state) => state.store);
  const handleSetMessageToast = useMessageToast();

  const [activeView, setActiveView] = useState<RestaurantsViewType>(RestaurantsViewType.LIST);
  const viewType = getStoreSearchViewType(activeView);
  const toggleViewType = () =>
    setActiveView(
      activeView === RestaurantsViewType.LIST ? RestaurantsViewType.MAP : RestaurantsViewType.LIST,
    );
  const hasPermission = useAppSelector((state) => state.user.locationPermissionGranted);
  // Tracks the first view and then each switch between map and list.
  useEffect(() => {
    AnalyticsInstance?.trackEvent(
      Events.ViewLocations,
      viewLocationsPayload(previousScreen, hasPermission ? 'True' : 'False', viewType),
    );
    // A permission given meanwhile is no new view.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [viewType]);

  const [selectedTags, setSelectedTags] = useState<string[]>([]);
  // The array stays the same until the tags or the list change, which matters because the effects
  // that take it compare by identity.
  const shown = useMemo(() => filterStoreByTags(selectedTags, stores), [selectedTags, stores]);
  // Before the effects of the map, whose warnings must stay.
  useLayoutEffect(() => {
    if (!isFocused) return;
    // Zero of twelve restaurants sets the message; zero of zero clears it, since the filter isn't
    // what emptied the list.
    const isFilteredOut = shown.length === 0 && stores.length > 0;
    handleSetMessageToast(isFilteredOut ? t('StoreSearch:alertNoFilteredResults') : undefined);
  }, [isFocused, shown, stores, handleSetMessageToast]);

  // `isSelected` is the state before the press: `true` takes the tag out, `false` appends it.
  const handleUpdateSelectedTag = (isSelected: boolean, tag: string) => {
    AnalyticsInstance?.trackEvent(Events.FilterLocations, filterLocationsPayload(tag, viewType));
    setSelectedTags((tags) =>
      isSelected ? tags.filter((selected) => selected !== tag) : [...tags, tag],
    );
  };

  const search = useStoreSearch(shown, location);
  // Sends the text that is in the search box at that moment, an empty string if nothing was typed.
  const trackChoice = ({ name }: StoreRecord) =>
    AnalyticsInstance?.trackEvent(
      Events.SearchLocations,
      searchLocationsPayload(search.searchText, name, viewType),
    );

  // `list` brings `error`, `isLoading` and `reload`; the unfiltered `stores` was taken out of it
  // above, so callers get the filtered ones.
  return {
    ...list,
    search,
    trackChoice,
    location,
    stores: shown,
    storeTags,
    selectedTags,
    handleUpdateSelectedTag,
    storeSearchLocation,
    activeView,
    toggleViewType,
    handleSetMessageToast,
  };
};

export type Finder = ReturnType<typeof useFinder>;
