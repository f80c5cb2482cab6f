/*
 * Turns the tag ids of products into the choices by which they can be told apart, and into a
 * lookup from each complete set of choices to a product id. Tag ids are first resolved through the
 * category's lookup, where unknown ids drop out. One pass over the products then collects the
 * distinct values per type and records each tagged product under its joined key. Both results are
 * laid over a copy of the category.
 */
import { TagType } from '../product/constants';
import { findLookUpByType } from '../product/routing';
import type {
  CategoryTag,
  CategoryTagValue,
  MenuCategory,
  MenuProduct,
  TagLookupEntry,
} from '../types/menu';
import { sortByDisplayOrder } from './displayOrder';

/** The key under which a complete set of choices finds its product in `categoryTagMapper`. */
function choiceKey(choices: readonly { type: string; value: string }[]): string {
  // The copy keeps the caller's order. Sorting by type makes the key independent of the order of
  // the tag ids: Size:Large before Filling:Beef still gives Filling:Beef;Size:Large;.
  return [...choices]
    .sort((a, b) => (a.type < b.type ? -1 : a.type > b.type ? 1 : 0))
    .map(({ type, value }) => `${type}:${value};`)
    .join('');
}

/** The tags behind the ids, in the order of the ids. */
export const tagsOf = (tagIds: readonly number[] = [], tagLookup: readonly TagLookupEntry[] = []) =>
  tagIds.flatMap((id) => tagLookup.find(({ tagId }) => tagId === id) ?? []);

const ownTagValue = (category: MenuCategory, type: string) =>
  findLookUpByType(category, category, type)?.value;

function tagValueOf(
  { type, value, tagDisplayOrder, tagAttribute }: TagLookupEntry,
  { price, nutritionalInfo, defaultFilling, extraFilling }: MenuProduct,
  { modifierLookup }: MenuCategory,
): CategoryTagValue {
  const isFilling = type === TagType.Filling;
  // The first default filling wins; the extra fillings are read only when the default list is null
  // or undefined, not when it is empty.
  const fillingId = isFilling ? (defaultFilling ?? extraFilling)?.[0] : undefined;
  const filling = modifierLookup?.find(({ id }) => id === fillingId);
  return {
    value,
    price,
    nutritionalInfo,
    imageTopDownUrl: filling?.imageTopDownUrl,
    imageAngleUrl: filling?.imageAngleUrl,
    displayOrder: isFilling ? filling?.displayOrder : tagDisplayOrder,
    tagAttribute: tagAttribute?.fillingTitle,
  };
}

/** The choices by which the products differ, and the product that each complete choice selects. */
export function getCategoryTagsData(
  products: readonly MenuProduct[] | undefined,
  category: MenuCategory,
): Required<Pick<MenuCategory, 'categoryTags' | 'categoryTagMapper'>> {
  const categoryTags: CategoryTag[] = [];
  // Without a prototype, a key that no product has gives undefined, never an inherited member.
  const categoryTagMapper: Record<string, number> = Object.create(null);

  for (const product of products ?? []) {
    if (!product.tags) continue;
    const tags = tagsOf(product.tags, category.tagLookup);
    for (const tag of tags) {
      const known = categoryTags.find(({ type }) => type === tag.type);
      // The first product to bring a value fixes its price and images; later ones add nothing here
      // but still reach the mapper below.
      if (known?.data.some(({ value }) => value === tag.value)) continue;
      const value = tagValueOf(tag, product, category);
      if (known) known.data.push(value);
      else categoryTags.push({ type: tag.type, data: [value] });
    }
    // A later product with the same choices replaces the earlier id: products 3 and 2, received in
    // that order with equal tags, leave 2.
    categoryTagMapper[choiceKey(tags)] = product.id;
  }
  return { categoryTags, categoryTagMapper };
}

export const AddCategoryTags = (category: MenuCategory): MenuCategory => ({
  ...category,
  // Read from the products as received: the first one decides a value's price and place.
  ...getCategoryTagsData(category.products, category),
  ...(category.products && { products: sortByDisplayOrder(category.products) }),
  templateId: ownTagValue(category, TagType.TemplateID),
  categoryType: ownTagValue(category, TagType.CategoryType),
});

export const getProductTypeTag = (
  tagLookup: readonly TagLookupEntry[],
  tagIds: readonly number[],
): TagLookupEntry | undefined =>
  tagsOf(tagIds, tagLookup).find(({ type }) => type === TagType.ProductType);

export const getCategoryTagMapperPath = (
  tagIds: readonly number[],
  tagLookup: readonly TagLookupEntry[],
): string =>
  tagsOf(tagIds, tagLookup)
    .map(({ type, value }) => `${type}:${value};`)
    .join('');
