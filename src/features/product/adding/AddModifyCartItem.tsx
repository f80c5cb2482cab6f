import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import { ModifyOrderType } from '@zor/common/domain/order/constants';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { SafeArea } from '@zor/common/ui/buttons/SafeArea';

export interface CartItemRequest {
  type: ModifyOrderType;
  cartItems: CartItemModel[];
  /** Place of the edited line in the cart, or of the edited part; none when adding. */
  index?: number;
}

export interface AddModifyCartItemProps {
  editMode?: EditMode;
  /** The finished line; none while a choice is missing. */
  cartItems?: CartItemModel[];
  index?: number;
  categoryName?: string;
  addButtonTitle?: string;
  /** Without a line the add button looks disabled but can be pressed, to show what is missing. */
  alwaysEnabled?: boolean;
  onAddToOrder: (request: CartItemRequest) => void;
  onEditOrder: (request: CartItemRequest) => void;
}

/** The button at the bottom of every product screen. */
export function AddModifyCartItem({
  editMode,
  cartItems = [],
  index,
  categoryName = '',
  addButtonTitle = t('OrderManagement:addProductToCart'),
  alwaysEnabled,
  onAddToOrder,
  onEditOrder,
}: AddModifyCartItemProps) {
  const isIncomplete = cartItems.length === 0;
  if (editMode === EditMode.ADD_CART_ITEM) {
    return (
      <PrimaryBlackButton
        border
        applySafeArea
        buttonName={addButtonTitle}
        price={calculateItemUnitPrice(cartItems, 0)}
        disable={isIncomplete}
        disguisedDisable={alwaysEnabled}
        testId="PrimaryAddItemToCartButton"
        onClick={() => onAddToOrder({ type: ModifyOrderType.ADD, cartItems })}
      />
    );
  }
  return (
    <>
      <PrimaryYellowButton
        border
        buttonName={
          editMode === EditMode.MODIFY_CART_ITEM
            ? t('OrderManagement:updateOrderCTA')
            : t('OrderManagement:saveBundleItemButton', {
                categoryName: categoryName.toUpperCase(),
              })
        }
        disable={isIncomplete}
        testId="PrimaryUpdateItemToCartButton"
        onClick={() => onEditOrder({ index, type: ModifyOrderType.UPDATE, cartItems })}
      />
      <SafeArea />
    </>
  );
}
