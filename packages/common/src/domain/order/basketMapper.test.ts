/*
 * Runs basketMapper on small baskets, with a converted sample menu and without one, and checks how
 * meals are joined, defaults filled in and favourites named. The helpers item and meal build the
 * server's lines, and meal links two of them by a shared vuviGUID.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { BasketItem } from '../types/order';
import { basketMapper, getModifierFromLookup } from './basketMapper';

const menu = ConvertMenuStructure(sampleMenu());

const item = (id: number, fields: Partial<BasketItem> = {}): BasketItem => ({
  id,
  name: `Product ${id}`,
  category: 'Burritos',
  tags: [21],
  ...fields,
});
/**
 * The category of the second line holds the words that mark an add-on when there is no menu to
 * give its route.
 */
const meal = (vuviGUID: string) => [
  item(2002, { vuviGUID }),
  item(2301, { vuviGUID, category: 'Breakfast - Make It A Meal' }),
];

it.each([
  ['with a menu', menu],
  ['without a menu', undefined],
])('joins each meal to its main line %s', (_, menuOrNone) => {
  // Groups come out in the order of their first line, and lines without a vuviGUID form one group.
  // That is why 2041, the last in the basket, comes before meal b.
  const basket = [...meal('a'), item(2504), ...meal('b'), item(2041)];
  const lines = basketMapper(basket, menuOrNone);
  expect(lines.map(({ productId, vuviItem }) => [productId, vuviItem?.productId])).toEqual([
    [2002, 2301],
    [2504, undefined],
    [2041, undefined],
    [2002, 2301],
  ]);
  expect(lines[0]).toMatchObject({ isValid: true, isVuvi: true });
});

it('marks a meal as invalid when one of its lines cannot be sold', () => {
  const [main, addOn] = meal('a');
  // With its category emptied, the add-on can be recognised only by its route in the menu. Being
  // invalid, it makes the whole meal invalid, though the main line came from the valid list.
  expect(basketMapper([main], menu, undefined, [{ ...addOn, category: '' }])).toMatchObject([
    { productId: 2002, isValid: false, vuviItem: { productId: 2301, isValid: false } },
  ]);
  // These two do not share a vuviGUID, so they stay two lines.
  expect(basketMapper([], menu, undefined, [main, item(2504)])).toHaveLength(2);
});

it('never loses or invents a line when half of a meal is missing', () => {
  const [main, addOn] = meal('a');
  const [alone] = basketMapper([main], menu);
  expect(alone).toMatchObject({ productId: 2002, isVuvi: false });
  expect(alone.vuviItem).toBeUndefined();
  // In both rounds the single line is itself the add-on, which leaves no main line to join it to.
  for (const menuOrNone of [menu, undefined]) {
    const [rest] = basketMapper([addOn], menuOrNone);
    expect(rest.productId).toBe(2301);
    expect(rest.vuviItem).toBeUndefined();
  }
});

it('fills in what the server left out', () => {
  // A quantity of 0 counts as left out and becomes 1.
  expect(basketMapper([item(2002, { quantity: 0 })])).toMatchObject([
    { quantity: 1, unitPrice: 0, price: 0, isOfferProduct: false, isVuvi: false, isValid: true },
  ]);
});

it.each<[string, BasketItem, string | undefined]>([
  ['its category', item(2002), 'Burritos'],
  ['its category as a meal', item(2002, { vuviGUID: 'a' }), 'Burritos VUVI'],
  ['its name without a category', item(2002, { category: '' }), 'Product 2002'],
  ['its name when it is a plain product', item(2504), 'Product 2504'],
])('proposes %s as the name of a favourite', (_, basketItem, label) => {
  // The plain product keeps its name even though its category is filled in.
  expect(basketMapper([basketItem], menu)[0].labelForFavourite).toBe(label);
});

it('names a part after its product type', () => {
  const type = { tagId: 73, type: 'ProductType', value: 'Flat White', tagDisplayOrder: 1 };
  // The first part has the tag of the type, the second has an empty tag list and falls back to its
  // name, and the third has tag 21, which the lookup lacks, so its category is used.
  const parts = [item(4007, { tags: [73] }), item(4004, { tags: [] }), item(4001)];
  const [line] = basketMapper([item(2301, { parts })], menu, [type]);
  expect(line.parts?.map(({ labelForFavourite }) => labelForFavourite)).toEqual([
    'Flat White',
    'Product 4004',
    'Burritos',
  ]);
});

it('leaves out modifiers that the lookup lacks', () => {
  const lookup = [{ id: 9, name: 'Salt', price: 0, tags: [1] }];
  // Id 5 leaves no gap in the result, and the tags of the modifier are not copied.
  expect(getModifierFromLookup([5, 9], lookup)).toEqual([{ id: 9, name: 'Salt', price: 0 }]);
  expect(getModifierFromLookup(undefined, lookup)).toEqual([]);
  expect(getModifierFromLookup([9], undefined)).toEqual([]);
});
