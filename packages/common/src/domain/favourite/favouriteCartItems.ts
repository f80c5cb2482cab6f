/*
 * Turns saved favourites back into cart lines by looking up their ids in the current menu.
 * `getFavouriteProducts` maps the first item of a record and an optional second one, then converts
 * the result back into a payload to see whether any wanted choice was lost. Names, prices and
 * pictures come from the menu, not from the record. A main product that the menu no longer has
 * still gives a line, so the favourite does not vanish.
 */
import { findMenuNode, findMenuPart, type MenuNode } from '../menu/menuNode';
import { getModifierFromLookup } from '../order/basketMapper';
import { getModifierLookupsFromIds } from '../product/routing';
import type { CartItemModel } from '../types/cart';
import type {
  FavouriteBasketItem,
  FavouriteCartItem,
  FavouriteMenuItem,
  FavouritePayload,
} from '../types/favourite';
import type {
  MenuProduct,
  MenuStructure,
  MultiPart,
  MultiPartSection,
  ProductContainer,
} from '../types/menu';
import { addFavouritePayload } from './favouritePayload';

export const getAllProductsFromMultipart = (sections: MultiPartSection[]): MenuProduct[] =>
  sections.flatMap(({ products }) => products);

/**
 * The parts keep their order, and those without a product of the same id are dropped. `id` stays
 * beside the new `productId`.
 */
export const filterCartItemPartsBasedOnMultipartProducts = <Part extends { id: number }>(
  parts: Part[],
  products: Pick<MenuProduct, 'id'>[],
) =>
  parts
    .filter((part) => products.some(({ id }) => id === part.id))
    .map((part) => ({ ...part, productId: part.id }));

type Sellable = Partial<MenuProduct & MultiPart>;

/** Without a product it stands for one that has left the menu: nameless, free, without modifiers. */
const toCartItem = (
  basketItem: FavouriteBasketItem,
  product?: Sellable,
  container?: ProductContainer,
): CartItemModel => {
  // A missing or null list is passed on as it is, without a lookup.
  const modifiers = (ids?: number[]) =>
    ids && getModifierFromLookup(ids, getModifierLookupsFromIds(basketItem.id, ids, container));
  // A saved quantity of 0 becomes 1. `price` is that of one item here, even when the quantity is
  // higher.
  return {
    productId: basketItem.id,
    name: product?.name,
    vuviGUID: basketItem.vuviGUID,
    isVuvi: !!basketItem.vuviGUID,
    quantity: basketItem.quantity || 1,
    unitPrice: product?.price ?? 0,
    price: product?.price ?? 0,
    menuFlowId: product?.menuFlowId,
    posPlu: product?.posPlu,
    addFilling: modifiers(basketItem.addFillings),
    addModifier: modifiers(basketItem.addModifiers),
    extraModifier: modifiers(basketItem.extraModifiers),
    removeModifier: modifiers(basketItem.removeModifiers),
  };
};

/**
 * A node with meals is searched among them only, and may give undefined. Any other node stands in
 * itself when none of its products has the id.
 */
const findSellable = (node: MenuNode, productId: number): Sellable | undefined =>
  node.multiPart?.length
    ? node.multiPart.find(({ id }) => id === productId)
    : (node.products?.find(({ id }) => id === productId) ?? node);

/** A whole item always gives a line; a part, given with its parent, only while the menu has it. */
export const mapFavouriteBasketItemToCart = (
  basketItem: FavouriteBasketItem,
  menu: MenuStructure,
  parent?: FavouriteBasketItem,
): { item?: CartItemModel; imageAngleUrl?: string; imageTopDownUrl?: string } => {
  // A part is searched for inside its parent's node, so the parent's id is looked up and the
  // images are the parent's too.
  const node = findMenuNode(menu, (parent ?? basketItem).id);
  const images = { imageAngleUrl: node?.imageAngleUrl, imageTopDownUrl: node?.imageTopDownUrl };
  if (parent) {
    const part = node && findMenuPart(node, basketItem.id);
    return { item: part && toCartItem(basketItem, part.product, part), ...images };
  }
  const product = node && findSellable(node, basketItem.id);
  // Parts can be mapped only through the menu; when the product is gone, a saved list becomes an
  // empty one.
  const parts = basketItem.parts && (product ? mapCartItemParts(basketItem, menu) : []);
  const item = { ...toCartItem(basketItem, product, product && node), parts };
  return product ? { item, ...images } : { item };
};

/**
 * Parts that the menu lacks yield no item and fall out, so the result can be shorter than the
 * saved list.
 */
export const mapCartItemParts = (
  basketItem: FavouriteBasketItem,
  menu: MenuStructure,
): CartItemModel[] =>
  (basketItem.parts ?? []).flatMap(
    (part) => mapFavouriteBasketItemToCart(part, menu, basketItem).item ?? [],
  );

export const getVuviCartItem = (basketItem: FavouriteBasketItem, menu: MenuStructure) =>
  mapFavouriteBasketItemToCart(basketItem, menu).item;

/** Parts, fillings, choices and extras. What was to be left out may be missing. */
const wantedIds = (item: FavouriteBasketItem): number[] => [
  ...[item.addFillings, item.addModifiers, item.extraModifiers].flatMap((ids) => ids ?? []),
  ...(item.parts ?? []).flatMap((part) => [part.id, ...wantedIds(part)]),
];

export const getFavouriteProducts = (
  menu: MenuStructure,
  favourites: FavouritePayload[],
): FavouriteCartItem[] =>
  favourites.flatMap(({ favouriteId, label, basketItems }) => {
    const [main, addOn] = basketItems ?? [];
    // One record that makes no sense must not take the others along.
    if (!main) return [];
    const { item, ...images } = mapFavouriteBasketItemToCart(main, menu);
    // This replaces the flag set by `toCartItem`: for the main line the add-on's `vuviGUID`
    // decides, not its own.
    const cartItem = item && { ...item, isVuvi: !!addOn?.vuviGUID };
    const vuviItem = addOn && getVuviCartItem(addOn, menu);
    if (!cartItem) return [];
    const found = addFavouritePayload({ ...cartItem, vuviItem }).basketItems;
    // Both sides are counted in the saved form, where extra fillings already sit among the extra
    // modifiers. If three ids were saved and one is gone, 2 < 3 marks the favourite as incomplete.
    const isIncomplete = found.flatMap(wantedIds).length < basketItems.flatMap(wantedIds).length;
    return [{ favouriteId, label, cartItem, vuviItem: vuviItem ?? null, isIncomplete, ...images }];
  });

export const mapFavouriteToMenu = (favourites: FavouriteCartItem[]): FavouriteMenuItem[] =>
  favourites
    .filter(({ cartItem }) => cartItem)
    .map(({ cartItem, imageTopDownUrl }) => ({
      favourite: {
        id: cartItem.productId,
        price: cartItem.unitPrice,
        imageTopDownUrl,
        name: cartItem.name,
        description: '',
        displayOrder: 0,
      },
    }));
