/*
 * Turns each tab into one sorted list of tiles. Every entry holds its item under a key that tells
 * its kind, next to a copied displayOrder, so different kinds can be sorted together. Tabs keep
 * the order they come in, and one without content gives an empty list.
 */
import { currentLanguage } from '../../texts';
import type { Region } from '../region';
import type { MenuCategory, MenuSection, MenuSubSection } from '../types/menu';
import type { CombinedCategory, MenuListEntry, MenuListSection } from '../types/menuList';
import { sortByDisplayOrder } from './displayOrder';

/** Categories of one type share a tile, which stands at the place of the first of them. */
function groupCombinedCategories(categories: readonly MenuCategory[]): CombinedCategory[] {
  // A Map keeps its keys in the order they were added, so groups come out in the order their types
  // are first met.
  const groups = new Map<string, MenuCategory[]>();
  for (const category of categories) {
    // Untyped categories get tiles of their own in entriesOf, whose filter is the opposite of this
    // test, so no category shows twice.
    if (!category.categoryType) continue;
    const group = groups.get(category.categoryType);
    if (group) group.push(category);
    else groups.set(category.categoryType, [category]);
  }
  // A group is created with its first category, so data[0] always exists.
  return [...groups].map(([title, data]) => ({ title, data, displayOrder: data[0].displayOrder }));
}

function entriesOf(tab: MenuSubSection, region: Region): MenuListEntry[] {
  const { categories = [], products = [], multiParts = [] } = tab;
  // The sort keeps ties as listed here: plain categories, products, multi-parts, then combined
  // tiles. Outside the US multi-parts have no order and so fall behind everything that has one.
  return sortByDisplayOrder<MenuListEntry>([
    ...categories
      .filter(({ categoryType }) => !categoryType)
      .map((category) => ({ category, displayOrder: category.displayOrder })),
    ...products.map((product) => ({ product, displayOrder: product.displayOrder })),
    ...multiParts.map((multiPart) => ({
      multiPart,
      displayOrder: region === 'US' ? multiPart.displayOrder : undefined,
    })),
    ...groupCombinedCategories(categories).map((combinedCategory) => ({
      combinedCategory,
      displayOrder: combinedCategory.displayOrder,
    })),
  ]);
}

/** The menu as the tabs and tiles of the menu screen. */
export const getMenuListData = (
  { subSections }: Pick<MenuSection, 'subSections'>,
  region: Region = currentLanguage(),
): MenuListSection[] =>
  subSections.map((tab) => ({ id: tab.id, title: tab.title, data: entriesOf(tab, region) }));
