import type { FavouriteMenuItem } from './favourite';
import type { MenuCategory, MenuProduct, MultiPart } from './menu';

/** Several categories under one heading. */
export interface CombinedCategory {
  title: string;
  data: MenuCategory[];
  displayOrder?: number;
}

/** One tile of the menu: exactly one of its members besides the order is there. */
export interface MenuListEntry {
  displayOrder?: number;
  category?: MenuCategory;
  product?: MenuProduct;
  multiPart?: MultiPart;
  combinedCategory?: CombinedCategory;
  favourite?: FavouriteMenuItem['favourite'];
}

/** One tab of the menu; the favourites block has the id -1. */
export interface MenuListSection {
  id: number;
  title: string;
  data: MenuListEntry[];
}
