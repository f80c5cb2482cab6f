/*
 * Checks the merging of sections and the functions that read prices, featured items, ids, sizes
 * and paths from a menu. The small builders fill in the required fields, and a built product costs
 * as much as its id unless told otherwise, so expected prices can be read off the ids. The menus
 * are plain objects that skip the conversion step, so tags and lookups are written out where a
 * test needs them.
 */
import type { CommonSection, MenuCategory, MenuProduct, MenuSection } from '../types/menu';
import {
  getAllMenuIDs,
  getFeaturedItems,
  getLowestVUVIPrice,
  getProductSizeAndTitle,
  getTheLowestPriceInCategories,
  jsonPathAccessor,
} from './menuContent';
import { mergeMenuSection } from './mergeMenuSection';

/**
 * The overrides are spread last, so they can replace the name and price derived from the id.
 */
const product = (id: number, more: Partial<MenuProduct> = {}): MenuProduct => ({
  id,
  name: `Product ${id}`,
  price: id,
  ...more,
});
const category = (id: number, more: Partial<MenuCategory> = {}): MenuCategory => ({
  id,
  name: `Category ${id}`,
  ...more,
});
const part = (...prices: number[]) => ({
  name: 'Part',
  products: prices.map((price) => product(price)),
});

describe('merging menus', () => {
  // Both menus have Burritos and Drinks, with different display orders, and category 2 stands in
  // both Burritos tabs. Snacks exists only at night.
  const day: MenuSection = {
    id: 1,
    title: 'Day',
    tradingHours: [{ dayOfWeek: 'monday', timePeriods: [] }],
    subSections: [
      {
        id: 1,
        title: 'Burritos',
        displayOrder: 2,
        categories: [category(1, { displayOrder: 3 }), category(2, { displayOrder: 1 })],
      },
      { id: 2, title: 'Drinks', displayOrder: 3, products: [product(7)] },
    ],
  };
  const night: MenuSection = {
    id: 2,
    title: 'Night',
    subSections: [
      {
        id: 3,
        title: 'Burritos',
        displayOrder: 1,
        categories: [category(2, { name: 'Late' }), category(3, { displayOrder: 2 })],
      },
      { id: 4, title: 'Drinks', displayOrder: 1, categories: [category(9)] },
      { id: 5, title: 'Snacks', displayOrder: 1 },
    ],
  };

  it('joins tabs of the same title and keeps what only one menu has', () => {
    const before = JSON.stringify([day, night]);
    const merged = mergeMenuSection([0, 1], [day, night]);
    expect(merged).toMatchObject({ id: 1, title: 'Day', tradingHours: day.tradingHours });
    // Shared tabs keep the day's orders: Snacks 1, Burritos 2, Drinks 3. The night's orders would
    // have made all three tie at 1.
    expect(merged?.subSections.map(({ title }) => title)).toEqual(['Snacks', 'Burritos', 'Drinks']);
    // Category 2 appears once and under its day name, not as "Late". The orders 1, 2 and 3 belong
    // to categories 2, 3 and 1.
    expect(merged?.subSections[1].categories?.map(({ name }) => name)).toEqual([
      'Category 2',
      'Category 3',
      'Category 1',
    ]);
    // The day's Drinks tab holds only products, and the merged tab equals it, so the night's
    // category 9 is not taken over.
    expect(merged?.subSections[2]).toEqual(day.subSections[1]);
    // The texts taken before and after the merge must match, which shows that neither input was
    // changed or reordered.
    expect(JSON.stringify([day, night])).toBe(before);
  });

  it('gives one menu as it is, and none for no position', () => {
    expect(mergeMenuSection([1], [day, night])).toEqual(night);
    expect(mergeMenuSection([], [day, night])).toBeUndefined();
  });
});

describe('lowest prices', () => {
  const bundle = category(1, {
    multiPart: [
      { id: 1, name: 'A', price: 12.9, multiPartSection: [] },
      { id: 2, name: 'B', price: 10, multiPartSection: [] },
    ],
    products: [product(1)],
  });

  it('reads multi-parts before products', () => {
    const plain = category(2, { products: [product(9.5), product(11)] });
    // The bundle counts as 10, the lower of its meals, although its product costs 1. The plain
    // category gives 9.5, which is lower, and the undefined entry is skipped.
    expect(getTheLowestPriceInCategories([bundle, plain, undefined])).toBe('9.50');
    expect(getTheLowestPriceInCategories([bundle])).toBe('10.00');
    expect(getTheLowestPriceInCategories([category(3)])).toBeUndefined();
  });

  it('adds up the cheapest choices of each meal', () => {
    // This part offers a product at 5 and, in a nested category, one at 2, so its cheapest choice
    // is 2.
    const drinks = { ...part(5), categories: [category(4, { products: [product(2)] })] };
    const meals = [
      { id: 1, name: 'Large', multiPartSection: [part(4, 6), part(5)] },
      { id: 2, name: 'Small', multiPartSection: [part(3), drinks] },
    ];
    const block = (categories: MenuCategory[]): CommonSection => ({ id: 1, title: '', categories });
    // Large costs 4 + 5 = 9 and Small costs 3 + 2 = 5, so the block starts at 5.
    expect(getLowestVUVIPrice(block([category(1, { multiPart: meals })]))).toBe(5);
    expect(getLowestVUVIPrice(block([]))).toBe(0);
  });
});

it('lists featured items once, in the order of their tags', () => {
  // Tag 0 (LAST) gets display order 9 and tag 1 (FIRST) gets 8, so the order of the tags is the
  // reverse of their ids.
  const tagLookup = ['LAST', 'FIRST'].map((value, index) => ({
    tagId: index,
    type: 'FeaturedType',
    value,
    tagDisplayOrder: 9 - index,
  }));
  // The twin is listed both as a product and as a category, with the same id and name.
  const twin = { id: 3, name: 'Twin', tagLookup, tags: [1] };
  const items = getFeaturedItems({
    subSections: [
      {
        id: 1,
        title: 'Tab',
        products: [
          product(1, { tagLookup, tags: [0] }),
          product(2, { tagLookup, tags: [5] }),
          { ...twin, price: 1 },
        ],
        categories: [twin],
      },
    ],
  });
  // The twin comes first with order 8 and keeps price 1, because the product copy is met before
  // the category. Product 2 is missing since its tag 5 has no lookup entry.
  expect(items).toEqual([
    { ...twin, price: 1, displayOrder: 8 },
    expect.objectContaining({ id: 1, displayOrder: 9 }),
  ]);
});

it('lists the ids of the tabs and of the meal blocks that they offer', () => {
  const tabs = [
    {
      id: 1,
      title: 'Tab',
      categories: [category(1, { products: [product(10)], commonSection: [50, 50] })],
      products: [product(2)],
      multiParts: [{ id: 3, name: '', multiPartSection: [] }],
    },
  ];
  // Block 49 holds category 149 and block 50 holds category 150. The tab names block 50 twice and
  // 49 not at all, so 150 is expected once and 149 never.
  const blocks = [49, 50].map((id) => ({ id, title: '', categories: [category(id + 100)] }));
  expect(getAllMenuIDs(tabs, blocks)).toEqual([1, 10, 3, 2, 150]);
});

it('takes the size out of the name', () => {
  const tagLookup = [{ tagId: 1, type: 'Size', value: 'Large', tagDisplayOrder: 1 }];
  const fries = product(1, { name: 'Loaded Large Fries', tagLookup });
  expect(getProductSizeAndTitle({ ...fries, tags: [1] })).toEqual({
    size: 'Large',
    title: 'Loaded Fries',
  });
  // Without tags the size is not recognised, even though the name contains it and the lookup lists
  // it.
  expect(getProductSizeAndTitle(fries)).toEqual({ title: 'Loaded Large Fries' });
});

it('follows a path only through own fields', () => {
  const menu = { sections: [{ subSections: ['a', 'b', 'c'] }] };
  expect(jsonPathAccessor(['sections', '0', 'subSections', '2'], menu)).toBe('c');
  // Index 4 does not exist, so the value turns undefined there and stays so through the next
  // segment.
  expect(jsonPathAccessor(['sections', '4', 'subSections'], menu)).toBeUndefined();
  // Plain objects inherit "constructor", so an ordinary property read would have returned a
  // function here.
  expect(jsonPathAccessor(['constructor'], menu)).toBeUndefined();
});
