/*
 * Shows the restaurant from the route params and starts an order there. A press on the order
 * button is reported to analytics, hands the restaurant to selectRestaurant and opens the order
 * setup, which is told where to go once confirmed. StoreDetails only lays things out; both ways
 * off the screen, back and order, are given to it by the container.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { selectRestaurant } from '../selectRestaurant';
import { detailsStyles } from './detailsStyles';
import { StoreDetailsFrame } from './StoreDetailsFrame';
import { StoreFacts } from './StoreFacts';

interface StoreDetailsProps {
  store: StoreRecord;
  navigateBack: () => void;
  handleOrderFromRestaurant: () => void;
}

export function StoreDetails({
  store,
  navigateBack,
  handleOrderFromRestaurant,
}: StoreDetailsProps) {
  // The map needs both; each is a text until Number turns it into the figure that StaticMap gets.
  const { latitude, longitude } = store;
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('StoreSearch:storePageTitle')}
        rightComponent={<CloseButton onPress={navigateBack} />}
      />
      <StoreDetailsFrame store={store} handleOrderFromRestaurant={handleOrderFromRestaurant}>
        <StoreHead store={store} />
        <StoreFacts store={store} />
        <View style={detailsStyles.section}>
          <AppText role="heading" style={Typography.headline}>
            {t('StoreSearch:location')}
          </AppText>
          <StoreAddress {...store} />
          {latitude && longitude && <StaticMap lat={Number(latitude)} lng={Number(longitude)} />}
        </View>
      </StoreDetailsFrame>
    </View>
  );
}

export function StoreDetailsContainer() {
  // Renamed, because store below is the Redux store and not a restaurant.
  const { store: restaurant } = useRoute<RouteProp<StackRoutes, 'RestaurantDetails'>>().params;
  // Gives the store itself without subscribing to it, so the state is read at the press and its
  // changes don't draw the screen again.
  const store = useAppStore();

  const handleOrderFromRestaurant = () => {
    const { id, name } = restaurant;
    AnalyticsInstance?.trackEvent(Events.OrderNow, {
      screen_origin: 'RestaurantDetails',
      store_id: id,
      store_name: name,
      new_store_id: id,
      new_store_name: name,
    });
    // Has to be read before selectRestaurant, so that it tells of the order as the press found it.
    // With an order response in the state the setup leads to 'Order', without one to 'Menu'.
    const hadOrder = !!store.getState().order.getOrderResponse;
    selectRestaurant(store, restaurant, 'StoreDetails');
    navigate('OrderSetup', { confirmNavigatesTo: hadOrder ? 'Order' : 'Menu' });
  };

  return (
    <StoreDetails
      store={restaurant}
      navigateBack={goBack}
      handleOrderFromRestaurant={handleOrderFromRestaurant}
    />
  );
}
