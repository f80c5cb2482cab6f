import { memo } from 'react';

import type { MenuRecordHolder } from '../menuRecord';
import { MenuListItemTile, type MenuListItemTileProps } from './MenuListItemTile';
import { textsOfEntry } from './tileTexts';

type MenuListItemProps = MenuRecordHolder &
  Pick<MenuListItemTileProps, 'bigCard' | 'smallCard' | 'onPress'>;

/** The tile of a menu entry, whatever kind of record it holds. */
export const MenuListItem = memo(function MenuListItem({
  category,
  multiPart,
  product,
  ...tile
}: MenuListItemProps) {
  const texts = textsOfEntry({ category, multiPart, product });
  return texts && <MenuListItemTile {...tile} {...texts} />;
});
