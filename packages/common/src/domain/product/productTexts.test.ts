/*
 * Checks the texts that describe a product's choices, first the single text functions and then the
 * complete header. One burrito category serves most tests, with variants that change its template
 * to reach other routes. The fixtures are small enough to work out each expected text by hand from
 * names, ids and tags.
 */
import type { MenuCategory, TagLookupEntry } from '../types/menu';
import {
  fomartCustomizationText,
  getCustomizationText,
  getHotDrinksCustomizationText,
  getMultipartSelectionInfoFromCartItem,
  removeLastComma,
} from './productTexts';
import { getCustomizableProductInfoProps } from './productSummary';

const tag = (tagId: number, type: string, value: string): TagLookupEntry => ({
  tagId,
  type,
  value,
  tagDisplayOrder: 0,
});
/**
 * The modifiers get ids 1 to 5 in the order of their names, so 3 is Onion and 5 is Guacamole. The
 * product Small has no tags, which makes it the match for an empty selection, while the other
 * needs both tags.
 */
const burritos: MenuCategory = {
  id: 1,
  name: 'Burritos',
  templateId: 'FF-Burrito',
  tagLookup: [tag(1, 'Filling', 'Chicken'), tag(2, 'Size', 'Large')],
  categoryTags: [
    { type: 'Filling', data: [] },
    { type: 'Size', data: [] },
  ],
  modifierLookup: ['Rice', 'Beans', 'Onion', 'Coriander', 'Guacamole'].map((name, i) => ({
    id: i + 1,
    name,
    price: 1,
  })),
  products: [
    { id: 10, name: 'Small', price: 12, tags: [], defaultModifier: [1] },
    { id: 11, name: 'Chicken Large', price: 14, tags: [1, 2], defaultModifier: [1, 2] },
  ],
};
const choices = { Filling: ['Chicken'], Size: ['Large'] };

// A trailing comma turns into a full stop and outer spaces go. Empty text stays empty and does not
// become a lone full stop.
test('ends a list of names with a full stop', () => {
  expect(fomartCustomizationText(' Guac, Cheese,')).toBe('Guac, Cheese.');
  expect(fomartCustomizationText('')).toBe('');
  expect(removeLastComma('A, B,  ')).toBe('A, B');
});

// Default modifiers come before the choices. Without choices just the default of Small is left.
// The hot-drink text omits defaults and resolves the id 5 to its name.
test('describes the choices', () => {
  expect(getCustomizationText(burritos, choices)).toBe('Rice, Beans, Chicken, Large.');
  expect(getCustomizationText(burritos, {})).toBe('Rice.');
  expect(getHotDrinksCustomizationText(burritos, { Size: ['Large'], Milk: [5] })).toBe(
    'Large, Guacamole.',
  );
});

test('describes a chosen part', () => {
  // The name on the order line differs from the one in the category, so the expected texts prove
  // that names are looked up by id.
  const modifier = (id: number) => ({ id, name: 'as ordered', price: 0 });
  const line = {
    productId: 11,
    quantity: 1,
    unitPrice: 14,
    price: 14,
    addModifier: [modifier(5)],
    removeModifier: [modifier(3)],
  };
  expect(getMultipartSelectionInfoFromCartItem(burritos, line)).toMatchObject({
    name: 'Burritos',
    customizationText: 'Rice, Beans, Chicken, Large, Guacamole.',
    removeText: 'No Onion.',
  });
  // Under this template the product is described by its tags alone, and the added and removed
  // modifiers of the line are left out.
  const plain = {
    ...burritos,
    templateId: 'Drinks-Template',
  };
  expect(getMultipartSelectionInfoFromCartItem(plain, line)).toMatchObject({
    name: 'Chicken',
    customizationText: 'Large',
    removeText: '',
  });
});

describe('the header of a product', () => {
  // The first product of a part costs 2 and the second 1, so choosing the first shows whether a
  // price follows the choice or the cheapest product.
  const part = (name: string, id: number) => ({
    name,
    products: [
      { id, name: `${name} ${id}`, price: 2 },
      { id: id + 1, name: `${name} ${id + 1}`, price: 1 },
    ],
  });
  const meal = { id: 50, name: 'Meal', multiPartSection: [part('Side', 20), part('Drink', 30)] };

  test('lists extras, removals and the parts of a meal offer', () => {
    const offer = {
      id: 5,
      title: 'Make it a meal',
      categories: [{ id: 6, name: 'Meals', multiPart: [meal] }],
    };
    const selection = { ...choices, extras: [5], extraFilling: [], removeIngredient: [3, 4] };
    const infoFor = (mealId: number, parts: Record<string, number>) =>
      getCustomizableProductInfoProps(burritos, selection, 2, parts, mealId, offer);

    // The price stays at 12, the cheapest burrito, although a Large and a meal are chosen. The
    // empty list of extra fillings must come out as undefined.
    expect(infoFor(50, { Side: 20, Drink: 31 })).toMatchObject({
      price: 12,
      extraOptions: 'Guacamole',
      extraFillingOptions: undefined,
      removeOptions: 'No Onion, No Coriander',
      mealOptions: 'Side 20, Drink 31',
      mealValid: true,
    });
    // Without a side the meal is incomplete but still names its drink. With the id 0 no meal is
    // involved, so the field is absent and not false.
    expect(infoFor(50, { Drink: 31 })).toMatchObject({ mealOptions: 'Drink 31', mealValid: false });
    expect(infoFor(0, {})).not.toHaveProperty('mealValid');
  });

  // The price is 12 plus 1 for each of the two parts. The chosen side costs 2, yet the starting
  // price still counts the cheaper one, and the open drink makes the meal invalid.
  test('adds the cheapest parts of a kids meal to the price', () => {
    const kidsMeal = { ...burritos, templateId: 'Kids-Meal-Template', multiPart: [meal] };
    expect(getCustomizableProductInfoProps(kidsMeal, choices, 1, { Side: 20 })).toMatchObject({
      price: 14,
      mealOptions: 'Side 20',
      mealValid: false,
    });
  });
});
