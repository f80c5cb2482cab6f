import { lineIdentity } from '../cart/lineIdentity';
import type { CartItemModel } from '../types/cart';
import type { FavouriteCartItem } from '../types/favourite';

export const checkAvailableFavourite = (menuIds: number[], favourites: FavouriteCartItem[]) => {
  const cartItem = favourites.find(Boolean)?.cartItem;
  return !!cartItem && menuIds.includes(cartItem.productId);
};

export const compareCartItemWithFavourite = (
  line: CartItemModel,
  { cartItem, vuviItem }: FavouriteCartItem,
) => lineIdentity(line) === lineIdentity({ ...cartItem, vuviItem: vuviItem ?? undefined });

export const getFavouriteIdLabel = (line: CartItemModel, favourites?: FavouriteCartItem[]) => {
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
