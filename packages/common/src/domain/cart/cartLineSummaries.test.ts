/*
 * Checks how cart lines are summed up for display: the tags that name a variant, the merging of
 * equal parts, the spacing of titles and the lookup on the menu. Small hand-made parts serve the
 * first cases, the sample menu and cart the last.
 */
import { sampleCart } from '../../../../../test/sampleCart';
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { CartItemModel } from '../types/cart';
import {
  checkIfSurroundedByModifiers,
  combineDuplicatedCartItems,
  findIdentifiersWithMenu,
  getIdentifiersFromTags,
} from './cartLineSummaries';

const part = (posPlu?: string, removals: number[] = []): CartItemModel => ({
  productId: 1,
  posPlu,
  quantity: 1,
  unitPrice: 1,
  price: 1,
  removeModifier: removals.map((id) => ({ id, name: 'Salt', price: 0 })),
});
const tag = (tagId: number, type: string, value: string) => ({
  tagId,
  type,
  value,
  tagDisplayOrder: 1,
});

it('reads only the tags that tell a product from its variants', () => {
  const lookup = [tag(1, 'ProductType', 'Burrito'), tag(2, 'Spice Level', 'Hot')];
  // Tag 1 has a type that does not count and tag 3 is missing from the lookup, so both are skipped
  // without an error.
  expect(getIdentifiersFromTags([1, 2, 3], lookup)).toEqual(['Hot']);
  expect(getIdentifiersFromTags(undefined, lookup, true, 'Burrito')).toEqual(['Burrito']);
});

// In the second case the last two parts equal each other but not the first "A", and only the first
// is compared, so nothing merges.
it.each<[string, CartItemModel[], number[]]>([
  ['equal parts', [part('A'), part('A'), part('B'), part('A')], [3, 1]],
  [
    'parts that differ from the first of their kind',
    [part('A'), part('A', [1]), part('A', [1])],
    [1, 1, 1],
  ],
  ['parts without a number', [part(), part()], [1, 1]],
])('counts %s', (_, parts, amounts) => {
  const combined = combineDuplicatedCartItems(parts);
  expect(combined.map(({ amount }) => amount)).toEqual(amounts);
});

it('sets a title apart from modifiers above and below it', () => {
  const plain = part('A');
  const described = { ...part('B'), defaultModifier: [{ id: 1, name: 'Rice', price: 0 }] };
  const combined = [plain, described, plain].map((item) => ({ item, amount: 1 }));
  // The first title stays false although modifiers follow below it: only the part's own lines and
  // those of the part above count.
  expect(
    combined.map(({ item }, index) => checkIfSurroundedByModifiers(combined, item, [], index)),
  ).toEqual([false, true, true]);
});

it('finds the choices of lines and parts on the menu', () => {
  const menu = ConvertMenuStructure(sampleMenu());
  const { customised, plain, kidsMeal, tacos, bundle } = sampleCart(menu);
  const find = (line: CartItemModel, parent?: CartItemModel) =>
    findIdentifiersWithMenu(line, menu, true, parent);

  expect(find(customised)).toEqual(['Chicken', 'Large', 'Burritos']);
  expect(find(plain)).toEqual(['Large']);
  // With a parent, the menu entry is found by the parent's product and the part is then searched
  // inside it; the name added is the part's.
  expect(find(bundle.parts![0], bundle)).toEqual(['Chicken', 'Burrito']);
  expect(find(tacos.parts![0], tacos)).toEqual(['Soft', 'Chicken', 'Taco 1']);
  expect(kidsMeal.parts!.map((item) => find(item, kidsMeal))).toEqual([
    ['Apple Slices'],
    ['Milk'],
    ['Beef', 'Mild'],
  ]);
  const meal = customised.vuviItem!;
  expect(find(meal.parts![1], meal)).toEqual(['Regular Lemonade']);
  // A product that is not on the menu gives an empty list, without even a name.
  expect(find({ ...plain, productId: 99 })).toEqual([]);
});
