/*
 * Holds the quantity, the size and the left-out ingredients in React state, and derives the
 * toggles and the cart line from them on each render. The line itself is never stored, so it can't
 * fall behind a choice.
 */
import { getIdsFromModifier } from '@zor/common/domain/cart/cartItemTraits';
import { createCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { EditMode } from '@zor/common/domain/product/constants';
import { setToggleData } from '@zor/common/domain/product/simpleCustomisation';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import { useState } from 'react';

/** What the customer chooses on the sheet of a product in several sizes. */
export function useSimpleCustomisation(
  category: MenuCategory,
  editMode: EditMode,
  cartItem?: CartItemModel,
) {
  const { products = [] } = category;
  // Adding starts without an edited product even when a cart item is given, and so does a product
  // id that the category doesn't list.
  const edited =
    editMode === EditMode.ADD_CART_ITEM
      ? undefined
      : products.find(({ id }) => id === cartItem?.productId);
  const [quantity, setQuantity] = useState(cartItem?.quantity ?? 1);
  // With two or more sizes and none edited, nothing is chosen and the line stays undefined.
  const [productId, selectProduct] = useState(
    (edited ?? (products.length === 1 ? products[0] : undefined))?.id,
  );
  const [removedIds, setRemovedIds] = useState(
    edited ? getIdsFromModifier(cartItem?.removeModifier) : [],
  );

  // Each size has its own removable ingredients; what is left out stays out where it can.
  const { removeModifier } = products.find(({ id }) => id === productId) ?? products[0] ?? {};
  // The removed ids outlive a change of size, but the line takes its removals from these toggles,
  // so an id without a toggle here stays out of the line.
  const toggles = setToggleData(category, undefined, removeModifier, removedIds) ?? [];
  const removals = toggles.filter(({ value }) => !value).map(({ id }) => id);
  return {
    quantity,
    setQuantity,
    productId,
    selectProduct,
    toggles,
    setToggle: (id: number, isKept: boolean) =>
      setRemovedIds((ids) => (isKept ? ids.filter((other) => other !== id) : [...ids, id])),
    line:
      productId === undefined
        ? undefined
        : createCartItem(category, productId, quantity, false, removals),
  };
}
