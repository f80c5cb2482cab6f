import type { CartItemModel } from './cart';

/** Modifiers by id only: names and prices always come from the current menu. */
export interface FavouriteBasketItem {
  id: number;
  name?: string;
  vuviGUID?: string;
  quantity?: number;
  addFillings?: number[];
  addModifiers?: number[];
  extraModifiers?: number[];
  removeModifiers?: number[];
  parts?: FavouriteBasketItem[];
}

export interface FavouritePayload {
  /** Absent when creating. */
  favouriteId?: string;
  label: string;
  /** The cart item, then its meal add-on when it has one. */
  basketItems: FavouriteBasketItem[];
}

/** A favourite turned back into cart lines for the loaded menu. */
export interface FavouriteCartItem {
  favouriteId?: string;
  label: string;
  cartItem: CartItemModel;
  vuviItem: CartItemModel | null;
  /** The menu lacks one of its parts or choices: it is no longer what was saved. */
  isIncomplete?: boolean;
  imageTopDownUrl?: string;
  imageAngleUrl?: string;
}

export interface FavouriteMenuItem {
  favourite: {
    id: number;
    price: number;
    imageTopDownUrl?: string;
    name?: string;
    description: string;
    displayOrder: number;
  };
}

export const CRUDType = { add: 'ADD', update: 'UPDATE', delete: 'DELETE' } as const;
export type CRUDType = (typeof CRUDType)[keyof typeof CRUDType];
