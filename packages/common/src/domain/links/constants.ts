/** Where a link may lead. Each value equals its key and is matched exactly. */
export const BranchPaths = {
  Promo: 'Promo',
  Restaurant: 'Restaurant',
  Restaurants: 'Restaurants',
  QRscanner: 'QRscanner',
  Menu: 'Menu',
  OrderSetup: 'OrderSetup',
  Cart: 'Cart',
  OrderStatus: 'OrderStatus',
  Registration: 'Registration',
  ChangePassword: 'ChangePassword',
  Login: 'Login',
  MyVorla: 'MyVorla',
  Barcode: 'Barcode',
  FindMyPoints: 'FindMyPoints',
  MyZor: 'MyZor',
  Notifications: 'Notifications',
  NotificationPermission: 'NotificationPermission',
  LocationPermissionModal: 'LocationPermissionModal',
  RecentOrders: 'RecentOrders',
  PersonalDetails: 'PersonalDetails',
  ForgotPassword: 'ForgotPassword',
  ReferAFriend: 'ReferAFriend',
  ContactUs: 'ContactUs',
  TermsConditions: 'TermsConditions',
  PrivacyPolicy: 'PrivacyPolicy',
} as const;
/**
 * Derived from the object, so a new entry widens the union without a second list to keep in step.
 */
export type BranchPath = keyof typeof BranchPaths;

/**
 * Unlike the paths, keys and values differ here: Purchase stands for PURCHASE, so a key cannot be
 * used in place of its value. The const assertion keeps the literal types.
 */
export const BranchEvents = {
  Purchase: 'PURCHASE',
  CompleteRegistration: 'COMPLETE_REGISTRATION',
} as const;
