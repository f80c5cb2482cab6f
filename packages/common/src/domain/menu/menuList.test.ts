/*
 * Checks the order of the tiles in a single tab, which listOf builds around the lists a test
 * passes in. Built categories use their display order as id, so the expected numbers also tell
 * which category is meant.
 */
import type { MenuCategory, MenuSubSection } from '../types/menu';
import { getMenuListData } from './menuList';

const category = (displayOrder: number, categoryType?: string): MenuCategory => ({
  id: displayOrder,
  name: `Category ${displayOrder}`,
  displayOrder,
  categoryType,
});
const listOf = (tab: Partial<MenuSubSection>, region: 'AU' | 'US' = 'AU') =>
  getMenuListData({ subSections: [{ id: 1, title: 'Tab', ...tab }] }, region)[0].data;

test('mixes categories, products and combined tiles by their order', () => {
  const tiles = listOf({
    categories: [
      category(7, 'Salsas'),
      category(3),
      category(2, 'Salsas'),
      category(1),
      category(8, 'Dips'),
      category(5, 'Salsas'),
    ],
    products: [{ id: 20, name: 'Water', price: 3, displayOrder: 2 }],
  });
  // The Salsas tile stands at 7, the order of the first salsa received, not at 2, the lowest. The
  // 2 in this list is the water.
  expect(tiles.map(({ displayOrder }) => displayOrder)).toEqual([1, 2, 3, 7, 8]);
  expect(tiles[1].product?.name).toBe('Water');
  expect(tiles[3].combinedCategory).toMatchObject({
    title: 'Salsas',
    data: [{ id: 7 }, { id: 2 }, { id: 5 }],
  });
});

// The bundle's order 4 puts it between the categories in the US. In AU the order is removed, so
// the bundle goes last.
test.each([
  ['US', [3, 4, 5]],
  ['AU', [3, 5, undefined]],
] as const)('places bundles in %s', (region, orders) => {
  const tiles = listOf(
    {
      categories: [category(5), category(3)],
      multiParts: [{ id: 40, name: 'Bundle', displayOrder: 4, multiPartSection: [] }],
    },
    region,
  );
  expect(tiles.map(({ displayOrder }) => displayOrder)).toEqual(orders);
});

test('keeps an empty tab', () => {
  // Reading the data of the first section would throw if the empty tab had been dropped.
  expect(listOf({})).toEqual([]);
});
