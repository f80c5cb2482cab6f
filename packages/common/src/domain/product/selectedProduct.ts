import type { CartItemModel } from '../types/cart';
import type { MenuCategory, MenuProduct } from '../types/menu';
import type { CustomizableOptionState } from '../types/product';
import { choiceKey } from './choiceKey';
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
  const choices = (category.categoryTags ?? [])
    .filter(({ type }) => selection[type])
    .map(({ type }) => ({ type, value: selection[type].join(',') }));
  const id = category.categoryTagMapper?.[choiceKey(choices)];
  return category.products?.find((product) => product.id === id);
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

/** Sorts the chosen modifiers into the product's own lists. */
export const generateCustomisationObject = (
  selection: CustomizableOptionState,
  product: MenuProduct,
  category: MenuCategory,
): CartModifierLists =>
  Object.fromEntries(
    productCustomizationList.map((list) => {
      const chosen = selection[productCustomizationKeyMapper[list]] ?? [];
      const offered = chosen.filter((id) => product[list]?.includes(Number(id))).map(Number);
      return [list, getModifierLookupsFromIds(product.id, offered, category)];
    }),
  );
