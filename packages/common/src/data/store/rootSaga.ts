/*
 * Starts the app's watchers from a single root saga. Forks are attached to their parent, so the
 * root lives as long as a watcher does, and an error that escaped one would cancel the others;
 * handlers therefore need the protection that watchLatest gives.
 */
import { all, fork } from 'typed-redux-saga';
import { cartAnalyticsWatchers } from '../analytics/saga';
import { authWatchers } from '../auth/saga';
import { checkoutWatchers } from '../checkout/saga';
import { dashboardWatchers } from '../dashboard/saga';
import { favouriteWatchers } from '../favourite/saga';
import { loyaltyWatchers } from '../loyalty/saga';
import { menuWatchers } from '../menu/saga';
import { notificationsCenterWatchers } from '../notificationsCenter/saga';
import { orderWatchers } from '../order/saga';
import { promoWatchers } from '../promo/saga';
import { registrationWatchers } from '../registration/saga';
import { restaurantWatchers } from '../restaurant/saga';
import { socialWatchers } from '../social/saga';
import { upsellWatchers } from '../upsell/saga';
import { userWatchers } from '../user/saga';

/** The groups of watchers, in the order in which they start. */
const groups: (() => Generator)[][] = [
  restaurantWatchers,
  promoWatchers,
  orderWatchers,
  menuWatchers,
  checkoutWatchers,
  registrationWatchers,
  authWatchers,
  userWatchers,
  favouriteWatchers,
  cartAnalyticsWatchers,
  loyaltyWatchers,
  socialWatchers,
  dashboardWatchers,
  upsellWatchers,
  notificationsCenterWatchers,
];

export function* rootSaga() {
  // Forking does not block, so each watcher begins listening without waiting for the one before it
  // to end.
  yield* all(groups.flat().map((watcher) => fork(watcher)));
}
