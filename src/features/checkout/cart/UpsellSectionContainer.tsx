/*
 * Suggests further products in the cart. The container turns the configured items into menu
 * entries with the help of the current menu section, and renders nothing if none are left.
 * UpsellSection draws the list and reports a press, on which the container first tracks the item
 * and then opens its product screen for adding.
 */
import {
  menuSectionEnabledSelector,
  validMenuSectionSelector,
} from '@zor/common/data/menu/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { trackUpsellItem } from '@zor/common/data/upsell/trackUpsellItem';
import { EditMode } from '@zor/common/domain/product/constants';
import { UpsellSource } from '@zor/common/domain/types/cart';
import type { UpsellItem } from '@zor/common/domain/types/config';
import { convertToMenuSection, entryOf } from '@zor/common/domain/upsell/upsellItems';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { findCommonSection, MenuListItem, useTemplate } from '../../menu';

interface UpsellSectionProps {
  upsellItems: UpsellItem[];
  onItemPress: (item: UpsellItem) => void;
}

export function UpsellSection({ upsellItems, onItemPress }: UpsellSectionProps) {
  // Lowercased so that raising the first letter below gives sentence case whatever the text's own
  // capitals: "ADD A TREAT" becomes "Add a treat". The capitalize style would raise each word
  // instead.
  const title = t('OrderManagement:upsellTitle').toLowerCase();
  return (
    <View style={styles.section}>
      <AppText style={Typography.headline}>
        {title.charAt(0).toUpperCase() + title.slice(1)}
      </AppText>
      {upsellItems.map((item) => (
        <MenuListItem key={entryOf(item)?.id} {...item} onPress={() => onItemPress(item)} />
      ))}
    </View>
  );
}

/** What else the restaurant suggests. */
export function UpsellSectionContainer() {
  const openTemplate = useTemplate();
  // The raw configuration; its items cannot be shown before they are matched with the menu below.
  const configs = useAppSelector((state) => state.upsell.upsellItemsFromConfigInCart);
  const menuStructure = useAppSelector((state) => state.menu.menuStructure);
  const menuSectionEnabled = useAppSelector(menuSectionEnabledSelector);
  const validMenuSection = useAppSelector(validMenuSectionSelector);
  const userId = useAppSelector((state) => state.login.currentUser?.brazeId);
  // Undefined as long as the server has not answered with an order; tracking then goes without it.
  const basketId = useAppSelector((state) => state.order.getOrderResponse?.orderId);
  // Kept between renders, as the other selectors here can cause a render without touching these
  // inputs. Without a valid menu section the list is empty.
  const upsellItems = useMemo(
    () =>
      validMenuSection ? convertToMenuSection(configs, validMenuSection, menuSectionEnabled) : [],
    [configs, validMenuSection, menuSectionEnabled],
  );
  // Has to come after the hooks above, since React needs the same hooks in the same order at each
  // render.
  if (!upsellItems.length) return null;

  const openItem = (item: UpsellItem) => {
    const entry = entryOf(item);
    // An item without an entry has no product to open, so it is not tracked as a press either.
    if (!entry) return;
    trackUpsellItem({ userId, basketId, upsellItems: [item], source: UpsellSource.InCart });
    openTemplate({
      category: entry,
      editMode: EditMode.ADD_CART_ITEM,
      commonSection: findCommonSection(item.category, menuStructure),
      isUpsellItem: true,
    });
  };

  return <UpsellSection upsellItems={upsellItems} onItemPress={openItem} />;
}

const styles = StyleSheet.create({
  section: { gap: Spacing.ExtraLight, padding: Spacing.Light },
});
