import { tagsOf } from '../menu/categoryTags';
import type { MenuCategory, MenuProduct } from '../types/menu';
import type { CustomizableOptionState } from '../types/product';
import { getCustomisationMapper } from './constants';

// Only the titles differ by region.
const typesWithSection = Object.keys(getCustomisationMapper('AU'));

/** False for tags that only label a product, such as "NEW". */
export const isChoice = ({ type }: { type: string }) => typesWithSection.includes(type);

/** The products that the choices made so far leave. */
export function productsLeft(
  { categoryTags = [], products = [], tagLookup }: MenuCategory,
  selection: CustomizableOptionState,
): MenuProduct[] {
  const chosen = categoryTags
    .filter(isChoice)
    .flatMap(({ type }) => (selection[type]?.length ? { type, value: selection[type][0] } : []));
  return products.filter(({ tags }) => {
    const own = tagsOf(tags, tagLookup);
    return chosen.every(({ type, value }) =>
      own.some((tag) => tag.type === type && tag.value === value),
    );
  });
}

/** What the customer is asked for: only that by which the products that are left can differ. */
export function askedTypes(category: MenuCategory, selection: CustomizableOptionState): string[] {
  const left = productsLeft(category, selection);
  const isOpen = (type: string) =>
    !left.length ||
    left.some(({ tags }) => tagsOf(tags, category.tagLookup).some((tag) => tag.type === type));
  return (category.categoryTags ?? [])
    .filter(isChoice)
    .map(({ type }) => type)
    .filter((type) => selection[type]?.length || isOpen(type));
}
