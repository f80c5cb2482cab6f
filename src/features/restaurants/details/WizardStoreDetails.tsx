/*
 * Renders the details of one restaurant inside the order set-up: a map, the name with a button for
 * choosing another, the distance, the address and then StoreFacts. The record comes in as a prop,
 * while the customer's position comes from the app's store. Both actions are callbacks of the
 * parent; nothing is chosen or ordered here.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import { withDistance } from '@zor/common/domain/restaurant/distances';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { AppText } from '@zor/common/ui/text/AppText';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { detailsStyles } from './detailsStyles';
import { StoreDetailsFrame } from './StoreDetailsFrame';
import { StoreFacts } from './StoreFacts';

interface WizardStoreDetailsProps {
  store: StoreRecord;
  handleOrderFromRestaurant: () => void;
  /**
   * Called by the button beside the name.
   */
  onChangeRestaurantClick: () => void;
  /** Lies over the lower left corner of the map. */
  mapPreview?: ReactNode;
}

/** The restaurant chosen in the order set-up, whose frame has the header. */
export function WizardStoreDetails({
  store,
  handleOrderFromRestaurant,
  onChangeRestaurantClick,
  mapPreview,
}: WizardStoreDetailsProps) {
  // The map needs both coordinates, and Number() turns them into the numbers StaticMap takes. The
  // preview is nested in the map's view, so a store without coordinates shows no preview either.
  const { latitude, longitude } = store;
  // Subscribes to the position, so the distance follows when the customer's location changes.
  const customer = useAppSelector((state) => state.user.location);
  // An empty distance text must not reach the view as it is, since React Native takes strings only
  // inside a text element; the double negation below makes it false instead.
  const { distanceText } = withDistance(store, customer, getRegion());
  return (
    <StoreDetailsFrame store={store} handleOrderFromRestaurant={handleOrderFromRestaurant}>
      {latitude && longitude && (
        <View style={detailsStyles.map}>
          <StaticMap lat={Number(latitude)} lng={Number(longitude)} />
          {mapPreview && <View style={detailsStyles.mapPreview}>{mapPreview}</View>}
        </View>
      )}
      <View style={detailsStyles.section}>
        <View style={detailsStyles.head}>
          <View style={detailsStyles.name}>
            <StoreHead store={store} />
          </View>
          <TertiaryButton
            title={t('StoreSearch:orderChangeStoreBtn')}
            onClick={onChangeRestaurantClick}
          />
        </View>
        {!!distanceText && <AppText style={detailsStyles.distance}>{distanceText}</AppText>}
        <StoreAddress {...store} />
      </View>
      <StoreFacts store={store} />
    </StoreDetailsFrame>
  );
}
