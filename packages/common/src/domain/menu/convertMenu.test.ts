/*
 * Checks the conversion of a menu answer into the nested shape with its lookup of paths, using
 * small menus made by the builders below. The builders derive display orders from ids, and the ids
 * of a part's products from its display order, so the expected ids reveal both sorting and origin.
 * Several cases convert a single tab and inspect it; two call the tag and multi-part helpers
 * directly, and the last group converts a full sample menu.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import type {
  MenuCategory,
  MenuProduct,
  MenuResponse,
  MultiPart,
  MultiPartSection,
} from '../types/menu';
import { AddCategoryTags } from './categoryTags';
import { ConvertMenuStructure } from './convertMenu';
import { multipartSectionMapper } from './multiParts';

const product = (id: number, price = 0, fields: Partial<MenuProduct> = {}): MenuProduct => ({
  id,
  name: `Product ${id}`,
  price,
  displayOrder: id,
  ...fields,
});
const part = (name: string, displayOrder: number, prices: number[]): MultiPartSection => ({
  name,
  displayOrder,
  tagLookup: [],
  products: prices.map((price, i) => product(displayOrder * 10 + i, price)),
});
const multiPart = (id: number, ...multiPartSection: MultiPartSection[]): MultiPart => ({
  id,
  name: `Multi-part ${id}`,
  displayOrder: id,
  multiPartSection,
});
const category = (
  id: number,
  template: string,
  fields: Partial<MenuCategory> = {},
): MenuCategory => ({
  id,
  name: `Category ${id}`,
  displayOrder: id,
  tags: [1],
  tagLookup: [{ tagId: 1, type: 'TemplateId', value: template, tagDisplayOrder: 0 }],
  ...fields,
});
const answer = (...categories: MenuCategory[]): MenuResponse => ({
  store: { storeId: 1, storeName: 'One', timeZoneInfo: { storeTimeZone: 'Australia/Sydney' } },
  menu: { posMenuId: 11 },
  sections: [{ id: 1, title: 'All day', subSections: [{ id: 1, title: 'Tab', categories }] }],
  commonSections: [],
});
/**
 * The menu holds one section with one tab, so the first of each is the whole result; the lookup is
 * kept beside it because its paths start at the menu.
 */
const convertTab = (categories: MenuCategory[], region: 'AU' | 'US' = 'AU') => {
  const { sections, categoryLookup } = ConvertMenuStructure(answer(...categories), region);
  return { ...sections[0].subSections[0], categoryLookup };
};
const ids = (items: { id: number }[] | undefined) => items?.map(({ id }) => id);

test('lifts every plain category and bundle of a tab and keeps the others in order', () => {
  const plain = 'No-Customisation-Template';
  const tab = convertTab([
    category(3, 'FF-Burrito', { products: [product(300)] }),
    category(1, plain, { products: [product(103), product(101)] }),
    category(4, 'FF-Template', { multiPart: [multiPart(41)] }),
    category(5, 'FF-Kids-Template', { multiPart: [multiPart(40)] }),
    category(2, 'Fries-Template', { products: [product(200)] }),
    category(6, plain, { products: [product(102)] }),
    category(7, 'FF-Template'),
  ]);
  expect(ids(tab.categories)).toEqual([2, 3, 7]);
  expect(ids(tab.products)).toEqual([101, 102, 103]);
  // 41 stays ahead of 40 although its display order is higher: bundles follow the order of their
  // categories, here 4 and then 5.
  expect(ids(tab.multiParts)).toEqual([41, 40]);
  // A category with products is found by its product ids, one without by its own id, as 7 here.
  // The indexes count positions after sorting and lifting, so product 200 leads to category 0
  // although its category was received fifth.
  expect(tab.categoryLookup).toEqual({
    200: 'sections/0/subSections/0/categories/0',
    300: 'sections/0/subSections/0/categories/1',
    7: 'sections/0/subSections/0/categories/2',
    41: 'sections/0/subSections/0/multiParts/0',
    40: 'sections/0/subSections/0/multiParts/1',
    101: 'sections/0/subSections/0/products/0',
    102: 'sections/0/subSections/0/products/1',
    103: 'sections/0/subSections/0/products/2',
  });
});

test('makes one category of each kids meal, priced at its cheapest parts', () => {
  const kidsMeals = category(1, 'Kids-Meal-Template', {
    multiPart: [
      multiPart(
        51,
        part('Drink', 3, [2.5, 3]),
        part('Burrito', 1, [6.5, 6]),
        part('Snack', 2, [1]),
      ),
      multiPart(50, part('Nachos', 1, [7])),
    ],
  });
  const tab = convertTab([kidsMeals]);
  expect(ids(tab.categories)).toEqual([50, 51]);
  const burritoMeal = tab.categories?.[1];
  // The part with the lowest display order, Burrito, supplies the products of the category; the
  // other two remain as parts, sorted by their order.
  expect(ids(burritoMeal?.products)).toEqual([10, 11]);
  // The cheapest of each part added up: 6 + 2.5 + 1.
  expect(burritoMeal?.multiPart?.[0].price).toBe(9.5);
  expect(burritoMeal?.multiPart?.[0].multiPartSection.map(({ name }) => name)).toEqual([
    'Snack',
    'Drink',
  ]);
  expect(Object.keys(tab.categoryLookup)).toEqual(['50', '51']);
  expect(convertTab([kidsMeals], 'US').categories?.map((meal) => meal.displayOrder)).toEqual([
    1, 1,
  ]);
});

test('prices bundles and tacos at their cheapest choices', () => {
  const bundles = category(4, 'FF-Template', {
    multiPart: [multiPart(41, part('Main', 1, [9, 8]), part('Drink', 2, [3]))],
  });
  // 8 for the main and 3 for the drink. In AU a bundle loses its display order, while in the US it
  // takes that of its category, 4.
  expect(convertTab([bundles]).multiParts?.[0]).toMatchObject({
    price: 11,
    displayOrder: undefined,
  });
  expect(convertTab([bundles], 'US').multiParts?.[0].displayOrder).toBe(4);

  const tacos = category(5, 'Tacos-Bundle-Template', {
    multiPart: [
      multiPart(52, part('Second', 2, [7, 6]), part('First', 1, [6])),
      multiPart(51, part('Only', 1, [10])),
    ],
  });
  const converted = convertTab([tacos]).categories?.[0];
  // The category costs as much as its cheaper meal: 6 + 6 = 12 for the first against 10 for the
  // second. The meals keep the order received, whereas the parts inside are sorted, which puts
  // First ahead of Second.
  expect(converted).toMatchObject({ price: 10, multiPart: [{ price: 12 }, { price: 10 }] });
  const [first] = converted?.multiPart?.[0].multiPartSection ?? [];
  expect(first).toMatchObject({ name: 'First', categories: [{ id: 1, price: 6 }] });
  expect(first.categories?.[0].templateId).toBe('Tacos-Bundle-Template');
});

test('splits a part by product type and drops an empty part', () => {
  const tag = (tagId: number, type: string, value: string) => ({
    tagId,
    type,
    value,
    tagDisplayOrder: 0,
  });
  const main: MultiPartSection = {
    name: 'Main',
    tagLookup: [
      tag(1, 'TemplateId', 'FF-Burrito'),
      tag(2, 'TemplateId', 'Hot-Drinks-Template'),
      tag(10, 'ProductType', 'Burrito'),
      tag(11, 'ProductType', 'Coffee'),
      tag(20, 'Filling', 'Beef'),
    ],
    products: [
      product(3, 4, { tags: [11, 2] }),
      product(2, 9, { tags: [10, 1, 20], imageTopDownUrl: '' }),
      product(1, 5, { tags: [] }),
    ],
  };
  const parts = multipartSectionMapper(multiPart(1, main, part('Nothing', 2, [])));
  expect(parts).toHaveLength(1);
  // Coffee at 4 is the cheapest of 4, 9 and 5, so products moved into the split categories still
  // count towards the price of the part.
  expect(parts[0].price).toBe(4);
  expect(ids(parts[0].products)).toEqual([1]);
  // Product type and template tags stay out of the key, which leaves the filling as the only
  // choice for the burrito.
  expect(parts[0].categories).toMatchObject([
    {
      id: 0,
      displayOrder: 0,
      name: 'Burrito',
      templateId: 'FF-Burrito',
      categoryTagMapper: { 'Filling:Beef;': 2 },
    },
    { id: 1, displayOrder: 1, name: 'Coffee', products: [{ id: 3, requiredList: [] }] },
  ]);
});

test('a broken category stays as received or vanishes; the rest of the menu converts', () => {
  const broken = { id: 9, name: 'Broken', displayOrder: 1 } as MultiPart;
  const brokenTacos = category(5, 'Tacos-Bundle-Template', { multiPart: [broken] });
  const tab = convertTab([
    brokenTacos,
    category(6, 'Kids-Meal-Template', { multiPart: [broken] }),
    category(7, 'Kids-Meal-Template'),
    category(8, 'FF-Burrito', { products: [product(1)] }),
  ]);
  // Both kids meal categories vanish, the one with a broken meal and the one without meals, while
  // the broken tacos stay.
  expect(ids(tab.categories)).toEqual([5, 8]);
  expect(tab.categories?.[0]).toBe(brokenTacos);

  // Failures are contained for a category only; an answer without commonSections makes the whole
  // conversion throw.
  const withoutCommonSections = { ...answer(), commonSections: undefined };
  expect(() => ConvertMenuStructure(withoutCommonSections as unknown as MenuResponse)).toThrow();
});

test('reads the choices in the order received and sorts the products afterwards', () => {
  const tag = (tagId: number, type: string, value: string) => ({
    tagId,
    type,
    value,
    tagDisplayOrder: tagId,
  });
  const converted = AddCategoryTags({
    id: 1,
    name: 'Burritos',
    tagLookup: [
      tag(1, 'Size', 'Large'),
      tag(2, 'Filling', 'Beef'),
      tag(3, 'Filling', 'Fish'),
      tag(4, 'constructor', 'odd'),
    ],
    modifierLookup: [{ id: 60, name: 'Beef', price: 0, displayOrder: 7 }],
    products: [
      product(3, 14, { tags: [1, 2], defaultFilling: [60] }),
      product(2, 12, { tags: [1, 2] }),
      product(1, 15, { tags: [3, 99, 4] }),
    ],
  });
  expect(ids(converted.products)).toEqual([1, 2, 3]);
  // Products 3 and 2 share their choices, and 2, read later, holds the key; read after sorting,
  // the key would lead to 3. Tag 99 is not in the lookup and leaves no trace.
  expect(converted.categoryTagMapper).toEqual({
    'Filling:Beef;Size:Large;': 2,
    'Filling:Fish;constructor:odd;': 1,
  });
  expect(converted.categoryTags?.map(({ type }) => type)).toEqual([
    'Size',
    'Filling',
    'constructor',
  ]);
  // Beef takes its price of 14 from product 3, the first received, and its order of 7 from
  // modifier 60 rather than the 2 of the tag.
  expect(converted.categoryTags?.[1].data).toMatchObject([
    { value: 'Beef', price: 14, displayOrder: 7 },
    { value: 'Fish', price: 15 },
  ]);
});

describe('the sample menu', () => {
  const received = sampleMenu();
  const menu = ConvertMenuStructure(received);

  test('every id leads to its place', () => {
    // Walks a path such as sections/0/subSections/0/products/1 down from the converted menu, key
    // by key, so the names below prove that the indexes are right.
    const find = (id: number) =>
      menu.categoryLookup[id]
        .split('/')
        .reduce<unknown>((node, key) => (node as Record<string, unknown>)[key], menu);
    expect(find(2001)).toMatchObject({ name: 'Burritos' });
    expect(find(2202)).toMatchObject({ name: 'Tacos' });
    expect(find(2221)).toMatchObject({ name: 'Nubbo Burrito Meal', multiPart: [{ price: 9.5 }] });
    expect(find(2301)).toMatchObject({ name: 'Regular Meal' });
    expect(find(2102)).toMatchObject({ name: 'Feast for Two' });
    // An ordinary object would return its inherited constructor here.
    expect(menu.categoryLookup['constructor']).toBeUndefined();
  });

  test('hot drinks get their groups; the answer itself stays as it was', () => {
    const flatWhite = menu.sections[0].subSections[3].categories?.[0].products?.[0];
    expect(flatWhite?.requiredList).toEqual(['Milk', 'Milk', 'Milk']);
    expect(ids(flatWhite?.modifierGroups?.Milk.modifierLookups)).toEqual([701, 702, 703]);
    expect(ids(flatWhite?.combinedModifierGroups?.Syrup.modifierLookups)).toHaveLength(4);
    // A fresh sample is the yardstick: the conversion must build new objects instead of writing
    // into the received ones.
    expect(received).toEqual(sampleMenu());
  });
});
