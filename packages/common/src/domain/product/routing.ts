/*
 * Answers lookups on the menu: which route a template takes, which modifiers and tags belong to an
 * item, and which section or tab holds a product. The functions keep no state and work on the
 * lists handed to them. Missing lists are accepted throughout and lead to undefined, false or an
 * empty list, so callers can pass partly filled categories. Where several entries match, the first
 * one wins, which makes the order of the lists matter.
 */
import type { CartItemModel } from '../types/cart';
import type {
  MenuCategory,
  MenuProduct,
  MenuSection,
  ModifierLookup,
  MultiPart,
  MultiPartSection,
  TagLookupEntry,
} from '../types/menu';
import { ProductRoute, TagType } from './constants';

/**
 * Several templates share a route. Keys are compared exactly, and a Map has no inherited keys that
 * an odd template id could hit.
 */
const routes = new Map<string, ProductRoute>([
  ['FF-Burrito', ProductRoute.ComplexCustomisable],
  ['FF-Bowl', ProductRoute.ComplexCustomisable],
  ['FF-Kids-Burritos', ProductRoute.ComplexCustomisable],
  ['FF-Kids-Nachos', ProductRoute.ComplexCustomisable],
  ['GUID-CT', ProductRoute.ComplexCustomisable],
  ['Kids-Meal-Template', ProductRoute.ComplexCustomisableWithMeal],
  ['Hot-Drinks-Template', ProductRoute.HotDrinks],
  ['Fries-Template', ProductRoute.SimpleCustomisable],
  ['Tacos-Bundle-Template', ProductRoute.Tacos],
  ['FF-Template', ProductRoute.Bundles],
  ['Drinks-Template', ProductRoute.NonCustomization],
  ['No-Customisation-Template', ProductRoute.NonCustomization],
  ['VUVI Template', ProductRoute.VUVI],
  ['FF-Kids-Template', ProductRoute.KidsBundle],
]);

/**
 * An id that is not listed gives undefined too, so callers cannot tell it from a missing one.
 */
export const getProductRoute = (templateId: string | undefined): ProductRoute | undefined =>
  templateId === undefined ? undefined : routes.get(templateId);

/**
 * An own template id that is filled but unknown gives undefined; the tag is not tried after it.
 */
export const findTemplateRoute = (item: {
  templateId?: string;
  tagLookup?: readonly TagLookupEntry[];
}): ProductRoute | undefined =>
  getProductRoute(
    item.templateId || item.tagLookup?.find(({ type }) => type === TagType.TemplateID)?.value,
  );

type ModifierScope = {
  modifierLookup?: ModifierLookup[];
  modifierOverrideLookup?: ModifierLookup[];
};

/**
 * The category holds the replacements of all its products in one list, so they are narrowed to one
 * product here.
 */
export const getModifierOverrideLookupFromIds = (
  category: ModifierScope | undefined,
  productId: number,
): ModifierLookup[] =>
  category?.modifierOverrideLookup?.filter((modifier) => modifier.productId === productId) ?? [];

/** The product's own replacements win over the category's modifiers; -1 stands for no product. */
export function getModifierLookupsFromIds(
  productId: number,
  modifierIds: readonly number[] | undefined,
  category: ModifierScope | undefined,
): ModifierLookup[] {
  if (!modifierIds?.length) return [];
  // Replacements stand first because the search below stops at the first match. If id 3 costs 1.5
  // as a replacement for product 7 and 1 in the category, product 7 gets 1.5 and the others get 1.
  const candidates = [
    ...getModifierOverrideLookupFromIds(category, productId),
    ...(category?.modifierLookup ?? []),
  ];
  // The result follows the order of the ids and repeats duplicates. An id without a modifier adds
  // nothing, so the result can be shorter than the input and must not be paired with it by index.
  return modifierIds.flatMap((id) => candidates.find((modifier) => modifier.id === id) ?? []);
}

/**
 * If the item carries several tags of the type, the order of the category's lookup decides, not
 * that of the item's tags.
 */
export const findLookUpByType = (
  category: { tagLookup?: readonly TagLookupEntry[] } | undefined,
  item: { tags?: readonly number[] } | undefined,
  type: string,
): TagLookupEntry | undefined =>
  category?.tagLookup?.find((tag) => tag.type === type && item?.tags?.includes(tag.tagId));

/**
 * A modifier has to carry both tags; with either id missing there is no match rather than a match
 * on the other alone.
 */
export const getModifierFromCombinedIds = (
  modifiers: readonly ModifierLookup[] | undefined,
  typeTagId: number | undefined,
  quantityTagId: number | undefined,
): ModifierLookup | undefined =>
  typeTagId === undefined || quantityTagId === undefined
    ? undefined
    : modifiers?.find(({ tags }) => tags?.includes(typeTagId) && tags.includes(quantityTagId));

export const findMultipart = (
  multiParts: readonly MultiPart[] | undefined,
  id: number | undefined,
): MultiPart | undefined => multiParts?.find((multiPart) => multiPart.id === id);

const holdsId = (items: readonly { id: number }[] | undefined, id: number) =>
  items?.some((item) => item.id === id) ?? false;

/**
 * Returns the container itself, with its full type, so callers can read further fields such as a
 * section's name.
 */
export const getMultipartSectionCategoryFromCartItem = <T extends { products?: MenuProduct[] }>(
  cartItem: Pick<CartItemModel, 'productId'>,
  containers: readonly T[] | undefined,
): T | undefined => containers?.find(({ products }) => holdsId(products, cartItem.productId));

/**
 * A given image wins unless it is empty. The first product is used only when there is no category;
 * a first category without a picture gives undefined.
 */
export const getMultipartSectionImage = (
  section: MultiPartSection | undefined,
  image?: string,
): string | undefined =>
  image || (section?.categories?.[0] ?? section?.products?.[0])?.imageTopDownUrl;

/**
 * Gives each product what it needs to be shown without its category. The spread comes first, so
 * the category's values replace the product's own, its picture included; the menu's products are
 * not changed.
 */
export const flattenNonCustomizableProductFromMultipartSection = (
  category: MenuCategory,
): MenuProduct[] =>
  (category.products ?? []).map((product) => ({
    ...product,
    tagLookup: category.tagLookup,
    templateId: category.templateId,
    imageTopDownUrl: category.imageTopDownUrl,
  }));

/** The title of the tab that holds the product; analytics names it as the product's category. */
export const getProductCategory = (
  productId: number,
  menuSection: MenuSection | undefined,
): string | undefined =>
  menuSection?.subSections?.find(
    ({ categories, products }) =>
      categories?.some((category) => holdsId(category.products ?? category.multiPart, productId)) ||
      holdsId(products, productId),
  )?.title;

/** Looks in one list of each tab only: its categories, else its multi-parts, else its products. */
export const getCategorySubsection = (
  id: number,
  menuSection: MenuSection | undefined,
): number | undefined =>
  menuSection?.subSections?.find(({ categories, multiParts, products }) =>
    holdsId(categories ?? multiParts ?? products, id),
  )?.id;
