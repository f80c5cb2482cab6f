import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppStore } from '@zor/common/data/store/hooks';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import { useProductParams } from '../useProductScreen';

const { updateBundleItem, updateCartItem, updateTacoItem, updateVUVIItem } = cartActions;

const updates = {
  [EditMode.ADD_CART_ITEM]: undefined,
  [EditMode.MODIFY_CART_ITEM]: updateCartItem,
  [EditMode.UPDATE_BUNDLE_ITEM]: updateBundleItem,
  [EditMode.UPDATE_TACO_ITEM]: updateTacoItem,
  [EditMode.UPDATE_VUVI_ITEM]: updateVUVIItem,
};

/** Where the line stands now: an answer of the server can have moved the lines meanwhile. */
function placeOfLine(
  lines: readonly CartItemModel[],
  opened: CartItemModel | undefined,
  index: number,
) {
  const isOpened = (line?: CartItemModel) => line?.productId === opened?.productId;
  return !opened || isOpened(lines[index]) ? index : lines.findIndex(isOpened);
}

/** Writes an edited line back to where it came from: the cart or the meal, taco or bundle. */
export function useUpdateOrder(editMode?: EditMode, onDone?: () => void) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { cartItem: opened } = useProductParams();

  return ({ index, cartItems }: { index?: number; cartItems?: CartItemModel[] }) => {
    const update = editMode && updates[editMode];
    const cartItem = cartItems?.[0];
    if (update && cartItem && index !== undefined) {
      const isLine = editMode === EditMode.MODIFY_CART_ITEM;
      const place = isLine ? placeOfLine(getState().cart.items, opened, index) : index;
      dispatch(update({ cartItem, index: place }));
    }
    onDone?.();
  };
}
