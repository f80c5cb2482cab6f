/*
 * Sorts the stack's routes into three groups by how they are shown: plain pages, see-through
 * layers and sheets. `routeGroups` pairs each group with the options its routes share, while a
 * single route may carry options of its own. `pageOptions` takes such groups, notes which names
 * have a presentation, and returns a function that settles a page's options from the routes below
 * it in the stack.
 */
import type { NavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { StackRoutes } from '../../navigation/routes';

export type StackRoute = keyof StackRoutes;
type Group = Partial<Record<StackRoute, NativeStackNavigationOptions>>;

const fullScreen: Group = {
  Dashboard: {},
  Login: {},
  Registration: {},
  Menu: {},
  Order: {},
  GuestDetail: {},
  Status: {},
  Restaurants: {},
  RestaurantDetails: {},
  UserManagement: {},
  UpdateMobileNumber: {},
  UpdateEmail: {},
  OrderDetails: {},
  ChangePassword: {},
  ForgotPassword: {},
  MyVorla: {},
  Notifications: {},
  Upsell: { gestureEnabled: false },
  RecentOrders: {},
  VUVIProduct: {},
  CustomizableProduct: {},
  TacoProduct: {},
  ProductBundle: {},
  Rewards: {},
  PromosAndRewards: { animation: 'slide_from_right' },
  ReferAFriend: {},
  Social: {},
  FindMyPoints: {},
};

/** Drawn over the current screen, which stays visible. */
const overlays: Group = {
  Barcode: { animation: 'fade' },
  QRscanner: {},
  NonCustomisableProduct: { animation: 'none' },
  SimpleCustomisableProduct: { animation: 'none' },
  LoadingScreen: {},
  NotificationPermission: { animation: 'fade' },
  LocationPermissionModal: { animation: 'fade' },
};

const sheets: Group = { PromoDetails: {}, VoucherCode: {} };

interface RouteGroup {
  options: NativeStackNavigationOptions;
  routes: Group;
}

/** With delivery inside the app the order set-up opens over the current screen. */
export const routeGroups = (isDeliveryOn: boolean): RouteGroup[] => [
  {
    options: { animation: 'fade' },
    routes: isDeliveryOn ? fullScreen : { ...fullScreen, OrderSetup: {} },
  },
  {
    options: { presentation: 'transparentModal' },
    routes: isDeliveryOn ? { ...overlays, OrderSetup: { animation: 'fade' } } : overlays,
  },
  { options: { presentation: 'modal' }, routes: sheets },
];

type Opened = { route: { key: string }; navigation: { getState: () => NavigationState } };

/** Over a layer iPhones would show a page as one more sheet, which a pull closes. */
export const pageOptions = (groups: RouteGroup[]) => {
  // The group of plain pages sets no `presentation`, so its names drop out here. OrderSetup counts
  // as a layer with delivery on, and as a page with it off.
  const layers = groups
    .filter(({ options }) => options.presentation)
    .flatMap(({ routes }) => Object.keys(routes));
  return ({ route, navigation }: Opened): NativeStackNavigationOptions => {
    const { routes } = navigation.getState();
    const below = routes.slice(
      0,
      routes.findIndex(({ key }) => key === route.key),
    );
    // With Menu, VoucherCode and Order open, Order has VoucherCode below it and gets
    // 'fullScreenModal'. Menu has nothing below it and gets undefined.
    const isOverLayer = below.some(({ name }) => layers.includes(name));
    return { headerShown: false, presentation: isOverLayer ? 'fullScreenModal' : undefined };
  };
};
