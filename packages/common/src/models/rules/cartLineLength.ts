/*
 * Starts from the line's own modifiers and adds the lines of each combined part.
 */
import {
  combineDuplicatedCartItems,
  getIdentifiersFromTags,
  getModifiersAmount,
} from '../../domain/cart/cartLineSummaries';
import { getProductTypeName } from '../../domain/order/basketMapper';
import type { CartItemModel } from '../../domain/types/cart';

/** The number of customisation lines under a cart line. */
export const getProductIngridientsAmount = (line: CartItemModel) =>
  combineDuplicatedCartItems(line.parts ?? []).reduce((total, { item }) => {
    // The type name comes from the parent's `tagLookup`, the identifiers from the part's; without
    // either, no extra line is counted.
    const hasIdentifierLine =
      getIdentifiersFromTags(item.tags, item.tagLookup).length > 0 &&
      !!getProductTypeName(line.tagLookup, item.tags);
    return total + 1 + (hasIdentifierLine ? 1 : 0) + getModifiersAmount(item);
  }, getModifiersAmount(line));
