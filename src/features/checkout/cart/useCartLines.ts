/*
 * Gives the cart its handlers for changing a quantity, deleting a line and opening a line for
 * editing. Quantity changes wait in one shared object for a pause before they are applied, and
 * isQuantityPending tells when some are waiting. Deleting and editing apply them first, so that
 * they work on the current cart. The handlers read the store when they run and not during render.
 */
import { deleteLine } from '@zor/common/data/order/deleteLine';
import {
  createQuantityChanges,
  findLine,
  keyOfLine,
  writeQuantities,
} from '@zor/common/data/order/quantityChanges';
import { useAppStore } from '@zor/common/data/store/hooks';
import { findMenuNode } from '@zor/common/domain/menu/menuNode';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuStructure } from '@zor/common/domain/types/menu';
import { showAlert } from '@zor/common/platform/alert';
import { t } from '@zor/common/texts';
import { useCallback, useEffect, useState } from 'react';

import { findCommonSection, type OpenTemplateParams, useTemplate } from '../../menu';

/** How the product screen of a cart line is opened; nothing when the menu lacks the product. */
function editingOf(
  menu: MenuStructure | undefined,
  cartItem: CartItemModel,
  index: number,
): OpenTemplateParams | undefined {
  const category = findMenuNode(menu, cartItem.productId) as MenuCategory | undefined;
  if (!menu || !category) return undefined;
  // The lookup holds a path such as 'commonSections/2', which gives the root and the position,
  // here commonSections[2]. For any other root the section is found through the category.
  const [root, position] = menu.categoryLookup[cartItem.productId].split('/');
  return {
    category,
    commonSection:
      root === 'commonSections'
        ? menu.commonSections[Number(position)]
        : findCommonSection(category, menu),
    editMode: EditMode.MODIFY_CART_ITEM,
    cartItem,
    index,
    isUpsellItem: false,
  };
}

/** The customer's changes of the cart's lines. The server order follows them by itself. */
export function useCartLines() {
  const store = useAppStore();
  const openTemplate = useTemplate();
  const [isQuantityPending, setQuantityPending] = useState(false);
  // Made in a state initializer so that one object lasts as long as the component; a new one on
  // each render would lose track of the changes that wait.
  const [quantities] = useState(() => createQuantityChanges(store, setQuantityPending));
  // Whoever leaves within the pause has changed the quantity all the same.
  useEffect(() => () => quantities.apply(), [quantities]);

  const deleteItem = useCallback(
    (index: number) => {
      const key = keyOfLine(store, index);
      const keep = () => {
        // The line may be gone by the time of the answer, and then nothing is written.
        const line = findLine(store, key);
        if (key && line) writeQuantities(store, [[key, line.cartItem.quantity]]);
      };
      // The index is looked up only after the waiting change has been applied, as that writes to
      // the cart.
      const remove = () => {
        quantities.apply(key);
        const line = findLine(store, key);
        if (line) deleteLine(store, line.index);
      };
      showAlert(
        t('CheckoutPayment:deleteConfirmationTitle'),
        t('CheckoutPayment:deleteItemAlert'),
        [
          { text: t('CheckoutPayment:cancelDeletionButton'), style: 'cancel', onPress: keep },
          { text: t('CheckoutPayment:deleteItemButton'), style: 'destructive', onPress: remove },
        ],
      );
    },
    [store, quantities],
  );

  const onItemEdit = useCallback(
    (index: number) => {
      // Must come before the state is read, or the product screen would open with the old
      // quantity.
      quantities.apply();
      const { cart, menu } = store.getState();
      const editing = editingOf(menu.menuStructure, cart.items[index], index);
      if (editing) openTemplate(editing);
    },
    [store, quantities, openTemplate],
  );

  return {
    isQuantityPending,
    applyQuantities: quantities.apply,
    updateCartItemQuantity: quantities.change,
    deleteItem,
    onItemEdit,
  };
}
