/*
 * Feeds CustomizableProduct from the route parameters and reports the view event. The reported
 * quantity is that of the edited cart line, or 1 for a new product.
 */
import { Events } from '@zor/common/analytics/events';
import type { MenuCategory } from '@zor/common/domain/types/menu';

import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { CustomizableProduct } from './CustomizableProduct';

export function CustomizableProductContainer() {
  const params = useProductParams();
  const { editMode, cartItem } = params;
  const category: MenuCategory = params.category;
  const goBack = useCloseProduct();
  useViewEvent(Events.ProductCategory, {
    product_category_id: category.id,
    product_category_name: category.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  // The explicit props follow the spread on purpose: a later prop overrides an earlier one.
  return <CustomizableProduct {...params} category={category} goBack={goBack} />;
}
