import { combineReducers } from '@reduxjs/toolkit';
import { analyticsReducer } from '../analytics/slice';
import { authReducer } from '../auth/slice';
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

export const rootReducer = combineReducers({
  user: userReducer,
  order: orderReducer,
  store: storeReducer,
  menu: menuReducer,
  guest: guestReducer,
  cart: cartReducer,
  checkout: checkoutReducer,
  registration: registrationReducer,
  registrationDetails: registrationDetailsReducer,
  login: authReducer,
  favourite: favouriteReducer,
  analytics: analyticsReducer,
  loyalty: loyaltyReducer,
  social: socialReducer,
  dashboard: dashboardReducer,
  branch: branchReducer,
  promo: promoReducer,
  upsell: upsellReducer,
  braintree: braintreeReducer,
  notificationsCenter: notificationsCenterReducer,
  error: errorReducer,
  navigation: navigationReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
