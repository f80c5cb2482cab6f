import { placeholder } from '../../navigation/placeholder';

export const restaurantScreens = {
  Restaurants: placeholder,
  RestaurantDetails: placeholder,
};
