/*
 * Links the route to NonCustomisableProduct: it reads the params, reports the view, and passes the
 * product on with what getProductSizeAndTitle returns for it.
 */
import { Events } from '@zor/common/analytics/events';
import { getProductSizeAndTitle } from '@zor/common/domain/menu/menuContent';
import type { MenuProduct } from '@zor/common/domain/types/menu';

import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { NonCustomisableProduct } from './NonCustomisableProduct';

export function NonCustomisableProductContainer() {
  const { product: record, editMode, cartItem, index } = useProductParams();
  const product = record as MenuProduct;
  useViewEvent(Events.SimpleProduct, {
    product_id: product.id,
    product_name: product.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  // The spread stands first, so the props named after it win. useCloseProduct is a hook, so no
  // early return may come before it.
  return (
    <NonCustomisableProduct
      {...getProductSizeAndTitle(product)}
      product={product}
      cartItem={cartItem}
      index={index}
      editMode={editMode}
      onClose={useCloseProduct()}
    />
  );
}
