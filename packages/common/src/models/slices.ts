export {
  AnalyticsAction,
  analyticsReducer,
  initialState as AnalyticsInitialState,
} from '../data/analytics/slice';
export {
  authActions as AuthReduxAction,
  authReducer as AuthReduxReducer,
  initialState as AuthInitialState,
} from '../data/auth/slice';
export {
  braintreeActions as BraintreeReduxActions,
  braintreeReducer as BraintreeReducer,
  initialState as BraintreeInitialState,
} from '../data/braintree/slice';
export {
  branchActions as BranchReduxActions,
  initialState as BranchInitialState,
} from '../data/branch/slice';
export {
  cartActions as CartReduxAction,
  cartReducer as CartReduxReducer,
  initialState as CartInitialState,
} from '../data/cart/slice';
export {
  CheckoutAction,
  checkoutReducer,
  initialState as CheckoutInitialState,
} from '../data/checkout/slice';
export {
  dashboardActions as DashboardReduxAction,
  dashboardReducer as DashboardReduxReducer,
  initialState as DashboardInitialState,
} from '../data/dashboard/slice';
export { initialState as ErrorInitialState } from '../data/error/slice';
export {
  favouriteActions as FavouriteReduxAction,
  favouriteReducer as FavouriteReduxReducer,
  initialState as FavouriteInitialState,
} from '../data/favourite/slice';
export {
  guestActions as GuestReduxAction,
  guestReducer as GuestReduxReducer,
  initialState as GuestInitialState,
} from '../data/guest/slice';
export {
  loyaltyActions as LoyaltyActions,
  loyaltyReducer as LoyaltyReducer,
  initialState as LoyaltyInitialState,
} from '../data/loyalty/slice';
export { MenuActions, menuReducer, initialState as MenuInitialState } from '../data/menu/slice';
export {
  navigationActions as NavigationReduxAction,
  navigationReducer as NavigationReduxReducer,
  initialState as NavigationInitialState,
} from '../data/navigation/slice';
export {
  notificationsCenterActions as NotificationsCenterReduxAction,
  notificationsCenterReducer as NotificationsCenterReduxReducer,
  initialState as NotificationsCenterInitialState,
} from '../data/notificationsCenter/slice';
export {
  orderActions as OrderReduxAction,
  orderReducer as OrderReduxReducer,
  initialState as OrderInitialState,
} from '../data/order/slice';
export {
  promoActions as PromoReduxAction,
  promoReducer as PromoReduxReducer,
  initialState as PromoInitialState,
} from '../data/promo/slice';
export {
  RegistrationAction,
  registrationReducer,
  initialState as RegistrationInitialState,
} from '../data/registration/slice';
export {
  RegistrationDetailsAction,
  registrationDetailsReducer,
  initialState as RegistrationDetailsInitialState,
} from '../data/registrationDetails/slice';
export {
  socialActions as SocialActions,
  socialReducer as SocialReducer,
  socialInitialState as SocialInitialState,
} from '../data/social/slice';
export {
  storeActions as StoreReduxAction,
  storeReducer as StoreReduxReducer,
  initialState as StoreInitialState,
} from '../data/restaurant/slice';
export {
  upsellActions as UpsellReduxActions,
  upsellReducer as UpsellReducer,
  initialState as UpsellInitialState,
} from '../data/upsell/slice';
export {
  userActions as UserReduxAction,
  userReducer as UserReduxReducer,
  initialState as UserInitialState,
} from '../data/user/slice';

export { rootReducer } from '../data/store/rootReducer';
export { rootSaga } from '../data/store/rootSaga';
