/*
 * Draws one menu entry, either as a tile for a group of categories or as an ordinary item, and
 * hands the whole entry back when it is pressed.
 */
import { getTheLowestPriceInCategories } from '@zor/common/domain/menu/menuContent';
import type { MenuListEntry } from '@zor/common/domain/types/menuList';
import { memo } from 'react';

import { MenuListItem } from '../tiles/MenuListItem';
import { MenuListItemTile } from '../tiles/MenuListItemTile';

interface MenuRowProps {
  entry: MenuListEntry;
  /** Opens the entry, or for a group the choice of its categories. */
  onPress: (entry: MenuListEntry) => void;
}

/**
 * The memo compares entry and onPress by identity, so a caller that passes a new function each
 * time makes the row draw again.
 */
export const MenuRow = memo(function MenuRow({ entry, onPress }: MenuRowProps) {
  // A group is shown by its first category under the group's title, with the lowest price among
  // its categories; it needs at least one.
  const { combinedCategory, category, multiPart, product } = entry;
  const press = () => onPress(entry);
  return combinedCategory ? (
    <MenuListItemTile
      item={combinedCategory.data[0]}
      substitutionalTitle={combinedCategory.title}
      price={getTheLowestPriceInCategories(combinedCategory.data)}
      noDescription
      onPress={press}
    />
  ) : (
    <MenuListItem category={category} multiPart={multiPart} product={product} onPress={press} />
  );
});
