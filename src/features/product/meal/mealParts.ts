import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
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
