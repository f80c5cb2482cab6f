/*
 * Holds the member's favourites in three forms: as the back end sent them, as cart lines of the
 * loaded menu, and as menu rows. `setFavourite` stores the first, and
 * `setFavouriteCartItemsAndMenu` stores the other two together so that they stay in step. A change
 * raises the busy flags and clears the last report; its success action or `createFavouriteStatus`
 * lowers them again. Signing out empties everything except the mark that the menu was mapped.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  FavouriteCartItem,
  FavouriteMenuItem,
  FavouritePayload,
} from '../../domain/types/favourite';
import { authActions } from '../auth/slice';

export interface FavouriteState {
  isLoading: boolean;
  /** A create, delete or rename is running. */
  isUpdateLoading: boolean;
  favourites: FavouritePayload[];
  /** The favourites as cart lines of the loaded menu. */
  favouriteCartItems: FavouriteCartItem[];
  /** One row for each entry of `favouriteCartItems`, in the same order. */
  favouriteMenuItems: FavouriteMenuItem[];
  /** The favourites were mapped for the menu, successfully or not. */
  isFavouriteMenuAvailable: boolean;
  isError: boolean;
  /**
   * Follows a create or delete; a rename leaves it alone.
   */
  isCRUDLoading: boolean;
  isCRUDFavouriteError: boolean;
  crudFavouriteErrorMessage: string;
}

export const initialState: FavouriteState = {
  isLoading: false,
  isUpdateLoading: false,
  favourites: [],
  favouriteCartItems: [],
  favouriteMenuItems: [],
  isFavouriteMenuAvailable: false,
  isError: false,
  isCRUDLoading: false,
  isCRUDFavouriteError: false,
  crudFavouriteErrorMessage: '',
};

/**
 * Runs at the start of each change, so an earlier failure isn't taken for the new one's.
 */
const forgetFailure = (state: FavouriteState) => {
  state.isCRUDFavouriteError = false;
  state.crudFavouriteErrorMessage = '';
};

/**
 * Moves the three flags together, for the changes that block the list as a whole.
 */
const setBusy = (state: FavouriteState, busy: boolean) => {
  state.isUpdateLoading = busy;
  state.isLoading = busy;
  state.isCRUDLoading = busy;
};

const favouriteSlice = createSlice({
  name: 'Favourites',
  initialState,
  reducers: {
    loading(state) {
      state.isLoading = true;
    },
    getFavourite(state) {
      state.isLoading = true;
      // The change itself is over when its reload begins; only `isLoading` goes on.
      state.isCRUDLoading = false;
    },
    setFavourite(state, { payload }: PayloadAction<FavouritePayload[]>) {
      state.favourites = payload;
      state.isLoading = false;
      state.isCRUDLoading = false;
      // A fresh list ends the report of a failed change, so a report that should last has to be
      // made after it.
      state.isCRUDFavouriteError = false;
    },
    clearFavourite(state) {
      state.favourites = [];
    },
    error(state) {
      // Also ends a running update, since a failed reload can follow a failed change.
      state.isUpdateLoading = false;
      state.isLoading = false;
      state.isError = true;
    },

    // For the loaded menu
    setFavouriteCartItemsAndMenu(
      state,
      { payload }: PayloadAction<Pick<FavouriteState, 'favouriteCartItems' | 'favouriteMenuItems'>>,
    ) {
      state.favouriteCartItems = payload.favouriteCartItems;
      state.favouriteMenuItems = payload.favouriteMenuItems;
      state.isFavouriteMenuAvailable = true;
    },
    setFavouriteCartItemsAndMenuError(state) {
      // Only the mark is set, so cart lines mapped earlier remain in use.
      state.isFavouriteMenuAvailable = true;
    },
    setFavouriteCartItems(state, { payload }: PayloadAction<FavouriteCartItem[]>) {
      state.favouriteCartItems = payload;
    },
    removeFavouriteCartItems(state) {
      state.favouriteCartItems = [];
    },

    // Changes
    createFavourite(state, _: PayloadAction<FavouritePayload>) {
      forgetFailure(state);
      setBusy(state, true);
    },
    createFavouriteSuccess(state, _: PayloadAction<unknown>) {
      // The answer is not stored; the saga asks for the whole list next.
      setBusy(state, false);
    },
    deleteFavourite(state, _: PayloadAction<string>) {
      forgetFailure(state);
      setBusy(state, true);
    },
    deleteFavouriteSuccess(state, _: PayloadAction<unknown>) {
      setBusy(state, false);
    },
    renameFavourite(state, { payload }: PayloadAction<FavouritePayload>) {
      forgetFailure(state);
      state.isUpdateLoading = true;
      state.isLoading = true;
      // Shows the new label before the back end has confirmed it. The saga loads the list again if
      // the rename fails. An unknown id changes nothing here. The cart lines keep the old label
      // until the next mapping.
      const favourite = state.favourites.find((entry) => entry.favouriteId === payload.favouriteId);
      if (favourite) favourite.label = payload.label;
    },
    renameFavouriteSuccess(state, _: PayloadAction<unknown>) {
      state.isUpdateLoading = false;
      state.isLoading = false;
    },
    /** A change failed. */
    createFavouriteStatus(state, { payload }: PayloadAction<string>) {
      // Serves failed creates, deletes and renames alike, despite its name.
      setBusy(state, false);
      state.isCRUDFavouriteError = true;
      state.crudFavouriteErrorMessage = payload;
    },
    resetStatus(state) {
      setBusy(state, false);
      forgetFailure(state);
    },
  },
  // Returns a new state in place of changing the old one, so favourites, reports and busy flags of
  // the previous member all go at once.
  extraReducers: (builder) =>
    builder.addCase(authActions.unsetToken, ({ isFavouriteMenuAvailable }) => ({
      ...initialState,
      // The loaded menu stays, and is not mapped again.
      isFavouriteMenuAvailable,
    })),
});

export const favouriteActions = favouriteSlice.actions;
export const favouriteReducer = favouriteSlice.reducer;
