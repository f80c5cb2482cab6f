import { mapFavouriteBasketItemToCart } from '../../domain/favourite/favouriteCartItems';
import { addFavouritePayload } from '../../domain/favourite/favouritePayload';
import type { CartItemModel } from '../../domain/types/cart';
import type { MenuStructure } from '../../domain/types/menu';

/** Looks the lines up on another menu. Their meal add-ons are not carried over. */
export const updateCartItemOnMenuChange = (
  cartItems: CartItemModel[],
  menu: MenuStructure,
): CartItemModel[] =>
  cartItems.flatMap((line) => {
    const [basketItem] = addFavouritePayload(line).basketItems;
    return mapFavouriteBasketItemToCart({ ...basketItem, vuviGUID: undefined }, menu).item ?? [];
  });
