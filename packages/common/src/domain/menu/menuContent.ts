/*
 * Answers questions about a menu, such as its starting prices, featured items, orderable ids and
 * product sizes, without changing it. The price functions rest on one helper that leaves missing
 * prices out and returns undefined when none is left, so each caller picks its own fallback.
 * Featured items are copies that carry the display order of their tag instead of their own. Paths
 * from the category lookup are followed here once they have been split into segments.
 */
import { TagType } from '../product/constants';
import { findLookUpByType } from '../product/routing';
import type {
  CommonSection,
  MenuCategory,
  MenuProduct,
  MenuSection,
  MenuSubSection,
  MultiPart,
  MultiPartSection,
  TagLookupEntry,
} from '../types/menu';
import { sortByDisplayOrder } from './displayOrder';
import { firstOfEach } from './firstOfEach';

type Priced = { price?: number | null };

/**
 * A price of 0 counts, while null and undefined are skipped. This differs from getMinPriceInList,
 * where a missing price counts as 0.
 */
const lowestSetPrice = (items: readonly Priced[] = []) => {
  const prices = items.flatMap(({ price }) => price ?? []);
  return prices.length > 0 ? Math.min(...prices) : undefined;
};

/** The price from which a tile's choices start, as text with two decimals. */
export const getTheLowestPriceInCategories = (categories: readonly (MenuCategory | undefined)[]) =>
  lowestSetPrice(
    categories.map((category) => ({
      price: lowestSetPrice(category?.multiPart ?? category?.products),
    })),
  )?.toFixed(2);

/**
 * Direct products compete with those of nested categories: 5 against "2.00" gives 2. Without
 * nested prices Number gives NaN, which has to become undefined or Math.min would return NaN. A
 * part without any price adds 0 to its meal.
 */
const cheapestChoice = ({ products, categories = [] }: MultiPartSection) =>
  lowestSetPrice([
    { price: lowestSetPrice(products) },
    { price: Number(getTheLowestPriceInCategories(categories)) || undefined },
  ]) ?? 0;

/** The cheapest meal of a make-it-a-meal block; 0 when it offers none. */
export const getLowestVUVIPrice = ({ categories }: CommonSection) =>
  lowestSetPrice(
    categories[0]?.multiPart?.map(({ multiPartSection }) => ({
      price: multiPartSection.reduce((sum, part) => sum + cheapestChoice(part), 0),
    })),
  ) ?? 0;

/**
 * Gives the matching entry instead of a yes or no, because getFeaturedItems also needs its
 * tagDisplayOrder.
 */
export const checkForFeaturedTag = (
  tags?: readonly number[],
  tagLookup?: readonly TagLookupEntry[],
) => findLookUpByType({ tagLookup }, { tags }, TagType.FeaturedType);

type MenuItem = MenuProduct | MenuCategory | MultiPart;

/**
 * An item without posPlu leaves the last place blank, as in "3,Twin,". A product and a category
 * with equal id and name therefore count as one item.
 */
const sameItemKey = (item: MenuItem) =>
  [item.id, item.name, 'posPlu' in item ? item.posPlu : undefined].join(',');

/** The section's featured items in the order that their tags give. */
export const getFeaturedItems = ({ subSections }: Pick<MenuSection, 'subSections'>): MenuItem[] => {
  // Within a tab, products come before categories and multi-parts. Since firstOfEach keeps the
  // first copy, a featured product wins over a category with the same key.
  const featured = subSections
    .flatMap((tab): MenuItem[] => [
      ...(tab.products ?? []),
      ...(tab.categories ?? []),
      ...(tab.multiParts ?? []),
    ])
    .flatMap((item) => {
      const tag = checkForFeaturedTag(item.tags, item.tagLookup);
      // The copy's own displayOrder is replaced, so the sort below follows the tags. The empty
      // array makes flatMap drop items that are not featured.
      return tag ? { ...item, displayOrder: tag.tagDisplayOrder } : [];
    });
  return sortByDisplayOrder(firstOfEach(featured, sameItemKey));
};

/** Whether a product is featured, by itself or with its category. */
export const isFeatured = (productId: number, section?: Pick<MenuSection, 'subSections'>) =>
  !!section &&
  getFeaturedItems(section).some((item: Partial<MenuCategory>) =>
    [item, ...(item.products ?? []), ...(item.multiPart ?? [])].some(({ id }) => id === productId),
  );

export const getFeaturedItemImages = ({ tagLookup }: Pick<MenuItem, 'tagLookup'>) => {
  const imageUrl = tagLookup?.find(({ type }) => type === TagType.FeaturedImageApp)?.value;
  const imageWideUrl = tagLookup?.find(({ type }) => type === TagType.FeaturedImageWeb)?.value;
  // Both images are needed; with only one of them the result is undefined, so callers never get
  // half a pair.
  return imageUrl && imageWideUrl ? { imageUrl, imageWideUrl } : undefined;
};

const idsOf = (items: readonly { id: number }[] = []) => items.map(({ id }) => id);

/** Every id that can be ordered from these tabs, make-it-a-meal blocks included. */
export const getAllMenuIDs = (
  tabs: readonly MenuSubSection[],
  commonSections: readonly CommonSection[],
) => {
  const blockIds = tabs
    .flatMap(({ categories = [] }) => categories)
    .flatMap(({ commonSection = [] }) => commonSection);
  // Ids are compared as numbers, so "50" and 50 name the same block. The set makes a block that
  // several categories refer to count once, and an id without a block is skipped.
  const blocks = [...new Set(blockIds.map(Number))].flatMap(
    (blockId) => commonSections.find(({ id }) => Number(id) === blockId) ?? [],
  );
  // Ids are not made unique here, so a product listed in two tabs appears twice.
  return [...tabs, ...blocks].flatMap((holder: Partial<MenuSubSection>) => [
    ...(holder.categories ?? []).flatMap(({ id, products, multiPart }) => [
      id,
      ...idsOf(products),
      ...idsOf(multiPart),
    ]),
    ...idsOf(holder.multiParts),
    ...idsOf(holder.products),
  ]);
};

/** The size of a product, and its name without the size. */
export const getProductSizeAndTitle = (
  product?: Pick<MenuProduct, 'name' | 'tags' | 'tagLookup'>,
): { size?: string; title?: string } => {
  if (!product) return {};
  const { name } = product;
  const size = findLookUpByType(product, product, TagType.Size)?.value;
  if (!size) return { title: name };
  // "Loaded Large Fries" splits into "Loaded" and "Fries" and is joined again with one space. With
  // "Large Fries" the first piece is empty and must be filtered out, or the title would start with
  // a space.
  const pieces = name.split(size).map((piece) => piece.trim());
  return { size, title: pieces.filter(Boolean).join(' ') };
};

/**
 * Both ids go through Number, so the text "3" finds the tab with id 3.
 */
export const getSubSectionTitleById = (id: number | string, tabs: readonly MenuSubSection[]) =>
  tabs.find((tab) => Number(tab.id) === Number(id))?.title;

/** Follows the segments of a `categoryLookup` path; absent when it leads nowhere. */
export const jsonPathAccessor = (path: readonly string[], from: unknown): unknown =>
  path.reduce<unknown>(
    (value, segment) =>
      Object.hasOwn(Object(value), segment)
        ? (value as Record<string, unknown>)[segment]
        : undefined,
    from,
  );
