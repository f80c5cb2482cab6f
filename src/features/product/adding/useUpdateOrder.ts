import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';

const { updateBundleItem, updateCartItem, updateTacoItem, updateVUVIItem } = cartActions;

const updates = {
  [EditMode.ADD_CART_ITEM]: undefined,
  [EditMode.MODIFY_CART_ITEM]: updateCartItem,
  [EditMode.UPDATE_BUNDLE_ITEM]: updateBundleItem,
  [EditMode.UPDATE_TACO_ITEM]: updateTacoItem,
  [EditMode.UPDATE_VUVI_ITEM]: updateVUVIItem,
};

/** Writes an edited line back to where it came from: the cart or the meal, taco or bundle. */
export function useUpdateOrder(editMode?: EditMode, onDone?: () => void) {
  const dispatch = useAppDispatch();
  return ({ index, cartItems }: { index?: number; cartItems?: CartItemModel[] }) => {
    const update = editMode && updates[editMode];
    const cartItem = cartItems?.[0];
    if (update && cartItem && index !== undefined) dispatch(update({ cartItem, index }));
    onDone?.();
  };
}
