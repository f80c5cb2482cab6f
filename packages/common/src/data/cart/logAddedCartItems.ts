/*
 * Tracks one event for each added line, so an empty list sends nothing.
 */
import { Events } from '../../analytics/events';
import { AnalyticsInstance } from '../../analytics/instance';
import type { CartItemModel } from '../../domain/types/cart';

export const logAddedCartItems = ({
  cartItems,
  categoryName,
  applyAll,
  isUpsell,
}: {
  cartItems: CartItemModel[];
  /**
   * Only the first line's event carries it: three lines added under 'Tacos' give one event with
   * 'Tacos' and two without a category.
   */
  categoryName?: string;
  applyAll?: boolean;
  isUpsell?: boolean;
}) =>
  cartItems.forEach(({ productId, name, quantity }, index) =>
    AnalyticsInstance?.trackEvent(Events.AddToCart, {
      product_id_upsell: String(productId),
      product_name_upsell: name,
      product_category_upsell: index === 0 ? (categoryName ?? '') : '',
      product_quantity_upsell: quantity,
      did_apply_all: !!applyAll,
      is_upsell: !!isUpsell,
    }),
  );
