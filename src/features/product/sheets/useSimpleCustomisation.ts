import { getIdsFromModifier } from '@zor/common/domain/cart/cartItemTraits';
import { createCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { EditMode } from '@zor/common/domain/product/constants';
import { setToggleData } from '@zor/common/domain/product/simpleCustomisation';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import { useState } from 'react';

const restoredModes = [EditMode.MODIFY_CART_ITEM, EditMode.UPDATE_BUNDLE_ITEM];

/** The size and the switches to start with: those of the edited line, or of a fresh one. */
function startingChoices(category: MenuCategory, editMode: EditMode, cartItem?: CartItemModel) {
  const { products = [] } = category;
  const edited = restoredModes.includes(editMode)
    ? products.find(({ id }) => id === cartItem?.productId)
    : undefined;
  const { removeModifier } = edited ?? products[0] ?? {};
  const removedIds = edited ? getIdsFromModifier(cartItem?.removeModifier) : [];
  return {
    productId: (edited ?? (products.length === 1 ? products[0] : undefined))?.id,
    toggles: setToggleData(category, [], removeModifier, removedIds) ?? [],
  };
}

/** What the customer chooses on the sheet of a product in several sizes. */
export function useSimpleCustomisation(
  category: MenuCategory,
  editMode: EditMode,
  cartItem?: CartItemModel,
) {
  const [quantity, setQuantity] = useState(cartItem?.quantity ?? 1);
  const [{ productId, toggles }, setChoices] = useState(() =>
    startingChoices(category, editMode, cartItem),
  );

  const selectProduct = (id: number) => {
    const removable = category.products?.find((product) => product.id === id)?.removeModifier;
    setChoices({
      productId: id,
      toggles: setToggleData(category, toggles, removable) ?? toggles,
    });
  };
  const setToggle = (id: number, value: boolean) =>
    setChoices({
      productId,
      toggles: toggles.map((toggle) => (toggle.id === id ? { ...toggle, value } : toggle)),
    });

  const removedIds = toggles.filter(({ value }) => !value).map(({ id }) => id);
  return {
    quantity,
    setQuantity,
    productId,
    selectProduct,
    toggles,
    setToggle,
    line:
      productId === undefined
        ? undefined
        : createCartItem(category, productId, quantity, false, removedIds),
  };
}
