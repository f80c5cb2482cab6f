import { getIdsFromModifier } from '../cart/cartItemTraits';
import type { CartItemModel } from '../types/cart';
import type { FavouriteCartItem } from '../types/favourite';

export const checkAvailableFavourite = (menuIds: number[], favourites: FavouriteCartItem[]) => {
  const cartItem = favourites.find(Boolean)?.cartItem;
  return !!cartItem && menuIds.includes(cartItem.productId);
};

/**
 * What was chosen, whatever the quantity. The server's basket returns fillings among the other
 * modifiers, so the lists that it joins are compared as one.
 */
const choicesOf = (line?: CartItemModel | null): unknown =>
  line && [
    line.productId,
    ...[
      [line.addModifier, line.addFilling],
      [line.extraModifier, line.extraFilling],
      [line.removeModifier],
    ].map((lists) => lists.flatMap(getIdsFromModifier).sort((a, b) => a - b)),
    (line.parts ?? []).map(choicesOf),
  ];

export const compareCartItemWithFavourite = (
  line: CartItemModel,
  { cartItem, vuviItem }: FavouriteCartItem,
) =>
  JSON.stringify([choicesOf(line), choicesOf(line.vuviItem) ?? null]) ===
  JSON.stringify([choicesOf(cartItem), choicesOf(vuviItem) ?? null]);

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
