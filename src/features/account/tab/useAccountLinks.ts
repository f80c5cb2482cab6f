import { BarcodeSource, Events, LoginOrJoinSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { chainPages } from '@zor/common/data/dashboard/chainPages';
import { useAppStore } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { openLink } from '@zor/common/platform/links';

import { navigate } from '../../../navigation/navigate';
import type { AuthMode } from '../../../navigation/routes';
import { openContactPage } from '../reports';

/** Where the account tab leads. */
export function useAccountLinks() {
  const store = useAppStore();
  const openPage = (page: 'nutrition' | 'terms' | 'privacy') => () =>
    void openLink(chainPages(store.getState())[page]);

  return {
    goToBarcode: () => navigate('Barcode', { source: BarcodeSource.MyZOR }),
    goToLogin: (activeTab: AuthMode) => {
      AnalyticsInstance?.trackEvent(Events.LoginOrJoin, { screen_origin: LoginOrJoinSource.MyZOR });
      navigate('Login', { activeTab, loginNavigatesTo: 'Home' });
    },
    goToMyVorla: () => navigate('MyVorla'),
    goToAboutVorla: () => void openLink(AppSettings.brandSiteUrl),
    goToUserDetails: () => navigate('UserManagement'),
    goToChangePass: () => navigate('ChangePassword'),
    goToRecentOrders: () => navigate('RecentOrders'),
    goToRestaurants: () => navigate('Restaurants', { previousScreen: 'MyZOR' }),
    goToNutrition: openPage('nutrition'),
    goToContactUs: () => openContactPage(store),
    goToNotifications: () => navigate('Notifications'),
    goToTermsConditions: openPage('terms'),
    goToPrivacyPolicy: openPage('privacy'),
  };
}
