import type { MenuSection } from '../domain/types/menu';

/** What the events tell about the order; no single screen knows all of it. */
export interface AnalyticsState {
  menuSection: MenuSection | null;

  // One entry for each cart line, in step.
  productId: number[];
  productName: (string | undefined)[];
  productCategory: (string | undefined)[];
  productQuantity: number[];

  storeName: string | null;
  storeId: number | null;
  /** A `CollectionType`. */
  orderType: string | null;
  /** "DD/MM/YYYY" */
  orderDate: string | null;
  /** Epoch milliseconds, as decimal digits. */
  orderTime: string | null;
  basketId: string | null;
  /** Name of the nearest restaurant. */
  localZor: string | null;
  featuredItems: number[];
  recentOrders: unknown[];
  orderCompletionTime: null;
  /** A `TableServiceType`. */
  tableInit: string | null;
  groupOrderType: null;
  /** While true, added products are also listed in `addSomethingElse`. */
  isAddSomethingElse: boolean;
  addSomethingElse: number[];

  currrentLoyaltyPoints: number | null;
  pointsToConversion: number | null;
  pointsAddedtoLoyalty: number | null;
  loyaltyRewardConversionLimit: number | null;
  loyaltyRewardAmount: number | null;
  actualDollarsBalance: number | null;
  actualPointsBalance: number | null;
  cardNumber: string | null;
  afterCheckoutDollarsBalance: number | null;
  afterCheckoutPointsBalance: number | null;

  /** The product last offered as an upsell, if any. */
  upsellProductId: number[];
  didAddToCartUpsell: boolean;
  isUpsellPreCart: boolean;

  /** Raised once when the token refresh has failed, and lowered by whoever has reported it. */
  isAuthTokenExpired: boolean;
  isFirstTimeUser: boolean;
  paymentType: string | null;
  totalAfterDiscount: number | null;
  totalBeforeDiscount: number | null;
  updateUserAccountState: AccountUpdate | null;
  showRatingModal: boolean;
}

/** The profile fields that a member has just changed. */
export interface AccountUpdate {
  firstName?: string | null;
  lastName?: string | null;
  dateOfBirth?: string | null;
  email?: string | null;
  mobile?: string | null;
}
