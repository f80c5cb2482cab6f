/*
 * Checks how meal and taco menus turn into priced options and into the sections of a screen. The
 * two meal sections, sides and drinks, are shared by the tests, so changing a price or display
 * order there shifts the expected numbers in several of them. Options are reduced to name and
 * price before comparing, which keeps other fields out of the assertions.
 */
import type { MultiPartSection } from '../types/menu';
import {
  generateMakeMealIdentifierData,
  generateMakeMealOptionData,
  generateTacoOptionsData,
  mapMultipartForOptionData,
} from './mealOptions';

/**
 * The cheapest choice is the 1.5 product inside the Nachos category, so categories must count when
 * the base price is found.
 */
const sides: MultiPartSection = {
  name: 'Sides',
  products: [
    {
      id: 1,
      name: 'Large Fries',
      price: 3.5,
      displayOrder: 3,
      tags: [5],
      tagLookup: [{ tagId: 5, type: 'Size', value: 'Large', tagDisplayOrder: 0 }],
    },
    { id: 2, name: 'Corn', price: 2, displayOrder: 2 },
  ],
  categories: [
    { id: 0, name: 'Nachos', displayOrder: 1, products: [{ id: 3, name: 'Nachos', price: 1.5 }] },
  ],
};
const drinks: MultiPartSection = {
  name: 'Drinks',
  products: [{ id: 4, name: 'Cola', price: 2.5 }],
};
const optionsOf = (options: { element: { name: string; price?: number } }[]) =>
  options.map(({ element }) => [element.name, element.price]);

test('the parts of a meal are priced over their cheapest choice', () => {
  const options = generateMakeMealOptionData(sides);
  // Over the base of 1.5, Corn at 2 shows 0.5 and Large Fries at 3.5 show 2. The size word is
  // dropped from the name, and the order follows `displayOrder`, not the listing.
  expect(optionsOf(options)).toEqual([
    ['Nachos', 0],
    ['Corn', 0.5],
    ['Fries', 2],
  ]);
  // Just the option made from a category carries a `categoryElement`.
  expect(options.map(({ categoryElement }) => categoryElement?.name)).toEqual([
    'Nachos',
    undefined,
    undefined,
  ]);
  expect(generateMakeMealOptionData({ name: 'Nothing', products: [] })).toEqual([]);
});

test('a meal adds its cheapest parts; the item alone leads', () => {
  const meal = (id: number, displayOrder: number, multiPartSection: MultiPartSection[]) => ({
    id,
    name: `Meal ${id}`,
    displayOrder,
    multiPartSection,
  });
  const options = generateMakeMealIdentifierData({
    category: {
      id: 1,
      name: 'Make it a meal',
      multiPart: [meal(2, 2, [drinks]), meal(1, 1, [sides, drinks]), meal(3, 3, [])],
    },
    locale: 'AU',
    itemOnlyFromPrice: 12,
  });
  // Meal 1 adds the cheapest side and drink, 1.5 + 2.5 = 4; Meal 3 has no sections and adds 0. The
  // item alone keeps its full price of 12.
  expect(optionsOf(options)).toEqual([
    ['Item Only', 12],
    ['Meal 1', 4],
    ['Meal 2', 2.5],
    ['Meal 3', 0],
  ]);
});

test('the taco screen grows with the choices', () => {
  const choice = (id: number, price: number) => ({
    id,
    name: `${id} Tacos`,
    price,
    displayOrder: id,
    multiPartSection: [],
  });
  const choices = [choice(3, 16), choice(1, 9), choice(2, 12)];
  // Sorted by `displayOrder` the prices are 9, 12 and 16, so over the cheapest they show 0, 3 and
  // 7.
  expect(optionsOf(mapMultipartForOptionData(choices)).map(([, price]) => price)).toEqual([
    0, 3, 7,
  ]);

  const category = { id: 1, name: 'Tacos', multiPart: choices };
  const offer = { id: 9, title: 'Make it a meal', categories: [] };
  const meal = { id: 8, name: 'Meal', multiPartSection: [sides, drinks] };
  const titles = (
    ...[tacos, commonSection, chosenMeal, mealId]: [
      (typeof choices)[0]?,
      typeof offer?,
      typeof meal?,
      number?,
    ]
  ) =>
    generateTacoOptionsData(category, 'US', tacos, commonSection, chosenMeal, mealId).map(
      ({ title }) => title,
    );
  const mealChoice = 'SELECT AN ITEM OR MEAL';
  const count = 'CHOOSE NUMBER OF TACOS';
  // While a meal is offered but undecided, nothing else is asked.
  expect(titles(undefined, offer)).toEqual([mealChoice]);
  expect(titles(undefined, offer, meal, 8)).toEqual([mealChoice, count]);
  // The meal's own parts appear once a number of tacos is chosen, after the tacos themselves.
  expect(titles(choices[0], offer, meal, 8)).toEqual([
    mealChoice,
    count,
    'CUSTOMIZE TACOS',
    'Sides',
    'Drinks',
  ]);
  // Without an offer there is no meal choice to wait for, and no meal parts follow.
  expect(titles(choices[0])).toEqual([count, 'CUSTOMIZE TACOS']);
});
