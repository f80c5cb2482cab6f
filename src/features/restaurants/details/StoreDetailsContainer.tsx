import { type RouteProp, useRoute } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppStore } from '@zor/common/data/store/hooks';

import { goBack, navigate } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { selectRestaurant } from '../selectRestaurant';
import { StoreDetails } from './StoreDetails';

export function StoreDetailsContainer() {
  const { store: restaurant } = useRoute<RouteProp<StackRoutes, 'RestaurantDetails'>>().params;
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
