import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import { getPreSelectedMealId } from '@zor/common/domain/product/chosenParts';
import { mealPartSections } from '@zor/common/domain/product/mealSections';
import { findMultipart } from '@zor/common/domain/product/routing';
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { CommonSection, MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import type { MealCustomizeOptions } from '@zor/common/domain/types/product';

const isOffered = ({ products, categories = [] }: MultiPartSection, productId: number) =>
  [products, ...categories.map((category) => category.products ?? [])]
    .flat()
    .some(({ id }) => id === productId);

/** The parts of an edited line, each at its place in the meal. */
export function placeParts(
  meal: MultiPart | undefined,
  edited: readonly CartItemModel[] = [],
): { index: number; cartItem: CartItemModel }[] {
  const left = [...edited];
  return (meal?.multiPartSection ?? []).flatMap((section, index) => {
    const position = left.findIndex(({ productId }) => isOffered(section, productId));
    return position < 0 ? [] : left.splice(position, 1).map((cartItem) => ({ index, cartItem }));
  });
}

/** The chosen products by the ids of their sections. */
export const chosenProducts = (
  meal: MultiPart | undefined,
  parts: CartItemParts,
): MealCustomizeOptions =>
  Object.fromEntries(
    mealPartSections(meal).flatMap(({ id }, index) => {
      const part = parts[index];
      return part ? [[id, part.productId]] : [];
    }),
  );

/** The meal to start with. One that is no longer offered has to be replaced by another choice. */
export function openedMealId(
  commonSection: CommonSection | undefined,
  opening: Parameters<typeof getPreSelectedMealId>[0],
): number | undefined {
  const id = getPreSelectedMealId(opening);
  return id && !findMultipart(commonSection?.categories[0]?.multiPart, id) ? undefined : id;
}

/** The line, priced like its parts, one of which may be free; its meal add-on likewise. */
export function withPriceOfParts(line: CartItemModel): CartItemModel {
  const { parts, vuviItem } = line;
  const unitPrice = calculateItemUnitPrice(parts ?? [], 0);
  return {
    ...line,
    ...(parts && { unitPrice, price: unitPrice * line.quantity }),
    ...(vuviItem && { vuviItem: withPriceOfParts(vuviItem) }),
  };
}
