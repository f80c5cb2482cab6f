/**
 * Holds the fixed values that order code shares and picks the menu channel for a collection type.
 * Where an object is paired with a type of the same name, the type is the union of the object's
 * values, so a new entry widens it by itself and the plain string is accepted as well as the
 * constant.
 */
export const OrderStatusTestingId = {
  orderSummary: 'ORDER_SUMMARY',
  orderMap: 'ORDER_MAP',
  orderReceipt: 'ORDER_RECEIPT',
  orderValue: 'ORDER_VALUE',
  totalValue: 'TOTAL_VALUE',
  subTotal: 'SUB_TOTAL',
  orderTax: 'ORDER_TAX',
} as const;

/** Customisation lines that a cart line shows before it is expanded. */
export const VisibleCustomisations = 3;

/**
 * A zone name rather than an offset, so that daylight saving is taken into account.
 */
export const DEFAULT_TIMEZONE = 'Australia/Sydney';

/** In milliseconds, whatever the name says: a shift of the order time from here on is announced. */
export const DELAYED_ORDER_SECONDS = 900000;

/**
 * Keys and values differ, as in TABLE_SERVICE and 'TABLE', so compare with the constant and not
 * with the name of its key.
 */
export const CollectionType = {
  PICK_UP: 'PICKUP',
  TABLE_SERVICE: 'TABLE',
  DRIVE_THRU: 'DRIVETHRU',
  DELIVERY: 'DELIVERY',
} as const;
export type CollectionType = (typeof CollectionType)[keyof typeof CollectionType];

/**
 * Numbering starts at 1, so even NONE is truthy: compare with the member instead of testing for a
 * value.
 */
export enum ErrorModalState {
  NONE = 1,
  ERROR,
  CLOSED,
}

/**
 * GROUP_ORDER is 2 by its position; a member inserted before it would change that number.
 */
export enum OrderType {
  STANDARD = 1,
  GROUP_ORDER,
}

/**
 * WEB gets 2 in the same way, so new members belong at the end.
 */
export enum OrderChannel {
  APP = 1,
  WEB,
}

export const DropOffOption = {
  MEET_AT_DOOR: 'MEET_AT_DOOR',
  LEAVE_AT_DOOR: 'LEAVE_AT_DOOR',
} as const;
export type DropOffOption = (typeof DropOffOption)[keyof typeof DropOffOption];

export const TableServiceType = { MANUAL: 'MANUAL', QR: 'QR' } as const;
export type TableServiceType = (typeof TableServiceType)[keyof typeof TableServiceType];

export const GroupOrderType = { SINGLE: 'SINGLE', SPLIT: 'SPLIT' } as const;
export type GroupOrderType = (typeof GroupOrderType)[keyof typeof GroupOrderType];

export const PaymentType = {
  BRAINTREE: 'BRAINTREE',
  COUPON: 'COUPON',
  ZORDOLLAR: 'ZORDOLLAR',
  CASH: 'CASH',
  GIFTCARD: 'GIFTCARD',
} as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

/** The kitchen's texts, exactly as the back end sends them. */
export const OrderFulfilmentStatusType = {
  RECEIVED: 'Received',
  VALIDATED: 'Validated',
  RECEIVED_AT_SITE: 'Received at Site',
  SENT_TO_KITCHEN: 'Sent to kitchen',
  SENT_TO_SITE: 'Sent to site',
  FINALISED: 'Finalised',
  CANCELLED: 'Cancelled',
  FAILED: 'Order Failed',
} as const;
/**
 * The union keeps capitals and spaces, so 'Sent to Kitchen' would not match 'Sent to kitchen'.
 */
export type OrderFulfilmentStatusType =
  (typeof OrderFulfilmentStatusType)[keyof typeof OrderFulfilmentStatusType];

export const OrderFinalisationStatusType = {
  ABANDONED: 'ABANDONED',
  COMPLETED: 'COMPLETED',
  CREATED: 'CREATED',
  INPROGRESS: 'INPROGRESS',
  FAILED: 'FAILED',
  RECEIVED: 'RECEIVED',
  DELIVERED: 'DELIVERED',
  AWAITING_PICKUP: 'AWAITING_PICKUP',
} as const;
export type OrderFinalisationStatusType =
  (typeof OrderFinalisationStatusType)[keyof typeof OrderFinalisationStatusType];

/**
 * Shares seven values with OrderFinalisationStatusType, but DELIVERED exists only there, and
 * RECEIVEDATSITE and READY only here. Neither type can therefore stand in for the other.
 */
export const OrderProgressEnum = {
  ABANDONED: 'ABANDONED',
  COMPLETED: 'COMPLETED',
  CREATED: 'CREATED',
  INPROGRESS: 'INPROGRESS',
  FAILED: 'FAILED',
  RECEIVED: 'RECEIVED',
  RECEIVEDATSITE: 'RECEIVEDATSITE',
  AWAITING_PICKUP: 'AWAITING_PICKUP',
  READY: 'READY',
} as const;
export type OrderProgressEnum = (typeof OrderProgressEnum)[keyof typeof OrderProgressEnum];

/**
 * 'FAILED' and 'INPROGRESS' are also values of the two status types above, so the string alone
 * does not tell which set it came from.
 */
export const OrderFailType = {
  TIMEOUT: 'TIMEOUT',
  FAILED: 'FAILED',
  INPROGRESS: 'INPROGRESS',
} as const;
export type OrderFailType = (typeof OrderFailType)[keyof typeof OrderFailType];

export const SortingType = { DESC: 'desc', ASC: 'asc' } as const;
export type SortingType = (typeof SortingType)[keyof typeof SortingType];

/**
 * 'ZORDOLLAR' is the same string as PaymentType.ZORDOLLAR.
 */
export const LoyaltyBonusType = { ZORDollar: 'ZORDOLLAR', ZORPoints: 'ZORPOINTS' } as const;
export type LoyaltyBonusType = (typeof LoyaltyBonusType)[keyof typeof LoyaltyBonusType];

/** The coffee stamp card's free item among a basket's coupons. */
export const BasketCouponType = { LoyaltyCoffee: 'FREE_ITEM_BY_SECTION_ID' } as const;

export const ModifyOrderType = { ADD: 'add', UPDATE: 'update' } as const;
export type ModifyOrderType = (typeof ModifyOrderType)[keyof typeof ModifyOrderType];

/**
 * INPROGRESS has a space in its value here, unlike in OrderProgressEnum, so the two never compare
 * as equal.
 */
export const OrderStatusLabel = {
  SCHEDULED: 'SCHEDULED',
  INPROGRESS: 'IN PROGRESS',
  READY: 'READY',
} as const;

/**
 * Used for everything except 'DELIVERY', including a collection type that is undefined.
 */
const MENU_CHANNEL = 1;
const DELIVERY_MENU_CHANNEL = 4;

/** The menu channel of an order, also the channel that the order itself carries. */
export const getMenuChannelId = (collectionType?: string) =>
  collectionType === CollectionType.DELIVERY ? DELIVERY_MENU_CHANNEL : MENU_CHANNEL;
