/*
 * Combines the slice reducers into the app's state and decides what survives the end of a session.
 * On unsetToken the slices outside `staying` are taken out of the state before the combined
 * reducer runs, while the others receive the action with their state intact and can clear parts of
 * it themselves.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { analyticsReducer } from '../analytics/slice';
import { authActions, authReducer } from '../auth/slice';
import { braintreeReducer } from '../braintree/slice';
import { branchReducer } from '../branch/slice';
import { cartReducer } from '../cart/slice';
import { checkoutReducer } from '../checkout/slice';
import { dashboardReducer } from '../dashboard/slice';
import { errorReducer } from '../error/slice';
import { favouriteReducer } from '../favourite/slice';
import { guestReducer } from '../guest/slice';
import { loyaltyReducer } from '../loyalty/slice';
import { menuReducer } from '../menu/slice';
import { navigationReducer } from '../navigation/slice';
import { notificationsCenterReducer } from '../notificationsCenter/slice';
import { orderReducer } from '../order/slice';
import { promoReducer } from '../promo/slice';
import { registrationReducer } from '../registration/slice';
import { registrationDetailsReducer } from '../registrationDetails/slice';
import { storeReducer } from '../restaurant/slice';
import { socialReducer } from '../social/slice';
import { upsellReducer } from '../upsell/slice';
import { userReducer } from '../user/slice';

/** What stays when a session ends: it knows nothing of the member, or forgets it itself. */
const staying = {
  user: userReducer,
  order: orderReducer,
  store: storeReducer,
  menu: menuReducer,
  guest: guestReducer,
  cart: cartReducer,
  login: authReducer,
  favourite: favouriteReducer,
  analytics: analyticsReducer,
  social: socialReducer,
  dashboard: dashboardReducer,
  branch: branchReducer,
  promo: promoReducer,
  upsell: upsellReducer,
  navigation: navigationReducer,
};

/**
 * A slice added here rather than in `staying` is reset when the session ends.
 */
const allSlices = combineReducers({
  ...staying,
  checkout: checkoutReducer,
  registration: registrationReducer,
  registrationDetails: registrationDetailsReducer,
  loyalty: loyaltyReducer,
  braintree: braintreeReducer,
  notificationsCenter: notificationsCenterReducer,
  error: errorReducer,
});

export type RootState = ReturnType<typeof allSlices>;

/** Every other slice starts anew with the next session. */
export const rootReducer: typeof allSlices = (state, action) => {
  // The state is undefined when the store is created, and Object.entries would throw on it.
  if (!state || !authActions.unsetToken.match(action)) return allSlices(state, action);
  // From user, cart and loyalty, for example, user and cart are left.
  const left = Object.entries(state).filter(([name]) => name in staying);
  // combineReducers calls the reducer of a missing key with undefined, which makes it return its
  // initial state.
  return allSlices(Object.fromEntries(left), action);
};
