import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import type { CartItemModel } from '@zor/common/domain/types/cart';

/** A line that is a meal, with the price of all its parts: one of them may be free. */
export function withPriceOfParts(line: CartItemModel): CartItemModel {
  const unitPrice = calculateItemUnitPrice(line.parts ?? [], 0);
  return { ...line, unitPrice, price: unitPrice * line.quantity };
}
