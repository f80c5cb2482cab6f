/*
 * Gives the shapes of an order before and after pricing. A request holds ids and quantities but no
 * item prices; pricing turns its lines into priced lines with names, prices and tags. Both kinds
 * of line can hold parts of their own kind, which is how a meal carries its contents.
 */
import type { Tag } from './menu';

/** One line of an order as the app sends it. */
export interface RequestedLine {
  id: number;
  name?: string;
  vuviGUID?: string;
  menuFlowId?: number;
  upsellSource?: string;
  quantity: number;
  addModifiers?: number[];
  extraModifiers?: number[];
  removeModifiers?: number[];
  parts?: RequestedLine[];
}

/**
 * Coordinates are used first when both are there; otherwise the place id or the full text has to
 * match a known address.
 */
export interface Address {
  googlePlaceId?: string;
  fullAddress?: string;
  latitude?: number;
  longitude?: number;
}

export interface Delivery {
  dropoffAddress?: Address;
  tip?: number;
  fee?: number;
  quoteId?: string;
  trackingUrl?: string;
  trackingUrlExpiresAt?: string;
}

export interface OrderRequest {
  storeId: number;
  collectionType: 'PICKUP' | 'TABLE' | 'DRIVETHRU' | 'DELIVERY';
  /**
   * An ISO time. One that is too early for the restaurant is moved to the earliest possible time
   * when the order is quoted.
   */
  pickUpTime: string;
  posMenuId?: number;
  basketItems: RequestedLine[];
  coupons?: { code: string }[] | null;
  zorDollars?: { amount: number } | null;
  delivery?: Delivery | null;
  tableNumber?: string | number | null;
  clientPlatformType?: string;
}

interface PricedModifier {
  id: number;
  name: string;
  price: number;
  isValid: boolean;
  modifierId?: number;
}

export interface PricedLine {
  id: number;
  name: string;
  vuviGUID?: string;
  menuFlowId?: number;
  upsellSource?: string;
  quantity: number;
  unitPrice: number;
  price: number;
  posPlu?: string;
  tags: number[];
  category: string;
  addModifiers: PricedModifier[];
  extraModifiers: PricedModifier[];
  removeModifiers: PricedModifier[];
  defaultModifiers: PricedModifier[];
  originalPrice?: number;
  displayText?: string;
  associatedOffers?: never[];
  productDiscountsApplied?: { receiptDisplayText: string }[];
  parts?: PricedLine[];
}

/**
 * Only the entries in lines count towards the basket value; the invalid ones are reported to the
 * app separately.
 */
export interface PricedLines {
  lines: PricedLine[];
  invalid: PricedLine[];
  tagLookup: Tag[];
  /** The price of every single hot drink, inside meals too. */
  hotDrinks: number[];
}
