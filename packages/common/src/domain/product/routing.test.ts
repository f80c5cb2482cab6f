/*
 * Checks how template ids lead to routes, which modifier wins for a product, and in which tab an
 * id is found. The menus and lookups are small literals, so each expected value can be traced by
 * hand.
 */
import type { MenuSection } from '../types/menu';
import {
  findTemplateRoute,
  getCategorySubsection,
  getModifierLookupsFromIds,
  getProductCategory,
  getProductRoute,
} from './routing';

// Ids must match to the letter: a hyphen for the space or lower case finds no route. The name
// "constructor" guards against a lookup in a plain object, which would find an inherited member.
test.each([
  ['VUVI Template', 'VUVI'],
  ['VUVI-Template', undefined],
  ['ff-burrito', undefined],
  ['FF-Kids-Template', 'KidsTemplate'],
  ['constructor', undefined],
  [undefined, undefined],
])('template %s leads to %s', (templateId, route) => {
  expect(getProductRoute(templateId)).toBe(route);
});

test('the template tag counts only where the item names no template itself', () => {
  const tagLookup = [{ tagId: 1, type: 'TemplateId', value: 'Fries-Template', tagDisplayOrder: 0 }];
  // An empty template id counts as none, so the tag decides.
  expect(findTemplateRoute({ templateId: '', tagLookup })).toBe('SimpleCustomisable');
  expect(findTemplateRoute({ templateId: 'FF-Bowl', tagLookup })).toBe('ComplexCustomisable');
});

test("a product's own modifiers win over the category's, for that product only", () => {
  const category = {
    modifierOverrideLookup: [{ id: 3, productId: 7, name: 'Guacamole', price: 1.5 }],
    modifierLookup: [
      { id: 3, name: 'Guacamole', price: 1 },
      { id: 9, name: 'Cheese', price: 2 },
    ],
  };
  // The unknown id 4 is skipped and the repeated 3 is answered twice, hence three prices for four
  // ids.
  const prices = (productId: number) =>
    getModifierLookupsFromIds(productId, [3, 9, 4, 3], category).map(({ price }) => price);
  expect(prices(7)).toEqual([1.5, 2, 1.5]);
  expect(prices(8)).toEqual([1, 2, 1]);
  expect(prices(-1)).toEqual([1, 2, 1]);
});

test('finds the tab of a product and of a deep link', () => {
  const menu: MenuSection = {
    id: 1,
    title: 'Menu',
    subSections: [
      {
        id: 10,
        title: 'Burritos',
        categories: [{ id: 100, name: 'Burritos', products: [{ id: 1, name: 'One', price: 1 }] }],
        products: [{ id: 2, name: 'Two', price: 2 }],
        multiParts: [{ id: 3, name: 'Bundle', multiPartSection: [] }],
      },
      { id: 11, title: 'Bundles', multiParts: [{ id: 4, name: 'Bundle', multiPartSection: [] }] },
    ],
  };
  // Product 3 is a multi-part directly under the tab, where this search does not look.
  expect([1, 2, 3].map((id) => getProductCategory(id, menu))).toEqual([
    'Burritos',
    'Burritos',
    undefined,
  ]);
  // The first tab has categories, so only 100 is found there; the second has none, so its
  // multi-parts are searched.
  expect([100, 2, 3, 4].map((id) => getCategorySubsection(id, menu))).toEqual([
    10,
    undefined,
    undefined,
    11,
  ]);
});
