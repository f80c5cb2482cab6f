/*
 * Puts a check between the order button and the cart. Both callbacks of the button lead to submit,
 * which asks validateOrder first and then passes the request to the add or the update hook by its
 * type.
 */
import { mapButtonTitle } from '@zor/common/domain/cart/addToCart';
import { ModifyOrderType } from '@zor/common/domain/order/constants';
import type { EditMode } from '@zor/common/domain/product/constants';
import { getRegion } from '@zor/common/domain/region';
import type { CommonSection } from '@zor/common/domain/types/menu';

import {
  AddModifyCartItem,
  type AddModifyCartItemProps,
  type CartItemRequest,
} from './AddModifyCartItem';
import { useAddToOrder } from './useAddToOrder';
import { useUpdateOrder } from './useUpdateOrder';

interface CheckedOrderButtonProps extends Pick<
  AddModifyCartItemProps,
  'index' | 'cartItems' | 'categoryName' | 'alwaysEnabled'
> {
  /**
   * Required here, though the button takes it as optional, because it also picks the cart action
   * that useUpdateOrder dispatches.
   */
  editMode: EditMode;
  applyAll?: boolean;
  commonSection?: CommonSection;
  selectedMealId?: number;
  isSelectionValid: boolean;
  /** Points out what is missing; nothing is ordered then. */
  validateOrder: () => boolean;
  goBack: () => void;
}

/** The order button of a screen whose choices can be incomplete. */
export function CheckedOrderButton({
  applyAll = false,
  commonSection,
  selectedMealId,
  isSelectionValid,
  validateOrder,
  goBack,
  ...button
}: CheckedOrderButtonProps) {
  const addToOrder = useAddToOrder({ applyAll });
  // goBack serves edits only; useAddToOrder leaves the screen by itself.
  const updateOrder = useUpdateOrder(button.editMode, goBack);
  const submit = (request: CartItemRequest) => {
    // Runs on each press, whatever isSelectionValid said at render: that flag only shapes the
    // title. With alwaysEnabled a press can arrive without a finished line.
    if (!validateOrder()) return;
    if (request.type === ModifyOrderType.ADD) addToOrder(request);
    else updateOrder(request);
  };
  return (
    <AddModifyCartItem
      {...button}
      addButtonTitle={mapButtonTitle({
        locale: getRegion(),
        hasCommonSection: !!commonSection,
        selectedMealId,
        isSelectionValid,
      })}
      onAddToOrder={submit}
      onEditOrder={submit}
    />
  );
}
