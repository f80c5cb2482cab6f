import { combineReducers, type Reducer } from '@reduxjs/toolkit';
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

/** A slice that holds nothing but the member's own starts anew when their session ends. */
const ofMember =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(authActions.unsetToken.match(action) ? undefined : state, action);

export const rootReducer = combineReducers({
  user: userReducer,
  order: orderReducer,
  store: storeReducer,
  menu: menuReducer,
  guest: guestReducer,
  cart: cartReducer,
  checkout: ofMember(checkoutReducer),
  registration: ofMember(registrationReducer),
  registrationDetails: registrationDetailsReducer,
  login: authReducer,
  favourite: favouriteReducer,
  analytics: analyticsReducer,
  loyalty: ofMember(loyaltyReducer),
  social: socialReducer,
  dashboard: dashboardReducer,
  branch: branchReducer,
  promo: promoReducer,
  upsell: upsellReducer,
  braintree: ofMember(braintreeReducer),
  notificationsCenter: ofMember(notificationsCenterReducer),
  error: ofMember(errorReducer),
  navigation: navigationReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
