import type { ComponentType } from 'react';

import { accountScreens } from '../../features/account/routes';
import { checkoutScreens } from '../../features/checkout/routes';
import { loyaltyScreens } from '../../features/loyalty/routes';
import { menuScreens } from '../../features/menu/routes';
import { orderSetupScreens } from '../../features/orderSetup/routes';
import { orderScreens } from '../../features/orders/routes';
import { productScreens } from '../../features/product/routes';
import { restaurantScreens } from '../../features/restaurants/routes';
import { signInScreens } from '../../features/signIn/routes';
import { DimmedPage } from '../../navigation/DimmedPage';
import { type LazyScreen, lazyScreen } from '../../navigation/lazyScreen';
import type { StackRoutes } from '../../navigation/routes';
import { LocationPermissionModal } from '../prompts/LocationPermissionModal';
import { DashboardStack } from './DashboardStack';

/** What each route shows: the features' screens and the shell's own. */
export const screens: Record<keyof StackRoutes, ComponentType & Partial<Pick<LazyScreen, 'load'>>> =
  {
    Dashboard: DashboardStack,
    ...menuScreens,
    ...productScreens,
    ...checkoutScreens,
    ...restaurantScreens,
    ...orderSetupScreens,
    ...orderScreens,
    ...signInScreens,
    ...accountScreens,
    ...loyaltyScreens,
    LoadingScreen: lazyScreen(
      async () => (await import('./LoadingScreenContainer')).LoadingScreenContainer,
    ),
    NotificationPermission: lazyScreen(
      async () =>
        (await import('../prompts/NotificationPermissionModal')).NotificationPermissionModal,
      DimmedPage,
    ),
    // It opens by itself soon after the first start, so it must not be waited for.
    LocationPermissionModal,
  };
