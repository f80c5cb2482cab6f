import type { TableServiceType } from '../order/constants';
import type { MenuSection } from './menu';

/** The context that events carry beyond what a single screen knows. */
export interface AnalyticsState {
  menuSection: MenuSection | null;
  /** One entry for each cart line added, parallel to the next three lists. */
  productId: number[];
  productName: (string | undefined)[];
  productCategory: (string | undefined)[];
  productQuantity: number[];
  storeName: string | null;
  storeId: number | null;
  orderType: string | null;
  /** "DD/MM/YYYY" in the device's zone. */
  orderDate: string | null;
  /** Epoch milliseconds as decimal text. */
  orderTime: string | null;
  basketId: string | null;
  localZor: string | null;
  featuredItems: number[];
  recentOrders: unknown[];
  orderCompletionTime: null;
  tableInit: TableServiceType | null;
  groupOrderType: null;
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
  upsellProductId: number[];
  didAddToCartUpsell: boolean;
  isUpsellPreCart: boolean;
  /** One-shot signal that the token refresh failed. */
  isAuthTokenExpired: boolean;
  isFirstTimeUser: boolean;
  paymentType: string | null;
  totalAfterDiscount: number | null;
  totalBeforeDiscount: number | null;
  updateUserAccountState: UserAccountChange | null;
  showRatingModal: boolean;
}

/** The profile fields that the member just changed. */
export interface UserAccountChange {
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
  email?: string;
}
