import { SocialPlatform } from '../domain/account/constants';

export const Events = {
  OpenApp: 'open_app',
  ViewCart: 'view_cart',
  BarcodeScan: 'show_loyalty_barcode',
  FavouriteOrder: 'favourite_order',
  FavouriteRenamed: 'favourite_renamed',
  AbandonedCart: 'abandoned_cart',
  ViewLocations: 'view_locations',
  SearchLocations: 'search_locations',
  FilterLocations: 'filter_locations',
  PreCartUpsell: 'pre_cart_upsell',
  InCartUpsell: 'in_cart_upsell',
  ContinueAsGuest: 'continue_as_guest',
  LoginWithEmail: 'login_with_email',
  LoginThirdParty: 'login_with_third_party',
  Registration: 'registration',
  ExpiredRefreshToken: 'expired_refresh_token',
  LoginOrJoin: 'login_or_join',
  ShareRestaurant: 'share_restaurant',
  OrderNow: 'order_now',
  GetDirections: 'get_directions',
  UpdateNotifications: 'update_notifications',
  ViewContactUs: 'view_contact_us',
  AddToOrder: 'add_to_order',
  AddToCart: 'add_to_cart',
  Reorder: 'reorder',
  ProductBundle: 'product_bundles_view',
  SimpleProduct: 'simple_product_view',
  ProductCategory: 'product_category_view',
  Reset: 'reset_customisation',
  Dashboard: 'dashboard',
  PaymentError: 'payment_error',
  UpdateDetails: 'update_details',
  ValidateMobile: 'validate_mobile_view',
  TableServiceOrderSetup: 'table_service_ordersetup',
  PayOrder: 'pay_order',
  SubmitRating: 'submit_rating',
  CancelOrderRating: 'cancel_order_rating',
  OrderRating: 'order_rating',
  LoginKeychainError: 'login_keychain_error',
  AsyncStorageError: 'async_storage_error',
  Rewards: 'rewards',
  UpsellSelection: 'upsell_selection',
  OnBoardingViewed: 'onboarding_viewed',
  ExperimentViewed: 'experiment_viewed',
  SessionStart: 'session_start',
  SessionEnd: 'session_end',
  PickupSelection: 'pickup_selection',
  DeliverySelection: 'delivery_selection',
  Address: 'address',
  Restaurant: 'restaurant',
  DeliveryInfo: 'delivery_info',
  ChangeToPickup: 'change_to_pickup',
  ChangeToDelivery: 'change_to_delivery',
  ViewCheckout: 'view_checkout',
  OrderStatus: 'order_status',
} as const;

/** Attributes of the customer at the engagement service. */
export const CustomAttribute = {
  LastClosestStore: 'last_closest_store',
  LastStoreOrdered: 'last_store_ordered',
} as const;

export const BarcodeSource = {
  Home: 'Home',
  MyZOR: 'My ZOR',
  MyVorla: 'My Vorla',
  Header: 'Header',
} as const;

export const FavouriteSource = { CART: 'cart', RECENTORDER: 'recent_order' } as const;

/** Also the name of the identity provider in the start address of a social sign-in. */
export const LoginType = {
  Facebook: SocialPlatform.FACEBOOK,
  Apple: SocialPlatform.APPLE,
  Google: SocialPlatform.GOOGLE,
  Email: 'Email',
} as const;

export const LoginOrJoinSource = {
  Homepage: 'Home',
  MyZOR: 'My ZOR',
  Cart: 'Cart',
  GuestDetails: 'Guest Details',
  OrderStatus: 'Order Status',
  JoinZORTab: 'Join ZOR Tab',
} as const;

export const RegistrationSource = { Login: 'Login', JoinZOR: 'Join ZOR' } as const;

export const AddToOrderSource = { RECENTORDER: 'Recent Order', FAVOURITES: 'Favourites' } as const;

export const DeviceSource = { APP: 'APP', WEB: 'WEB' } as const;
