/*
 * Converts the server's basket lines to cart lines and puts meals back together. Each line is
 * first mapped by mapBasketItemToCart, which reads its route from the menu; the lines are then
 * grouped by vuviGUID and joinMeal merges each group. The mapping has to come first, because
 * joinMeal relies on the isVuvi flag it sets. Valid and invalid lines share the groups, so a meal
 * split between the two lists is still joined.
 */
import { findMenuNode } from '../menu/menuNode';
import { ProductRoute, TagType } from '../product/constants';
import { findLookUpByType, findTemplateRoute } from '../product/routing';
import type { CartItemModel, CartModifier } from '../types/cart';
import type { MenuStructure, ModifierLookup, TagLookupEntry } from '../types/menu';
import type { BasketItem } from '../types/order';

/**
 * The result follows the order of ids and repeats an id that is given twice.
 */
export const getModifierFromLookup = (
  ids: number[] | undefined,
  lookup: ModifierLookup[] | undefined,
): CartModifier[] =>
  (ids ?? []).flatMap((modifierId) => {
    const modifier = lookup?.find(({ id }) => id === modifierId);
    return modifier ? [{ id: modifier.id, name: modifier.name, price: modifier.price }] : [];
  });

export const getProductTypeName = (tagLookup?: TagLookupEntry[], tagIds?: number[]) =>
  findLookUpByType({ tagLookup }, { tags: tagIds }, TagType.ProductType)?.value;

/**
 * Naming the fields keeps anything else on the server's modifier out of the cart. Added modifiers
 * get their modifierId back in mapBasketItemToCart.
 */
const copyModifier = ({ id, name, price, isValid }: CartModifier): CartModifier => ({
  id,
  name,
  price,
  isValid,
});

/**
 * Passed on unchanged from a line to its parts, so the parts of an invalid line are invalid too.
 */
interface BasketSource {
  menu?: MenuStructure;
  tagLookup?: TagLookupEntry[];
  isValid: boolean;
}

const labelBase = (
  { name, category, tags }: BasketItem,
  route: ProductRoute | undefined,
  isPart: boolean,
  tagLookup?: TagLookupEntry[],
) => {
  const isPlain = route === ProductRoute.NonCustomization;
  if (!isPart && !isPlain) return category || name;
  // For a whole line this is false, so a plain product falls through to its name. A part prefers
  // its product type. Missing tags differ from an empty list here: undefined leads to the
  // category, [] to the name.
  const productType = isPart && getProductTypeName(tagLookup, tags);
  return productType || (isPlain || tags?.length === 0 ? name : category);
};

const mapBasketItemToCart = (
  line: BasketItem,
  source: BasketSource,
  isPart: boolean,
): CartItemModel => {
  // Without a menu, or with an id it lacks, there is no route: allowModify stays undefined and
  // isVuvi is false.
  const node = findMenuNode(source.menu, line.id);
  const route = node && findTemplateRoute(node);
  const label = labelBase(line, route, isPart, source.tagLookup);
  // Parts are mapped with isPart set, which also ends the recursion: parts of a part are not
  // carried over.
  return {
    productId: line.id,
    name: line.name,
    vuviGUID: line.vuviGUID,
    quantity: line.quantity || 1,
    unitPrice: line.unitPrice ?? 0,
    price: line.price ?? 0,
    isValid: source.isValid,
    menuFlowId: line.menuFlowId,
    posPlu: line.posPlu,
    tags: line.tags,
    displayText: line.displayText,
    originalPrice: line.originalPrice,
    associatedOffers: line.associatedOffers,
    productDiscountsApplied: line.productDiscountsApplied,
    category: line.category,
    isOfferProduct: line.isOfferProduct ?? false,
    ...(line.upsellSource && { upsellSource: line.upsellSource }),
    labelForFavourite: label && line.vuviGUID ? `${label} VUVI` : label,
    allowModify: route ? true : undefined,
    isVuvi: route === ProductRoute.VUVI,
    addModifier: line.addModifiers?.map((modifier) => ({
      ...copyModifier(modifier),
      modifierId: modifier.modifierId,
    })),
    removeModifier: line.removeModifiers?.map(copyModifier),
    extraModifier: line.extraModifiers?.map(copyModifier),
    defaultModifier: line.defaultModifiers?.map(copyModifier),
    tagLookup: source.tagLookup,
    ...(!isPart &&
      line.parts && { parts: line.parts.map((part) => mapBasketItemToCart(part, source, true)) }),
  };
};

// Without a menu only the category's name tells a meal add-on.
const isMealAddOn = ({ isVuvi, category }: CartItemModel) =>
  isVuvi || !!category?.toLowerCase().includes('make it a meal');

const joinMeal = (lines: CartItemModel[]): CartItemModel[] => {
  const vuviItem = lines.find(isMealAddOn);
  // Comparing with vuviItem matters without a menu, where the add-on is known by its category and
  // its isVuvi is false.
  const main = lines.find((line) => line !== vuviItem && !line.isVuvi);
  // An add-on whose main line is gone stays visible on its own.
  if (!main) return lines;
  // The meal becomes the main line with the add-on inside it, and is valid only if both are.
  return vuviItem
    ? [{ ...main, vuviItem, isValid: !!vuviItem.isValid && !!main.isValid, isVuvi: true }]
    : [{ ...main, isValid: undefined, isVuvi: false }];
};

/** The server's basket as cart lines, each meal add-on joined to its main line again. */
export const basketMapper = (
  basketItems: BasketItem[],
  menu?: MenuStructure,
  tagLookup?: TagLookupEntry[],
  invalidItems: BasketItem[] = [],
): CartItemModel[] => {
  const mapLines = (lines: BasketItem[], isValid: boolean) =>
    lines.map((line) => mapBasketItemToCart(line, { menu, tagLookup, isValid }, false));

  // A Map keeps insertion order, so each meal appears where its first line stood, and all lines
  // without an id appear where the first of those stood.
  const groups = new Map<string | undefined, CartItemModel[]>();
  for (const line of [...mapLines(basketItems, true), ...mapLines(invalidItems, false)]) {
    // An empty id counts as none; otherwise such lines would form a group of their own.
    const mealId = line.vuviGUID || undefined;
    const group = groups.get(mealId);
    if (group) group.push(line);
    else groups.set(mealId, [line]);
  }
  return [...groups].flatMap(([mealId, lines]) => (mealId ? joinMeal(lines) : lines));
};
