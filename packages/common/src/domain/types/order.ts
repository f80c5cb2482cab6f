import type {
  CollectionType,
  OrderFinalisationStatusType,
  OrderFulfilmentStatusType,
  OrderProgressEnum,
  PaymentType,
  TableServiceType,
} from '../order/constants';
import type {
  AssociatedOffer,
  CartItemModel,
  CartModifier,
  ProductDiscount,
  UpsellSource,
} from './cart';
import type { DeliveryAddressRecord, DeliveryDetails } from './delivery';
import type { CoffeeLoyalty, UserLoyalty } from './loyalty';
import type { TagLookupEntry } from './menu';
import type { StoreRecord, TimeZoneInfo } from './restaurant';

/** One order set-up; `orderTime` in epoch milliseconds. */
export interface OrderSetupRecord {
  orderCollectionType: CollectionType;
  orderTime?: number | null;
  orderASAP: boolean;
  /** Empty for a table that is still to be named. */
  tableNumber?: string | null;
  tableInit?: TableServiceType | null;
  collectionStore?: StoreRecord;
  delivery?: DeliveryDetails;
  deliveryAddress?: DeliveryAddressRecord;
}

/** One line of the order body; parts have no parts of their own. */
export interface BasketItemPayload {
  id: number;
  name?: string;
  /** Shared by a main line, its meal add-on and all their parts. */
  vuviGUID?: string;
  quantity: number;
  menuFlowId?: number;
  removeModifiers: number[];
  addModifiers: number[];
  extraModifiers: number[];
  upsellSource?: UpsellSource;
  parts?: BasketItemPayload[];
}

export interface OrderPayload {
  storeId: number;
  collectionType: CollectionType;
  delivery?: DeliveryDetails | null;
  posMenuId?: number;
  /** ISO 8601 with seconds and the restaurant's offset. */
  pickUpTime: string;
  basketItems: BasketItemPayload[];
  coupons?: { code: string }[];
  tableNumber?: string;
  zorDollars?: { amount: number };
}

/** One line of a server basket. */
export interface BasketItem {
  id: number;
  name: string;
  vuviGUID?: string;
  quantity?: number;
  unitPrice?: number;
  price?: number;
  menuFlowId?: number;
  posPlu?: string;
  tags?: number[];
  category?: string;
  displayText?: string;
  originalPrice?: number;
  associatedOffers?: AssociatedOffer[];
  productDiscountsApplied?: ProductDiscount[];
  isOfferProduct?: boolean;
  upsellSource?: UpsellSource;
  addModifiers?: CartModifier[];
  removeModifiers?: CartModifier[];
  extraModifiers?: CartModifier[];
  defaultModifiers?: CartModifier[];
  parts?: BasketItem[];
}

export interface ErrorDescription {
  errorDescription: string;
}

export interface OrderSurcharge {
  name: string;
  amount: number;
  surchargePercentage: number;
}

export interface BasketCoupon {
  code: string;
  couponType: string;
  errors?: ErrorDescription[];
}

export interface OrderBasket {
  basketItems: BasketItem[];
  /** Below zero when rewards exceed the basket. */
  total: number;
  totalBeforeDiscount?: number;
  totalIncl?: number;
  totalExcl?: number;
  subtotal: number;
  basketValue: number;
  surcharges?: OrderSurcharge[];
  salesTax?: number;
  taxRate?: number;
  discountAmount?: number;
  coupons?: BasketCoupon[];
  tagLookup?: TagLookupEntry[];
  /** Lines that the restaurant can no longer sell. */
  storeInvalidProducts?: BasketItem[];
  coffeeLoyalty?: CoffeeLoyalty;
}

export interface OrderLoyalty extends UserLoyalty {
  accruedPoints: number;
  convertedDollars: number;
  afterCheckoutPointsBalance?: number;
  afterCheckoutDollarsBalance?: number;
  totalBonusPoints?: number;
  totalBonusDollars?: number;
}

/** The server order that mirrors the cart. */
export interface OrderResponse {
  orderId: string;
  pickUpTime?: string;
  basket: OrderBasket;
  loyalty?: OrderLoyalty;
  zorDollars?: { applied?: number; errors?: ErrorDescription[] };
  errors?: (ErrorDescription & { error: string })[];
  delivery?: DeliveryDetails;
}

export interface OrderProgressStatus {
  orderProgressCode: OrderProgressEnum;
  orderProgressDisplayName: string;
  orderProgressDisplayColour: string;
}

export interface OrderStatusResponse {
  orderId: string | number;
  orderProgressStatus: OrderProgressStatus;
  orderFinalisationStatus: OrderFinalisationStatusType;
  orderFulfilmentStatus: OrderFulfilmentStatusType;
  orderCollectionType: CollectionType;
  delivery?: Pick<DeliveryDetails, 'trackingUrl' | 'trackingUrlExpiresAt' | 'fee' | 'tip'>;
  loyalty?: { totalBonusPoints?: number; totalBonusDollars?: number };
}

/** A placed order's restaurant; mind `timezoneInfo` and the text id. */
export interface PlacedOrderStore {
  id: string;
  name: string;
  timezoneInfo?: TimeZoneInfo;
  address?: {
    latitude?: number;
    longitude?: number;
    streetAddress?: string;
    city?: string;
    state?: string;
    postcode?: string;
  };
}

export interface PlacedOrder {
  orderId: string;
  orderNumber: string;
  /** Spelt unlike the open order's `pickUpTime`. */
  pickupTime: string;
  timeSubmitted: string;
  activeOrderUntil?: string;
  tableNumber?: string;
  channelId?: number;
  orderFinalisationStatus: OrderFinalisationStatusType;
  orderProgressStatus?: OrderProgressStatus;
  orderFulfilmentStatus: OrderFulfilmentStatusType;
  basket: OrderBasket;
  /** Its presence marks a delivered order. */
  delivery?: DeliveryDetails;
}

/** A placed order with its restaurant and payments. */
export interface CheckoutResponse {
  order: PlacedOrder;
  store: PlacedOrderStore;
  orderCollectionType: CollectionType;
  payment: { type: PaymentType; amount: number }[];
}

/** The order that the rating prompt asks about; without an order only the count is there. */
export interface RatingOrder {
  cartSize?: number;
  cartAmount?: number;
  orderId?: string;
  orderNumber?: string;
  storeName?: string;
  storeId?: string;
  orderType?: string;
  numberOfOtherProducts: number;
  highestPriceProduct?: CartItemModel;
  productImage?: string;
}

export interface OrderTotals {
  redeemDollars: number | null;
  redeemDollarsBalance: number | null;
  redeemDollarsErrorMessage?: string;
  basketValue: number;
  total: number;
  totalBeforeDiscount?: number;
  subtotal: number;
  surcharges: OrderSurcharge[];
  tax: number;
  displayTax: boolean;
  discountAmount?: number;
}
