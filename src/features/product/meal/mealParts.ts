import { createCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import {
  generateMakeMealOptionData,
  getAutoSelectedMealOption,
} from '@zor/common/domain/product/mealOptions';
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import type { MealCustomizeOptions } from '@zor/common/domain/types/product';

const isOffered = ({ products, categories = [] }: MultiPartSection, productId: number) =>
  [products, ...categories.map((category) => category.products ?? [])]
    .flat()
    .some(({ id }) => id === productId);

/** A part without a choice is taken as it is; a group still has to be customised. */
function onlyProduct(section: MultiPartSection) {
  const option = getAutoSelectedMealOption(generateMakeMealOptionData(section));
  if (!option || option.categoryElement) return undefined;
  return createCartItem(section, Number(option.element.id), 1, true);
}

/** What a meal starts with, each part at its place: the parts of an edited line, or no choice. */
export function firstParts(
  meal: MultiPart | undefined,
  edited: readonly CartItemModel[] = [],
): { index: number; cartItem: CartItemModel }[] {
  const left = [...edited];
  return (meal?.multiPartSection ?? []).flatMap((section, index) => {
    const position = left.findIndex(({ productId }) => isOffered(section, productId));
    const [part] = position < 0 ? [] : left.splice(position, 1);
    const cartItem = part ?? onlyProduct(section);
    return cartItem ? { index, cartItem } : [];
  });
}

export const chosenProducts = (
  meal: MultiPart | undefined,
  parts: CartItemParts,
): MealCustomizeOptions =>
  Object.fromEntries(
    (meal?.multiPartSection ?? []).flatMap(({ name }, index) => {
      const part = parts[index];
      return part ? [[name, part.productId]] : [];
    }),
  );
