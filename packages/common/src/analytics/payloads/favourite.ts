import { getProductCategory } from '../../domain/product/routing';
import type { MenuSection } from '../../domain/types/menu';

/** The first basket item is the favourite's product, another one its meal add-on. */
type Favourite = { label: string; basketItems: { id: number }[] };

export const favouriteOrderPayload = (
  { basketItems, label }: Favourite,
  source: string,
  storeId: number | undefined,
  storeName: string | undefined,
  menuSection: MenuSection | null | undefined,
) => {
  const { id } = basketItems[0];
  return {
    product_Id: [id],
    product_name: [label],
    product_category: [getProductCategory(id, menuSection ?? undefined)],
    product_quantity: [1],
    store_name: storeName,
    store_id: storeId,
    source,
    custom_name: label,
  };
};
