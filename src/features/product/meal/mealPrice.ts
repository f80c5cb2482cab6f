import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import type { CartItemModel } from '@zor/common/domain/types/cart';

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
