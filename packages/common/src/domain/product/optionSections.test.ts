/*
 * Checks which sections the customisable product screen shows, in what order, and with which
 * prices and limits. Some tests run the converted sample menu through the whole chain from
 * selection to product to sections. Others build a small category by hand so that prices, display
 * orders and tags can be controlled exactly. The last ones cover the switches and size labels of
 * the simple product sheet.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import { findMenuNode } from '../menu/menuNode';
import type { MenuCategory, TagLookupEntry } from '../types/menu';
import type { CustomisationOptionSection, CustomizableOptionState } from '../types/product';
import { generateIdentifierData } from './identifierSections';
import { generateCustomisationSections } from './modifierSections';
import {
  extractRevertedToggleModifierToRequiredSection,
  generateCustomizableOptionState,
  generateOptionsData,
} from './optionSections';
import { getSimpleCustomisableProductOptions, setToggleData } from './simpleCustomisation';
import { getSelectedProduct } from './selectedProduct';

/**
 * Converted once and shared by the tests that look up categories by id.
 */
const menu = ConvertMenuStructure(sampleMenu());
const categoryOf = (id: number) => findMenuNode(menu, id) as MenuCategory;
const [mealOffer] = menu.commonSections;
const regularMeal = mealOffer.categories[0].multiPart?.[0];

/**
 * Derives the product from the selection, so a test states just the choices. The trailing
 * arguments are optional; leaving them out means a product without a meal offer.
 */
const sectionsOf = (
  category: MenuCategory,
  selection: CustomizableOptionState,
  ...[commonSection, meal, mealId]: [typeof mealOffer?, typeof regularMeal?, number?]
) =>
  generateOptionsData(
    category,
    'AU',
    getSelectedProduct(selection, category),
    commonSection,
    meal,
    selection,
    mealId,
  );
const ids = (sections: CustomisationOptionSection[]) => sections.map(({ id }) => id);
const chicken = { Filling: ['Chicken'], Size: ['Regular'] };

describe('the sections of a burrito with a meal offer', () => {
  const burritos = categoryOf(2001);
  const identifiers = ['Filling', 'Size'];

  // The first call has a complete burrito but no meal id, and still gets the meal choice alone.
  // The second passes 0, which counts as an answer, and gets the identifiers. Its empty selection
  // yields no modifier sections.
  test('the meal choice comes first, alone until it is made', () => {
    const nothing = generateCustomizableOptionState(burritos);
    expect(ids(sectionsOf(burritos, chicken, mealOffer))).toEqual(['VUVI']);
    expect(ids(sectionsOf(burritos, nothing, mealOffer, undefined, 0))).toEqual([
      'VUVI',
      ...identifiers,
    ]);
  });

  // The parts of the chosen meal come after the burrito's own modifiers, since they are appended
  // last.
  test('modifiers and meal parts follow once the choices name a product', () => {
    expect(ids(sectionsOf(burritos, chicken, mealOffer, regularMeal, regularMeal?.id))).toEqual([
      'VUVI',
      ...identifiers,
      'extras',
      'extraFilling',
      'removeIngredient',
      'Sides',
      'Drinks',
    ]);
  });

  // Both sizes are compared first. If the sample menu gave them the same nutrition, the two later
  // checks would pass without proving that the size matters.
  test('a filling shows the nutrition of the chosen size', () => {
    const nutrition = (size: string) =>
      sectionsOf(burritos, { ...chicken, Size: [size] })[0].data?.[0].element.nutritionalInfo;
    const [regular, large] = ['Regular', 'Large'].map((Size) =>
      getSelectedProduct({ ...chicken, Size: [Size] }, burritos),
    );
    expect(regular?.nutritionalInfo).not.toBe(large?.nutritionalInfo);
    expect(nutrition('Regular')).toBe(regular?.nutritionalInfo);
    expect(nutrition('Large')).toBe(large?.nutritionalInfo);
  });
});

// No meal offer is passed here. The parts come from the category's own multi-part, below a heading
// section that holds no options.
test('a kids meal ends with its heading and its parts', () => {
  const meal = categoryOf(2221);
  const sections = sectionsOf(meal, { Filling: ['Beef'], 'Spice Level': ['Mild'] });
  expect(ids(sections)).toEqual([
    'Filling',
    'Spice Level',
    'extras',
    'removeIngredient',
    'customiseMeal',
    'Snack',
    'Drink',
  ]);
});

// The base is the cheapest size, 12, so Large at 15 shows 3 and Regular shows 0. The order of the
// tag data is kept.
test('choices are priced over the cheapest one', () => {
  const category: MenuCategory = {
    id: 1,
    name: 'Burritos',
    categoryTags: [
      {
        type: 'Size',
        data: [
          { value: 'Large', price: 15 },
          { value: 'Regular', price: 12 },
        ],
      },
      { type: 'FeaturedType', data: [{ value: 'NEW', price: 12 }] },
      { type: 'constructor', data: [{ value: 'odd', price: 12 }] },
    ],
  };
  // Neither of the other tag types may become a section. The type named constructor matters
  // because plain objects inherit a property of that name, so a careless lookup by type would find
  // something.
  const [size, ...others] = generateIdentifierData(category, 'AU', {});
  expect(others).toEqual([]);
  expect(size.data?.map(({ element }) => element.price)).toEqual([3, 0]);
});

describe('the limit of a modifier section', () => {
  // The maximum is given as text, while the expected limit is a number, so the conversion is
  // covered too.
  const limitTag = (max: string): TagLookupEntry => ({
    tagId: 9,
    type: 'MaxSelection',
    value: 'limit',
    tagDisplayOrder: 0,
    attributes: { selection: { max } },
  });
  // Display orders run against the ids: id 1 has order 8 and id 8 has order 1. Sorted options
  // therefore appear with falling ids. Only id 1 refers to the limit tag, which takes effect in
  // the case that supplies a tag lookup.
  const modifiers = Array.from({ length: 8 }, (_, i) => ({
    id: i + 1,
    name: `Modifier ${i + 1}`,
    price: 1,
    displayOrder: 8 - i,
    tags: i === 0 ? [9] : [],
  }));

  // The columns are the two id lists, the tag lookup, the expected limit and the expected order of
  // ids. In the first case three options set the limit to 3, and the five from the second list
  // join behind them without raising it. In the last case seven options exceed the configured
  // maximum, so 6 stands.
  test.each([
    ['the first list decides', [1, 2, 3], [4, 5, 6, 7, 8], [], 3, [3, 2, 1, 8, 7, 6, 5, 4]],
    ['an empty list decides nothing', [], [4, 5, 6, 7, 8], [], 5, [8, 7, 6, 5, 4]],
    ['a tag wins', [1, 2, 3], undefined, [limitTag('2')], 2, [3, 2, 1]],
    ['six at most', [1, 2, 3, 4, 5, 6, 7], undefined, [], 6, [7, 6, 5, 4, 3, 2, 1]],
  ])('%s', (_, addModifier, extraModifier, tagLookup, limit, options) => {
    const [extras, ...others] = generateCustomisationSections(
      ['addModifier', 'extraModifier'],
      { id: 1, name: 'Product', price: 1, addModifier, extraModifier },
      { id: 1, name: 'Category', modifierLookup: modifiers, tagLookup },
      'AU',
    );
    // Both lists feed one section, so nothing may be left over.
    expect(others).toEqual([]);
    expect(extras).toMatchObject({
      maximumSelection: limit,
      subTitle: `Add up to ${limit} extras`,
    });
    expect(extras.data?.map(({ element }) => element.id)).toEqual(options);
  });

  // The modifier costs 1 in the lookup, but leaving an ingredient out shows a price of 0.
  test('removals are free and unlimited', () => {
    const [removals] = generateCustomisationSections(
      ['removeModifier'],
      { id: 1, name: 'Product', price: 1, removeModifier: [2] },
      { id: 1, name: 'Category', modifierLookup: modifiers },
      'AU',
    );
    expect(removals).toMatchObject({ maximumSelection: undefined, subTitle: undefined });
    expect(removals.data?.[0].element.price).toBe(0);
  });
});

// The size section is cut off first, leaving the drink's own groups. The expected array must match
// in length as well, so an additional section would fail the test.
test('hot-drink groups say how many to choose', () => {
  const sections = sectionsOf(categoryOf(1701), { Size: ['Large'] }).slice(1);
  expect(sections).toMatchObject([
    { id: 'Milk', title: 'MILK', isRequired: true, isMultiple: false, subTitle: 'Required' },
    { id: 'Sweetener', isRequired: false, isMultiple: true, maximumSelection: 1 },
    { id: 'Syrup', isRequired: false, data: [] },
    { id: 'extras' },
    { id: 'removeIngredient' },
  ]);
  // The syrups sit in the combined data while the plain data of that section is empty.
  const { combinedData } = sections[2];
  expect(combinedData?.combinedModifierTypes.map(({ element }) => element.name)).toEqual([
    'Vanilla',
    'Caramel',
  ]);
});

test('switches move to the last of the required sections that lead the list', () => {
  const option = (id: number, controlType?: string) => ({
    element: { id, name: `Option ${id}`, controlType },
    disabled: false,
  });
  const section = (id: string, isRequired: boolean, data = [option(0)]) => ({
    id,
    title: id,
    isRequired,
    data,
  });
  const switches = [option(1, 'InvertedToggle'), option(2, 'InvertedToggle')];
  // Built afresh on each call because the function under test changes the sections it is given. A
  // shared object would reach the second check with its switches already gone.
  const removals = () => section('removeIngredient', false, [...switches, option(3)]);
  const leading = [section('Filling', true), section('Size', true)];

  const moved = extractRevertedToggleModifierToRequiredSection([
    ...leading,
    removals(),
    section('Drink', true),
  ]);
  // Size is the last required section before the first optional one, so it receives the switches.
  // Drink is required too, but it comes after the removals and must stay untouched.
  expect(moved[1]).toMatchObject({ id: 'Size', revertedToggleData: switches });
  expect(moved[2].data).toEqual([option(3)]);
  expect(moved[3]).not.toHaveProperty('revertedToggleData');

  // With no required section in front, the switches have nowhere to go and all three options
  // remain removals.
  const [kept] = extractRevertedToggleModifierToRequiredSection([removals()]);
  expect(kept.data).toHaveLength(3);
});

test('the simple sheet keeps its switches between products that share them', () => {
  const category: MenuCategory = {
    id: 1,
    name: 'Fries',
    modifierLookup: [5, 6, 7].map((id) => ({ id, name: `Salt ${id}`, price: 0 })),
  };
  // Modifiers 5 and 6 are offered and 6 is passed as removed, so the switches start as on and off.
  const current = setToggleData(category, undefined, [5, 6], [6]);
  expect(current?.map(({ value }) => value)).toEqual([true, false]);
  // The same ids give undefined, which means that there is nothing to replace and the current
  // switches stay. With 7 in place of 6, a new set comes back with both switches on. An empty list
  // gives undefined as well.
  expect(setToggleData(category, current, [5, 6])).toBeUndefined();
  expect(setToggleData(category, current, [5, 7])?.map(({ value }) => value)).toEqual([true, true]);
  expect(setToggleData(category, current, [])).toBeUndefined();
});

// Each product carries a size tag and a second tag of another type. The label has to come from the
// size, although both products share the name Chips.
it('names the sizes of a simple product by their size, not by what labels them', () => {
  const tag = (tagId: number, type: string, value: string) => ({ tagId, type, value });
  const product = (id: number, tags: number[]) => ({ id, name: 'Chips', price: id, tags });
  const options = getSimpleCustomisableProductOptions({
    id: 1,
    name: 'Chips',
    tagLookup: [tag(1, 'Size', 'Small'), tag(2, 'Size', 'Large'), tag(3, 'FeaturedType', 'NEW')],
    products: [product(4, [1, 3]), product(6, [2, 3])],
  } as MenuCategory);
  expect(options.map(({ element }) => [element.label, element.id])).toEqual([
    ['Small', 4],
    ['Large', 6],
  ]);
});
