import { RestaurantsViewType } from '@zor/common/domain/restaurant/constants';
import type { GeoPoint, StoreRecord } from '@zor/common/domain/types/restaurant';
import { askLocationPermission } from '@zor/common/platform/location';
import { useEffect, useState } from 'react';

import { readPosition } from './readPosition';
import { Restaurants } from './Restaurants';
import { useFinder } from './useFinder';

interface WizardRestaurantsProps {
  /** Called with the restaurant that the customer picked, wherever that was. */
  handleSetStore: (store: StoreRecord) => void;
}

/** The finder as a step of the order set-up: without a header, and choosing leads nowhere by itself. */
export function WizardRestaurants({ handleSetStore }: WizardRestaurantsProps) {
  const [location, setLocation] = useState<GeoPoint>();
  const [hasLooked, setLooked] = useState(false);
  const finder = useFinder(location);

  const isMap = finder.activeView === RestaurantsViewType.MAP;
  const isKnown = !!location;
  const { stores } = finder;
  useEffect(() => {
    if (isKnown) return;
    const locate = async () => {
      // Only the map is worth a question.
      if (isMap && !(await askLocationPermission())) return;
      const found = await readPosition();
      if (found) setLocation(found);
      setLooked(true);
    };
    void locate();
  }, [isKnown, isMap, stores]);

  const choose = (store: StoreRecord) => {
    finder.trackChoice(store);
    handleSetStore(store);
  };

  return (
    <Restaurants
      finder={finder}
      // Later readings leave the list or map in place.
      isLoading={finder.isLoading || !hasLooked}
      isUserLocationKnown={isKnown}
      withDelivery
      handleOrder={choose}
      onSelectStore={choose}
    />
  );
}
