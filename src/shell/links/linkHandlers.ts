/*
 * Decides what a link does once its path is known: deepLinks.ts looks the path up here and passes
 * the store and the parsed parameters. Destinations that may change the order run only when
 * nothing is being paid, and those that depend on the profile or the promotions wait for them. The
 * remaining ones act at once, some of them depending on whether the customer is signed in.
 */
import { chainPages } from '@zor/common/data/dashboard/chainPages';
import { openedOffer } from '@zor/common/data/promo/promotionChoice';
import { promoActions } from '@zor/common/data/promo/slice';
import type { AppStore } from '@zor/common/data/store/store';
import type { BranchPath } from '@zor/common/domain/links/constants';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import { openLink } from '@zor/common/platform/links';

import { navigate } from '../../navigation/navigate';
import { AuthMode } from '../../navigation/routes';
import { isDeliveryOn } from '../flags/flagClient';
import { openMenu } from './menuLink';
import { openOrderStatus } from './orderStatusLink';
import { openCart, openRestaurant, openTableService } from './restaurantLinks';
import { onceNothingIsPaid, onceProfileIsKnown, oncePromotionsAreKnown } from './waitingLinks';

/**
 * Nothing is awaited: openMenu returns a promise, but the caller goes on without it.
 */
type LinkHandler = (store: AppStore, params: DeepLinkParams) => void;

/**
 * The wrapped handler may run later than the link came in. It is given the store rather than a
 * state, so it sees what is true when it runs.
 */
const unlessPaying =
  (handler: LinkHandler): LinkHandler =>
  (store, params) =>
    onceNothingIsPaid(store, () => handler(store, params));

const isSignedIn = ({ getState }: AppStore) => getState().login.isAuthSuccess;

const openSignIn =
  (activeTab: AuthMode): LinkHandler =>
  (store) => {
    if (!isSignedIn(store)) navigate('Login', { activeTab, loginNavigatesTo: 'Home' });
  };

/** What a link to each destination does. A guard that fails leaves everything as it is. */
export const linkHandlers: Record<BranchPath, LinkHandler> = {
  Promo: (store, { storeOfferId }) => {
    // Without an id there is nothing to wait for, so no pending link is left behind.
    if (!storeOfferId) return;
    oncePromotionsAreKnown(store, () => {
      const selection = { storeOfferId, clearCurrentPromoSelected: true };
      // The selection has to come first, because openedOffer looks for the offer in the state this
      // leaves. An id that matches none opens no page.
      store.dispatch(promoActions.setStoreOfferIdSelected(selection));
      if (openedOffer(store.getState().promo)) navigate('PromoDetails');
    });
  },
  Restaurant: openRestaurant,
  Restaurants: unlessPaying(() => {
    if (isDeliveryOn()) navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
    else navigate('Restaurants', {});
  }),
  Menu: unlessPaying(openMenu),
  Cart: unlessPaying(openCart),
  OrderSetup: unlessPaying(openTableService),
  OrderStatus: unlessPaying(openOrderStatus),
  QRscanner: () => navigate('QRscanner'),
  Registration: openSignIn(AuthMode.REGISTER),
  Login: openSignIn(AuthMode.LOGIN),
  ForgotPassword: (store) => {
    if (!isSignedIn(store)) navigate('ForgotPassword');
  },
  ChangePassword: (store) =>
    onceProfileIsKnown(store, () => {
      // Read inside the callback, as the profile may only just have arrived. A customer with
      // Google alone has no password to change, and a missing list counts the same.
      const types = store.getState().user.profile?.activatedAuthenticationTypes;
      if (types?.includes('Password')) navigate('ChangePassword');
    }),
  MyZor: () => navigate('MyZOR'),
  MyVorla: (store) => {
    if (isSignedIn(store)) {
      navigate('MyZOR');
      navigate('MyVorla');
    } else {
      // The login page is told where to go on to, so a signed-out customer still reaches the
      // destination.
      navigate('Login', { loginNavigatesTo: 'MyVorla' });
    }
  },
  PersonalDetails: (store) => {
    if (isSignedIn(store)) navigate('UserManagement');
    else navigate('Login', { loginNavigatesTo: 'UserManagement' });
  },
  Barcode: (store) => {
    // Unlike MyVorla, this does not send a signed-out customer to the login.
    if (isSignedIn(store)) navigate('Barcode', { source: 'Home' });
  },
  Notifications: () => navigate('Notifications'),
  RecentOrders: () => navigate('RecentOrders'),
  NotificationPermission: () => navigate('NotificationPermission'),
  LocationPermissionModal: () => navigate('LocationPermissionModal'),
  FindMyPoints: () => navigate('FindMyPoints'),
  ReferAFriend: () => navigate('ReferAFriend'),
  ContactUs: ({ getState }) => openLink(chainPages(getState()).contact),
  TermsConditions: ({ getState }) => openLink(chainPages(getState()).terms),
  PrivacyPolicy: ({ getState }) => openLink(chainPages(getState()).privacy),
};
