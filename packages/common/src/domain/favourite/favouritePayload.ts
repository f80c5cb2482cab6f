import { getIdsFromModifier } from '../cart/cartItemTraits';
import type { CartItemModel } from '../types/cart';
import type { FavouriteBasketItem, FavouritePayload } from '../types/favourite';

export { getIdsFromModifier as getModifierIds } from '../cart/cartItemTraits';

// The record has no list for extra fillings: they travel with the extra modifiers.
const toBasketItem = (line: CartItemModel): FavouriteBasketItem => ({
  id: line.productId,
  name: line.name,
  vuviGUID: line.vuviGUID,
  quantity: line.quantity,
  addFillings: getIdsFromModifier(line.addFilling),
  addModifiers: getIdsFromModifier(line.addModifier),
  extraModifiers: [
    ...getIdsFromModifier(line.extraModifier),
    ...getIdsFromModifier(line.extraFilling),
  ],
  removeModifiers: getIdsFromModifier(line.removeModifier),
});

const withParts = (line: CartItemModel): FavouriteBasketItem => ({
  ...toBasketItem(line),
  ...(line.parts && { parts: line.parts.map(toBasketItem) }),
});

const basketItemsOf = (line: CartItemModel) =>
  [line, line.vuviItem].flatMap((item) => (item ? [withParts(item)] : []));

export const addFavouritePayload = (line: CartItemModel, label?: string): FavouritePayload => ({
  label: label ?? line.labelForFavourite ?? line.name ?? '',
  basketItems: basketItemsOf(line),
});

/** The whole favourite is sent again: its meal add-on must be in the line's `vuviItem`. */
export const updateFavouritePayload = (
  favouriteId: string | undefined,
  label: string,
  line: CartItemModel,
): FavouritePayload => ({ favouriteId, label, basketItems: basketItemsOf(line) });
