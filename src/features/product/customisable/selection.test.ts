import { AddCategoryTags } from '@zor/common/domain/menu/categoryTags';
import type { MenuProduct, TagLookupEntry } from '@zor/common/domain/types/menu';

import { changeSelection, firstSelection } from './selection';

const tag = (tagId: number, type: string, value: string): TagLookupEntry => ({
  tagId,
  type,
  value,
  tagDisplayOrder: tagId,
});
const product = (id: number, tags: number[], lists: Partial<MenuProduct> = {}): MenuProduct => ({
  id,
  name: `Product ${id}`,
  price: 10,
  tags,
  ...lists,
});
const lists = { addModifier: [1, 2], removeModifier: [3, 4] };
const categoryOf = (products: MenuProduct[], max = 1) =>
  AddCategoryTags({
    id: 1,
    name: 'Bowls',
    tags: [9],
    tagLookup: [
      tag(9, 'TemplateId', 'FF-Bowl'),
      tag(11, 'Filling', 'Chicken'),
      tag(12, 'Filling', 'Fish'),
      tag(21, 'Size', 'Regular'),
      tag(22, 'Size', 'Large'),
      tag(31, 'ModifierControlType', 'InvertedToggle'),
      { ...tag(32, 'MaxSelection', ''), attributes: { selection: { max } } },
    ],
    modifierLookup: [1, 2, 3, 4].map((id) => ({
      id,
      name: `Modifier ${id}`,
      price: 1,
      tags: id === 3 ? [31] : id === 4 ? [32] : [],
    })),
    products,
  });

const bowls = categoryOf([
  product(1, [11, 21], lists),
  product(2, [11, 22], lists),
  product(3, [12, 21], { addModifier: [2] }),
]);
const large = {
  Filling: ['Chicken'],
  Size: ['Large'],
  extras: [1, 2],
  removeIngredient: [3, 4],
};

it('asks again for the size in which the new filling is not sold', () => {
  expect(changeSelection(bowls, large, 'Filling', ['Fish'])).toMatchObject({
    Filling: ['Fish'],
    Size: [],
  });
});

it.each([
  ['all that the other size has too, switches among them', 'Size', 'Regular', [1, 2], [3, 4]],
  ['only what the other filling has', 'Filling', 'Fish', [2], []],
])('keeps %s', (_, key, value, extras, removeIngredient) => {
  const regular = { ...large, Size: ['Regular'] };
  expect(changeSelection(bowls, regular, key, [value])).toEqual({
    ...regular,
    [key]: [value],
    extras,
    removeIngredient,
  });
});

it.each([
  ['one product is decided', [product(1, [11, 21])], true, ['Chicken'], ['Regular']],
  ['one size is decided', [product(1, [11, 21]), product(3, [12, 21])], false, [], ['Regular']],
  ['the meal comes first', [product(1, [11, 21]), product(3, [12, 21])], true, [], []],
])('starts a new line: %s', (_, products, hasMeals, Filling, Size) => {
  expect(firstSelection(categoryOf(products), hasMeals)).toEqual({ Filling, Size });
});

it('edits a dish without a size where all others come in the same one', () => {
  const category = categoryOf([product(1, [11, 21]), product(3, [12])]);
  const line = { productId: 3, name: 'Fish', quantity: 1, unitPrice: 10, price: 10 };
  expect(firstSelection(category, false, line)).toEqual({ Filling: ['Fish'], Size: [] });
});

it.each([
  ['no more extras than the smaller size takes', 1, [1]],
  ['all extras when its limit is 0, which is none', 0, [1, 2]],
])('keeps %s', (_, max, kept) => {
  const sizes = [product(1, [11, 21], { addModifier: [4, 1, 2] }), product(2, [11, 22], lists)];
  const extras = changeSelection(categoryOf(sizes, max), large, 'Size', ['Regular']).extras;
  expect(extras).toEqual(kept);
});
