/*
 * Finds a cart line's product in the menu and gathers what the product screen needs to change that
 * line.
 */
import { findMenuNode } from '@zor/common/domain/menu/menuNode';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuStructure } from '@zor/common/domain/types/menu';

import { findCommonSection, type OpenTemplateParams } from '../../menu';

/** How the product screen of a cart line is opened; nothing when the menu lacks the product. */
export function editingOf(
  menu: MenuStructure | undefined,
  cartItem: CartItemModel,
  index: number,
): OpenTemplateParams | undefined {
  const category = findMenuNode(menu, cartItem.productId) as MenuCategory | undefined;
  if (!menu || !category) return undefined;
  // The lookup gives a path whose first two parts matter here: "commonSections/2" leads straight
  // to commonSections[2]. Under another root, the section is searched for by category.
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
