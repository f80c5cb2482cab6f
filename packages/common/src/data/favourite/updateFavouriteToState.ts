/*
 * Brings the cart lines of the favourites up to date through a given `dispatch`, without a
 * request.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { getFavouriteProducts } from '../../domain/favourite/favouriteCartItems';
import type { FavouritePayload } from '../../domain/types/favourite';
import type { MenuStructure } from '../../domain/types/menu';
import { favouriteActions } from './slice';

export const updateFavouriteToState = (
  { dispatch }: { dispatch: Dispatch },
  menu: MenuStructure | undefined,
  isSignedIn: boolean,
  isEnabled: boolean,
  favourites: FavouritePayload[],
) => {
  // Checked first, so an empty list clears the lines even without a menu or a sign-in.
  if (favourites.length === 0) {
    dispatch(favouriteActions.removeFavouriteCartItems());
  } else if (menu && isSignedIn && isEnabled) {
    // When the menu or one of the flags is missing, nothing is dispatched and the earlier lines
    // stay.
    dispatch(favouriteActions.setFavouriteCartItems(getFavouriteProducts(menu, favourites)));
  }
};
