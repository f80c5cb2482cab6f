/*
 * Lays out the finder page: a search bar on top, and below it the search results, the map or the
 * list. All state comes in through `finder`, and taps go back out through its functions or the two
 * store callbacks. Loading and errors are settled first, then the focus of the search field, and
 * only then the chosen view. List and map receive the same stores, so the filter above them acts
 * on both.
 */
import { RestaurantsViewType } from '@zor/common/domain/restaurant/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { StoreFilter } from './StoreFilter';
import { StoreResult } from './StoreResult';
import { StoreSearch } from './StoreSearch';
import { StoresList } from './StoresList';
import { StoresMap } from './StoresMap';
import { ToggleStoresView } from './ToggleStoresView';
import type { Finder } from './useFinder';

interface RestaurantsProps {
  /**
   * Owns the search text, the focus, the selected tags and the view, so these outlast the parts of
   * the page that come and go.
   */
  finder: Finder;
  /**
   * Separate from finder, so the parent decides what counts as loading.
   */
  isLoading: boolean;
  /** The map may move to the customer. */
  isUserLocationKnown: boolean;
  /** A new key starts the map anew. */
  mapKey?: number;
  /** Ordering with delivery inside the app: the cards have room for a distance. */
  withDelivery?: boolean;
  /**
   * For the button or card of a restaurant in the list or on the map.
   */
  handleOrder: (store: StoreRecord) => void;
  /**
   * For a restaurant picked among the search results, which may lead elsewhere than handleOrder.
   */
  onSelectStore: (store: StoreRecord) => void;
}

export function Restaurants({
  finder,
  isLoading,
  isUserLocationKnown,
  mapKey,
  withDelivery = false,
  handleOrder,
  onSelectStore,
}: RestaurantsProps) {
  const { search, error, stores, location, storeSearchLocation, activeView } = finder;
  const isMap = activeView === RestaurantsViewType.MAP;
  // The props that list and map have in common. A searched location is reduced to a yes or no
  // here; the map also gets the point itself.
  const shared = { stores, withDelivery, handleOrder, searchResultApply: !!storeSearchLocation };

  // Called as a function and not rendered as a component: a component defined here would be a new
  // type on each render, and React would mount the map afresh every time. The filter comes before
  // the map in the tree, so on the map it needs its zIndex to lie on top.
  const places = () => (
    <View style={styles.places}>
      <View style={isMap && styles.floating}>
        <StoreFilter
          storeTags={finder.storeTags}
          selectedTags={finder.selectedTags}
          onSelectedUpdate={finder.handleUpdateSelectedTag}
        />
      </View>
      {isMap ? (
        <StoresMap
          key={mapKey}
          {...shared}
          isUserLocationKnown={isUserLocationKnown}
          location={location}
          storeSearchLocation={storeSearchLocation}
          showToast={finder.handleSetMessageToast}
        />
      ) : (
        <StoresList {...shared} location={location} />
      )}
    </View>
  );
  // An error takes the place of both results and stores, while the search bar stays usable.
  const content = () => {
    if (error) {
      // An error without a message, or with an empty one, gets the general text.
      const message = error.message || t('StoreSearch:noStoresErrorMessage');
      return (
        <View style={styles.places}>
          <ErrorView heading={error.heading} message={message} onTryAgain={finder.reload} />
          <LoadingScreen loading={isLoading} />
        </View>
      );
    }
    // While the field has focus, list and map are unmounted. Their own state, such as the selected
    // pin or the opened sections, starts anew when they return.
    return search.isFocused ? (
      <StoreResult {...search} onSelectedStore={onSelectStore} />
    ) : (
      places()
    );
  };

  // Without an error, loading replaces the whole page, search bar included. After "try again" the
  // error is still set, so the page stays and content() shows the loading screen along with the
  // error.
  if (isLoading && !error) {
    return (
      <View style={styles.page}>
        <LoadingScreen loading />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <View style={styles.searchBar}>
        <StoreSearch {...search} />
        {!search.isFocused && (
          <ToggleStoresView activeView={activeView} onViewChange={finder.toggleViewType} />
        )}
      </View>
      {content()}
    </View>
  );
}

/**
 * `places` has to fill the rest of the page, because the list and the map inside it stretch to
 * their parent and have no height of their own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  searchBar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginTop: Spacing.Thin,
    gap: Spacing.Thin,
    paddingHorizontal: Spacing.Light,
  },
  places: { flex: 1 },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
