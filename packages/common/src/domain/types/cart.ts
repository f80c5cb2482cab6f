import type { TagLookupEntry } from './menu';

export const UpsellSource = { PreCart: 'pre_cart', InCart: 'in_cart' } as const;
export type UpsellSource = (typeof UpsellSource)[keyof typeof UpsellSource];

export interface CartModifier {
  id: number;
  name: string;
  price: number;
  isValid?: boolean;
  modifierId?: number;
}

export interface AssociatedOffer {
  displayText?: string;
}

export interface ProductDiscount {
  receiptDisplayText?: string;
}

export interface CartItemModel {
  /** The multi-part's id on bundle, taco and meal lines. */
  productId: number;
  posPlu?: string;
  /** Absent only on a favourite whose product has left the menu. */
  name?: string;
  quantity: number;
  unitPrice: number;
  price: number;
  menuFlowId?: number;
  addFilling?: CartModifier[];
  addModifier?: CartModifier[];
  extraModifier?: CartModifier[];
  removeModifier?: CartModifier[];
  extraFilling?: CartModifier[];
  parts?: CartItemModel[];
  /** The make-it-a-meal add-on. */
  vuviItem?: CartItemModel;
  allowModify?: boolean;
  labelForFavourite?: string;
  upsellSource?: UpsellSource;

  // Only on lines that came back from the server or from a favourite.
  /** Shared by a main line and its meal add-on. */
  vuviGUID?: string;
  isVuvi?: boolean;
  isValid?: boolean;
  defaultModifier?: CartModifier[];
  tags?: number[];
  tagLookup?: TagLookupEntry[];
  category?: string;
  displayText?: string;
  originalPrice?: number;
  associatedOffers?: AssociatedOffer[];
  productDiscountsApplied?: ProductDiscount[];
  isOfferProduct?: boolean;
}

/** Part lines under construction, by the position of their part. */
export type CartItemParts = Record<number, CartItemModel | undefined>;
