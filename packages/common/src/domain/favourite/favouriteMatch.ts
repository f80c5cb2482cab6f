/*
 * Compares cart lines with favourites and tells whether a favourite can still be offered. Matching
 * goes by `lineIdentity`, so the quantity plays no part, and a favourite marked as incomplete
 * neither matches nor counts as available.
 */
import { lineIdentity } from '../cart/lineIdentity';
import type { CartItemModel } from '../types/cart';
import type { FavouriteCartItem } from '../types/favourite';

/** Whether the menu still has all of the favourite, its meal add-on included. */
export const checkAvailableFavourite = (menuIds: number[], favourites: FavouriteCartItem[]) => {
  const favourite = favourites.find(Boolean);
  if (!favourite?.cartItem || favourite.isIncomplete) return false;
  // A missing add-on passes; a line that exists must have its product id in `menuIds`.
  return [favourite.cartItem, favourite.vuviItem].every(
    (line) => !line || menuIds.includes(line.productId),
  );
};

/** What is left of an incomplete favourite is another dish. */
export const compareCartItemWithFavourite = (
  line: CartItemModel,
  { cartItem, vuviItem, isIncomplete }: FavouriteCartItem,
) =>
  !isIncomplete &&
  lineIdentity(line) === lineIdentity({ ...cartItem, vuviItem: vuviItem ?? undefined });

export const getFavouriteIdLabel = (line: CartItemModel, favourites?: FavouriteCartItem[]) => {
  // Where several favourites have the same choices, the first in the list gives the id and label.
  const match = favourites?.find((favourite) => compareCartItemWithFavourite(line, favourite));
  return (
    match && {
      favouriteId: match.favouriteId,
      displayLabel: line.isOfferProduct ? line.name : match.label,
      label: match.label,
    }
  );
};

export const isFavouriteItem = (line: CartItemModel, favourites?: FavouriteCartItem[]) =>
  !!getFavouriteIdLabel(line, favourites);
