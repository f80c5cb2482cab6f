/*
 * Builds cart lines from a sample menu and checks their prices, quantities, parts and modifier
 * lists, as well as the input that yields no line. The menu is converted once and the sample cart
 * is made from it, so the tests share both; where a test needs other values it spreads them into
 * copies.
 */
import { categoryOf, sampleCart } from '../../../../../test/sampleCart';
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import { findSuitableProduct } from '../product/selectedProduct';
import type { CartItemParts } from '../types/cart';
import type { MenuCategory, MultiPart } from '../types/menu';
import { getBundleCartItem } from './bundleAndTacoItems';
import { createCartItem, getCartItem, getSelectedVuviOption } from './cartItemBuilders';
import { getIdsFromModifier, mainProductName } from './cartItemTraits';
import { generateMIAMcartItem } from './mealItem';

const menu = ConvertMenuStructure(sampleMenu());
const burritos = categoryOf(menu, 2002);
const coffee = categoryOf(menu, 1701);
const meal = menu.commonSections[0].categories[0].multiPart![0];
const cart = sampleCart(menu);

// The extras add 3.00 to the unit price of 12, so two items cost (12 + 3) × 2 = 30. The unit price
// itself stays without extras.
it('prices a customised line with its extras, but not its removals', () => {
  const [line] = getCartItem(
    { Filling: ['Chicken'], Size: ['Regular'], extras: [501, 502], removeIngredient: [521] },
    burritos,
    2,
  )!;
  // Guacamole costs 2.00 on this product and 2.50 on the others.
  expect(line).toMatchObject({ productId: 2001, quantity: 2, unitPrice: 12, price: 30 });
});

it('sorts each choice into the list in which the product offers it', () => {
  const { addModifier, extraModifier, addFilling, extraFilling, removeModifier } = cart.customised;
  expect(
    [addModifier, extraModifier, addFilling, extraFilling, removeModifier].map(getIdsFromModifier),
  ).toEqual([[501], [505], [602], [601], [521]]);
});

// An empty list is an unfinished choice, while Fish with Large is a finished one that no product
// matches. Both give undefined, not an empty list.
it.each([
  ['a choice is missing', { Filling: ['Chicken'], Size: [] }],
  ['the menu lacks the combination', { Filling: ['Fish'], Size: ['Large'] }],
])('builds nothing while %s', (_, selection) => {
  expect(getCartItem(selection, burritos, 1)).toBeUndefined();
  expect(getCartItem(selection, categoryOf(menu, 2021), 1)).toBeUndefined();
});

it('adds the choices of a hot drink once, and nothing that was removed', () => {
  // Overrides the given fields on a copy of each product, so the shared menu keeps its own values.
  const build = (selection: Record<string, (string | number)[]>, product = {}) => {
    const products = coffee.products!.map((entry) => ({ ...entry, ...product }));
    return getCartItem({ Size: ['Regular'], ...selection }, { ...coffee, products }, 1)?.[0];
  };
  expect(build({ Milk: [] })).toBeUndefined();
  expect(build({ Milk: [703], Syrup: [712] })).toMatchObject({ price: 4.5 + 0.8 + 1 });

  // 720 is offered both as an extra and as an added modifier, and 721 is both offered and removed.
  // Each must end up in one list only, or it would be counted twice.
  const overlapping = { extraModifier: [720], addModifier: [703, 720, 721] };
  const line = build({ Milk: [703], extras: [720], removeIngredient: [721] }, overlapping)!;
  expect(getIdsFromModifier(line.addModifier)).toEqual([703]);
  expect(getIdsFromModifier(line.extraModifier)).toEqual([720]);
  expect(getIdsFromModifier(line.removeModifier)).toEqual([721]);
});

it('makes the main product the last part of a kids meal, once in each meal', () => {
  // The quantity of 2 stands on the meal line alone; its parts stay at 1 because they are counted
  // for each meal.
  expect(cart.kidsMeal).toMatchObject({ productId: 2221, quantity: 2 });
  expect(cart.kidsMeal.parts?.map(({ productId, quantity }) => [productId, quantity])).toEqual([
    [4099, 1],
    [4102, 1],
    [4098, 1],
  ]);
});

it('counts the product of the kids range once beside its meals', () => {
  const parts = cart.customised.vuviItem!.parts!;
  // The two empty objects still count as given selections, so the meal is built, and its content
  // comes from the preset parts.
  const [line] = getCartItem(
    { Filling: ['Chicken'] },
    categoryOf(menu, 3311),
    2,
    meal,
    {},
    {},
    2,
    parts,
  )!;
  expect([line.quantity, line.vuviItem?.quantity]).toEqual([1, 2]);
});

it('takes the parts of a meal from the preset ones, else from the selections', () => {
  const [fries, drink] = cart.customised.vuviItem!.parts!;
  const build = (presetParts?: CartItemParts, selections = {}) =>
    generateMIAMcartItem(meal, selections, { Sides: 525 }, 3, true, 2, presetParts);

  // The keys are given as 4, then 3, yet the part under 3 comes first: parts follow their index.
  expect(build({ 4: { ...drink, price: 4.5 }, 3: fries })).toMatchObject({
    quantity: 3,
    price: 7.5,
    parts: [{ productId: 4001 }, { productId: 4004 }],
  });
  expect(build({ 3: fries })).toBeUndefined();
  // Preset parts win even when empty: there is no falling back to the selections, although those
  // would be complete.
  expect(build({}, { Sides: 4001, Drinks: 4004 })).toBeUndefined();
  expect(build(undefined, { Sides: 4001 })).toBeUndefined();
  // Removals are matched by section name, so 525 reaches the part of Sides and the drink gets an
  // empty list.
  expect(build(undefined, { Sides: 4001, Drinks: 4004 })?.parts).toMatchObject([
    { productId: 4001, removeModifier: [{ name: 'Salt' }] },
    { productId: 4004, removeModifier: [] },
  ]);
});

it('needs every part of a bundle', () => {
  const [first, second, third] = cart.bundle.parts!;
  const bundle = { id: 1, name: 'Box', multiPartSection: [] } as MultiPart;
  expect(getBundleCartItem({ 0: first, 2: third }, 3, bundle, 1)).toBeUndefined();
  // The key with no part brings the number of keys to three, so this case shows that counting keys
  // is not enough.
  expect(getBundleCartItem({ 0: first, 1: undefined, 2: third }, 3, bundle, 1)).toBeUndefined();
  expect(getBundleCartItem({ 2: third, 0: first, 1: second }, 3, bundle, 1)?.[0].parts).toEqual([
    first,
    second,
    third,
  ]);
});

it('drops removals that the product does not offer', () => {
  const fries = meal.multiPartSection[0];
  const removals = (ids: number[]) =>
    createCartItem(fries, 4001, 1, true, ids)?.removeModifier?.map(({ name }) => name);
  expect(removals([525])).toEqual(['Salt']);
  // One unknown id discards all removals, even 525, which is valid by itself.
  expect(removals([525, 999])).toEqual([]);
  expect(createCartItem(fries, 999, 1, true)).toBeUndefined();
});

it('reuses a meal part that was customised before', () => {
  const { parts } = cart.customised.vuviItem!;
  // Compared by identity: the existing part itself comes back, with the choices made on it.
  expect(getSelectedVuviOption('Sides', 4001, meal, parts)).toBe(parts![0]);
  // A latte stands in a category of its own inside the part.
  expect(getSelectedVuviOption('Drinks', 4009, meal, parts)).toMatchObject({ productId: 4009 });
  // 4001 belongs to Sides. The section is searched before the existing parts, so a part from
  // another section is not picked up.
  expect(getSelectedVuviOption('Drinks', 4001, meal, parts)).toBeUndefined();
});

it('finds the product that fits unfinished choices best', () => {
  const find = (selection: Record<string, string[]>, category: MenuCategory = burritos) =>
    findSuitableProduct(selection, category)?.id;
  expect(find({ Size: ['Large'], Filling: ['Beef'] })).toBe(2004);
  // An empty choice does not rule a product out; the size alone still decides here.
  expect(find({ Size: ['Large'], Filling: [] })).toBe(2002);
  expect(find({})).toBe(2001);
});

it.each([
  [true, 'Burrito (Chicken)', 'Burrito Meal'],
  [true, 'Bowl (Large) Hot', 'BowlHot Meal'],
  [false, 'Burrito (Chicken)', 'Burrito (Chicken)'],
])('names a main product (meal: %p) %p', (isMeal, name, shown) => {
  expect(mainProductName(isMeal, { ...cart.plain, name })).toBe(shown);
});
