import { getProductSizeAndTitle } from '@zor/common/domain/menu/menuContent';
import { findTemplateRoute } from '@zor/common/domain/product/routing';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuProduct } from '@zor/common/domain/types/menu';

/** The cart line of a product that has nothing to customise; none for one without a price. */
export const plainLine = (product: MenuProduct, quantity: number): CartItemModel | undefined =>
  Number.isFinite(product.price)
    ? {
        productId: product.id,
        posPlu: product.posPlu,
        name: product.name,
        quantity,
        unitPrice: product.price,
        price: product.price * quantity,
        allowModify: !!findTemplateRoute(product),
        labelForFavourite: getProductSizeAndTitle(product).title || product.name,
      }
    : undefined;
