/** The routes to which shared components may lead. */
export const Screens = {
  GuestDetail: 'GuestDetail',
  RestaurantDetails: 'RestaurantDetails',
  Home: 'Home',
  Menu: 'Menu',
  LoadingScreen: 'LoadingScreen',
} as const;
