/*
 * Connects the finder to the app: it finds a starting position, feeds it to useFinder and turns
 * the customer's choices into navigation. A card leads to the order set-up, a search result to the
 * restaurant's details. The focus of the search field also decides which header button is shown:
 * back leaves the search, close leaves the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { selectRestaurant } from '../selectRestaurant';
import { readPosition } from './readPosition';
import { Restaurants } from './Restaurants';
import { useFinder } from './useFinder';

/** The position that the app knows, else the device's. */
const useLocation = () => {
  // Read once and without a subscription: the value only seeds the state below, so a later change
  // in the store does not move the finder.
  const { location: known } = useAppStore().getState().user;
  const [location, setLocation] = useState(known ?? undefined);
  // The effect depends on this yes or no and not on the point, so a new object with the same
  // meaning does not ask the device again. If the device yields no position, the value stays false
  // and no second attempt follows while the screen is mounted.
  const isKnown = !!location;
  useEffect(() => {
    if (!isKnown) void readPosition().then(setLocation);
  }, [isKnown]);
  return location;
};

/** The restaurant finder. */
export function RestaurantsContainer() {
  // The screen can be opened without params, hence the optional access below.
  const { params } = useRoute<RouteProp<StackRoutes, 'Restaurants'>>();
  const store = useAppStore();
  // This is the permission, not a position. The map therefore checks for a location as well before
  // it moves.
  const locationPermissionGranted = useAppSelector((state) => state.user.locationPermissionGranted);
  const location = useLocation();
  const finder = useFinder(location, params?.previousScreen);
  const { search, storeSearchLocation } = finder;

  // The choice is stored before navigating, so the order set-up opens with the restaurant already
  // selected.
  const handleOrder = (restaurant: StoreRecord) => {
    selectRestaurant(store, restaurant, 'Restaurants');
    navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
  };

  // Tracked here because only a choice among the search results comes this way; the cards go
  // through handleOrder.
  const onSelectStore = (restaurant: StoreRecord) => {
    finder.trackChoice(restaurant);
    navigate('RestaurantDetails', { store: restaurant });
  };

  // The map's key is the latitude of the searched place, else of the customer. When it changes,
  // React mounts a new map, which drops the selected pin and lets the map warn about distance
  // again.
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('StoreSearch:pageName')}
        leftComponent={search.isFocused && <BackButton onPress={() => search.setFocused(false)} />}
        rightComponent={!search.isFocused && <CloseButton onPress={goBack} />}
      />
      <Restaurants
        finder={finder}
        isLoading={finder.isLoading}
        isUserLocationKnown={locationPermissionGranted}
        mapKey={(storeSearchLocation ?? location)?.latitude}
        handleOrder={handleOrder}
        onSelectStore={onSelectStore}
      />
    </View>
  );
}
