import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CartItemModel, CartItemParts } from '../../domain/types/cart';

export interface CartState {
  items: CartItemModel[];
  /** As the back end last priced it, never below 0. */
  totalPrice: number;
  // Parts chosen so far on the bundle, taco and meal screens.
  bundleItem: CartItemParts;
  tacoItem: CartItemParts;
  VUVIItem: CartItemParts;
  /** Route of the screen that added the latest lines. */
  cartItemSource?: string;
}

export interface AddedCartItems {
  cartItems: CartItemModel[];
  source?: string;
}

export interface ChangedCartItem {
  /** Without it, the first line with the same product changes. */
  index?: number;
  cartItem: CartItemModel;
}

type ChosenPart = PayloadAction<{ index: number; cartItem?: CartItemModel }>;

export const initialState: CartState = {
  items: [],
  totalPrice: 0,
  bundleItem: {},
  tacoItem: {},
  VUVIItem: {},
};

/** The screens count the chosen parts by the keys, so a cleared part loses its key. */
const choosePart = (parts: CartItemParts, { payload }: ChosenPart) => {
  if (payload.cartItem) parts[payload.index] = payload.cartItem;
  else delete parts[payload.index];
};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    updateCart(state, { payload }: PayloadAction<{ items: CartItemModel[]; totalPrice?: number }>) {
      state.items = payload.items.map((item) => ({ ...item }));
      state.totalPrice = payload.totalPrice || 0;
    },
    addItemToCart(state, { payload }: PayloadAction<AddedCartItems>) {
      state.items.push(...payload.cartItems);
      state.cartItemSource = payload.source;
    },
    updateCartItem(state, { payload: { index, cartItem } }: PayloadAction<ChangedCartItem>) {
      const position =
        index ?? state.items.findIndex(({ productId }) => productId === cartItem.productId);
      if (state.items[position]) state.items[position] = { ...cartItem };
    },
    deleteCartItem(state, { payload }: PayloadAction<number>) {
      if (payload >= 0) state.items.splice(payload, 1);
    },
    clearCart(state) {
      state.items = [];
      state.bundleItem = {};
      state.totalPrice = 0;
    },
    updateTotal(state, { payload }: PayloadAction<number | undefined>) {
      if (payload) state.totalPrice = payload;
    },
    updateBundleItem(state, { payload }: ChosenPart) {
      state.bundleItem[payload.index] = payload.cartItem;
    },
    clearBundleItem(state) {
      state.bundleItem = {};
    },
    updateTacoItem(state, action: ChosenPart) {
      choosePart(state.tacoItem, action);
    },
    clearTacoItem(state) {
      state.tacoItem = {};
    },
    updateVUVIItem(state, action: ChosenPart) {
      choosePart(state.VUVIItem, action);
    },
    clearVUVIItem(state) {
      state.VUVIItem = {};
    },
    clearCartItemSource(state) {
      state.cartItemSource = undefined;
    },
  },
});

export const cartActions = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
