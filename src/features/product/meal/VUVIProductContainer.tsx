import { Events } from '@zor/common/analytics/events';

import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { VUVIProduct } from './VUVIProduct';

export function VUVIProductContainer() {
  const params = useProductParams();
  const { category, editMode, cartItem } = params;
  // Without offers there is nothing to order, but the way back.
  const noOffers = { id: category.id, title: category.name, categories: [] };
  const goBack = useCloseProduct();
  useViewEvent(Events.ProductCategory, {
    product_category_id: category.id,
    product_category_name: category.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  return (
    <VUVIProduct {...params} commonSection={params.commonSection ?? noOffers} goBack={goBack} />
  );
}
