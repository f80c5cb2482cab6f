/*
 * Holds the upsell suggestions: one configured list for the cart and one for the pre-cart step,
 * next to a list of items that is set separately. A request raises the loading flag, and a success
 * or the failure lowers it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UpsellConfig, UpsellItem, UpsellType } from '../../domain/types/config';

export interface UpsellState {
  /** The pre-cart upsell was shown in this run of the app. */
  isUserShownUpsell: boolean;
  upsellItems: UpsellItem[];
  isLoading: boolean;
  upsellItemsFromConfigPreCart: UpsellConfig[];
  upsellItemsFromConfigInCart: UpsellConfig[];
}

export const initialState: UpsellState = {
  isUserShownUpsell: false,
  upsellItems: [],
  isLoading: false,
  upsellItemsFromConfigPreCart: [],
  upsellItemsFromConfigInCart: [],
};

const upsellSlice = createSlice({
  name: 'upsell',
  initialState,
  reducers: {
    // The reducer ignores the type, which is declared so that the action carries it to the saga.
    getUpsellFromConfig(state, _: PayloadAction<UpsellType>) {
      state.isLoading = true;
    },
    setUpsellItemsInCardFromConfigSuccess(state, { payload }: PayloadAction<UpsellConfig[]>) {
      state.isLoading = false;
      state.upsellItemsFromConfigInCart = payload;
    },
    setUpsellItemsPreCardFromConfigSuccess(state, { payload }: PayloadAction<UpsellConfig[]>) {
      state.isLoading = false;
      state.upsellItemsFromConfigPreCart = payload;
    },
    // Both lists stay as they were, so suggestions loaded earlier outlast a failed request.
    getUpsellFromConfigFailed(state) {
      state.isLoading = false;
    },
    setUpsellItems(state, { payload }: PayloadAction<UpsellItem[]>) {
      state.upsellItems = payload;
    },
    setUserShownUpsell(state, { payload }: PayloadAction<boolean>) {
      state.isUserShownUpsell = payload;
    },
  },
});

export const upsellActions = upsellSlice.actions;
export const upsellReducer = upsellSlice.reducer;
