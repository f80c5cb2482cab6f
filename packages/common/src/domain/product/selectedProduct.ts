import type { CartItemModel } from '../types/cart';
import type { MenuCategory, MenuProduct } from '../types/menu';
import type { CustomizableOptionState } from '../types/product';
import { askedTypes, productsLeft } from './askedTypes';
import {
  type ProductCustomizationKey,
  productCustomizationKeyMapper,
  productCustomizationList,
} from './constants';
import { getModifierLookupsFromIds } from './routing';

export type CartModifierLists = Pick<CartItemModel, ProductCustomizationKey>;

/** The product that the choices name exactly; none while a choice is missing. */
export const getSelectedProduct = (
  selection: CustomizableOptionState,
  category: MenuCategory,
): MenuProduct | undefined => {
  if (askedTypes(category, selection).some((type) => !selection[type]?.length)) return undefined;
  // Of products with the same tags only one is sold.
  const sold = Object.values(category.categoryTagMapper ?? {});
  return productsLeft(category, selection).find(({ id }) => sold.includes(id));
};

/** The product that fits an unfinished selection best. */
export const findSuitableProduct = (
  selection: CustomizableOptionState,
  category: MenuCategory,
): MenuProduct | undefined => {
  const values = (category.categoryTags ?? []).flatMap(({ type }) =>
    selection[type]?.length ? [String(selection[type][0])] : [],
  );
  const tagIds = (category.tagLookup ?? [])
    .filter(({ value }) => values.includes(value))
    .map(({ tagId }) => tagId);
  const tagged = (category.products ?? []).filter(({ tags }) => tags);
  return (
    tagged.find(({ tags }) => tagIds.every((id) => tags?.includes(id))) ??
    tagged.find(({ tags }) => tagIds.some((id) => tags?.includes(id)))
  );
};

/** Sorts the chosen modifiers into the product's own lists, each into the first that offers it. */
export const generateCustomisationObject = (
  selection: CustomizableOptionState,
  product: MenuProduct,
  category: MenuCategory,
  lists: readonly ProductCustomizationKey[] = productCustomizationList,
): CartModifierLists =>
  Object.fromEntries(
    lists.map((list, index) => {
      const key = productCustomizationKeyMapper[list];
      const earlier = lists
        .slice(0, index)
        .filter((other) => productCustomizationKeyMapper[other] === key);
      const offered = (selection[key] ?? [])
        .map(Number)
        .filter((id) => product[list]?.includes(id))
        .filter((id) => !earlier.some((other) => product[other]?.includes(id)));
      return [list, getModifierLookupsFromIds(product.id, offered, category)];
    }),
  );
