/*
 * Links the route to SimpleCustomisableProduct: it takes the category, not a single product, from
 * the params and reports the view.
 */
import { Events } from '@zor/common/analytics/events';
import type { MenuCategory } from '@zor/common/domain/types/menu';

import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { SimpleCustomisableProduct } from './SimpleCustomisableProduct';

export function SimpleCustomisableProductContainer() {
  const { category: record, editMode, cartItem, index } = useProductParams();
  const category: MenuCategory = record;
  // The quantity is that of the line being opened, or 1 where there is none, and does not follow
  // later changes.
  useViewEvent(Events.SimpleProduct, {
    product_id: category.id,
    product_name: category.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  return (
    <SimpleCustomisableProduct
      category={category}
      cartItem={cartItem}
      index={index}
      editMode={editMode}
      onClose={useCloseProduct()}
    />
  );
}
