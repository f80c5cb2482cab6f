import type { ComponentType } from 'react';

import { lazyScreen } from '../../navigation/lazyScreen';
import type { StackRoutes } from '../../navigation/routes';
import { DashboardStack } from './DashboardStack';

const placeholder = lazyScreen(async () => {
  const { PlaceholderScreen } = await import('../../navigation/PlaceholderScreen');
  return PlaceholderScreen;
});

/** What each route shows. */
export const screens: Record<keyof StackRoutes, ComponentType> = {
  Dashboard: DashboardStack,
  Login: placeholder,
  Registration: placeholder,
  Menu: placeholder,
  Order: placeholder,
  GuestDetail: placeholder,
  Status: placeholder,
  Restaurants: placeholder,
  RestaurantDetails: placeholder,
  UserManagement: placeholder,
  UpdateMobileNumber: placeholder,
  UpdateEmail: placeholder,
  OrderDetails: placeholder,
  ChangePassword: placeholder,
  ForgotPassword: placeholder,
  MyVorla: placeholder,
  Notifications: placeholder,
  Upsell: placeholder,
  RecentOrders: placeholder,
  VUVIProduct: placeholder,
  CustomizableProduct: placeholder,
  TacoProduct: placeholder,
  ProductBundle: placeholder,
  OrderSetup: placeholder,
  Rewards: placeholder,
  PromosAndRewards: placeholder,
  ReferAFriend: placeholder,
  Social: placeholder,
  FindMyPoints: placeholder,
  PromoDetails: placeholder,
  Barcode: placeholder,
  QRscanner: placeholder,
  NonCustomisableProduct: placeholder,
  SimpleCustomisableProduct: placeholder,
  LoadingScreen: lazyScreen(async () => {
    const { LoadingScreenContainer } = await import('./LoadingScreenContainer');
    return LoadingScreenContainer;
  }),
  NotificationPermission: lazyScreen(async () => {
    const { NotificationPermissionModal } = await import('../prompts/NotificationPermissionModal');
    return NotificationPermissionModal;
  }),
  LocationPermissionModal: lazyScreen(async () => {
    const { LocationPermissionModal } = await import('../prompts/LocationPermissionModal');
    return LocationPermissionModal;
  }),
  VoucherCode: placeholder,
};
