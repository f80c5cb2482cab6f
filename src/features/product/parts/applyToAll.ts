import { getCartItemWithUpdatedQuantity } from '@zor/common/domain/cart/prices';
import { applyAllValidObjects, getExcludedIndexs } from '@zor/common/domain/product/chosenParts';
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart } from '@zor/common/domain/types/menu';

export interface PartCopy {
  index: number;
  cartItem: CartItemModel;
}

/** The item of one part for every empty part that offers the same product, at that part's price. */
export const copiesForOtherParts = (
  multiPart: MultiPart,
  parts: CartItemParts,
  index: number,
): PartCopy[] => {
  const item = parts[index];
  if (!item) return [];
  return applyAllValidObjects(multiPart, item, getExcludedIndexs(parts, index)).map((match) => ({
    index: match.index,
    cartItem: getCartItemWithUpdatedQuantity(
      { ...item, productId: match.product.id, unitPrice: match.product.price },
      item.quantity,
    ),
  }));
};
