/*
 * Maps two screen names to loaders that import their container when called, not up front.
 */
import { lazyScreen } from '../../navigation/lazyScreen';

export const restaurantScreens = {
  Restaurants: lazyScreen(
    async () => (await import('./finder/RestaurantsContainer')).RestaurantsContainer,
  ),
  RestaurantDetails: lazyScreen(
    async () => (await import('./details/StoreDetailsContainer')).StoreDetailsContainer,
  ),
};
