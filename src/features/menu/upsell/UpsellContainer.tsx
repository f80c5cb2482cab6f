/*
 * Connects the suggestion screen to the store and to navigation. A pressed suggestion is tracked,
 * turned into its menu record and opened as a product to add. Closing that product and declining
 * the suggestions both end in showCart, so either path leaves the same stack behind.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { trackUpsellItem } from '@zor/common/data/upsell/trackUpsellItem';
import { EditMode } from '@zor/common/domain/product/constants';
import { UpsellSource } from '@zor/common/domain/types/cart';
import type { UpsellItem } from '@zor/common/domain/types/config';
import { entryOf } from '@zor/common/domain/upsell/upsellItems';

import { navigate, replace } from '../../../navigation/navigate';
import { findCommonSection } from '../menuRecord';
import { useTemplate } from '../opening/useTemplate';
import { Upsell } from './Upsell';

/** The way back from the cart skips the suggestions and the product opened from them. */
function showCart() {
  // Going to Upsell first takes away a product opened over it, so that the replace swaps out the
  // suggestions: Menu, Upsell, product becomes Menu, Order.
  navigate('Upsell');
  replace('Order');
}

/** What the restaurant suggests on the way from the menu to the cart. */
export function UpsellContainer() {
  const openTemplate = useTemplate();
  const userId = useAppSelector((state) => state.login.currentUser?.brazeId);
  const basketId = useAppSelector((state) => state.order.currentOrderId);
  const menuStructure = useAppSelector((state) => state.menu.menuStructure);

  const openItem = (item: UpsellItem) => {
    trackUpsellItem({ userId, basketId, upsellItems: [item], source: UpsellSource.PreCart });
    const record = entryOf(item);
    // An item without an entry has been tracked by now, but opens nothing.
    if (!record) return;
    openTemplate({
      category: record,
      editMode: EditMode.ADD_CART_ITEM,
      commonSection: findCommonSection(record, menuStructure),
      isUpsellItem: true,
      onClose: showCart,
    });
  };

  // Two of the props call hooks inline, so no early return may be put before this point.
  return (
    <Upsell
      showNutritionInfo={useAppSelector(
        ({ dashboard }) => !!dashboard.mobileAppConfig?.showNutritionalInformation,
      )}
      upsellItems={useAppSelector((state) => state.upsell.upsellItems)}
      onNoThanksPress={showCart}
      onItemPress={openItem}
    />
  );
}
