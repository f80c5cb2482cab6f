/*
 * Checks the helpers that carry chosen parts of a bundle or meal back into a product screen: which
 * meal is preselected, where one part can be copied, and which options and switches show for it.
 * Cart lines and menu products come from two small builders, so a case spells out just the fields
 * it depends on. The functions run unmocked; callbacks are jest mocks or a local variable, and the
 * results are compared by value.
 */
import type { CartItemModel } from '../types/cart';
import type { MultiPart } from '../types/menu';
import {
  applyAllValidObjects,
  getControlTypeModifiers,
  getExcludedIndexs,
  getPreSelectedMealId,
  getPreselectedVuviOptionsId,
  preselectVuviParts,
} from './chosenParts';
import { EditMode } from './constants';

const line = (productId: number, fields: Partial<CartItemModel> = {}): CartItemModel => ({
  productId,
  quantity: 1,
  unitPrice: 1,
  price: 1,
  ...fields,
});
const product = (id: number, posPlu: string) => ({ id, name: `Product ${id}`, price: 1, posPlu });

// Without a cart line, adding leaves the meal undecided (undefined). Once a line exists, a missing
// `vuviItem` means the item alone and gives 0, so 0 and undefined must stay distinct.
test.each([
  [EditMode.ADD_CART_ITEM, undefined, undefined],
  [EditMode.ADD_CART_ITEM, line(1), 0],
  [EditMode.MODIFY_CART_ITEM, line(1), 0],
  [EditMode.MODIFY_CART_ITEM, line(1, { vuviItem: line(50) }), 50],
])('%s preselects a meal', (editMode, cartItem, mealId) => {
  expect(getPreSelectedMealId({ editMode, cartItem })).toBe(mealId);
});

test('applies a part to the places that are free and offer it', () => {
  // Section C offers its cola through a category and has no direct products, so both sources are
  // searched.
  const bundle: MultiPart = {
    id: 1,
    name: 'Bundle',
    multiPartSection: [
      { name: 'A', products: [product(1, 'cola')] },
      { name: 'B', products: [product(2, 'cola'), product(3, 'water')] },
      {
        name: 'C',
        products: [],
        categories: [{ id: 0, name: 'C', products: [product(4, 'cola')] }],
      },
    ],
  };
  const cola = line(1, { posPlu: 'cola' });
  const targets = (parts: Record<number, CartItemModel | undefined>, current: number) =>
    applyAllValidObjects(bundle, cola, getExcludedIndexs(parts, current)).map(
      ({ index, product: { id } }) => [index, id],
    );
  // Place 0 is both current and filled, so it is excluded; cola is product 2 in section B and
  // product 4 in section C.
  expect(targets({ 0: cola }, 0)).toEqual([
    [1, 2],
    [2, 4],
  ]);
  // A key holding undefined counts as free, yet place 1 is still left out because it is the
  // current one.
  expect(targets({ 0: cola, 1: undefined, 2: cola }, 1)).toEqual([]);
  // A part without a `posPlu` matches nothing, not the products that lack one too.
  expect(applyAllValidObjects(bundle, line(1), [])).toEqual([]);
});

test('hands the chosen meal parts to the screen', () => {
  const sections = ['VUVI', 'Sides', 'Drinks'].map((id) => ({ id, title: id, isRequired: true }));
  let selections: Record<string, number> = { Other: 9 };
  const setRemovals = jest.fn();
  const setParts = jest.fn();
  const onSection = jest.fn();
  const preselect = (presetParts: Record<number, CartItemModel>) =>
    preselectVuviParts(
      sections,
      (update) => (selections = update(selections)),
      setRemovals,
      setParts,
      presetParts,
      [line(7)],
      onSection,
    );

  preselect({});
  expect(setParts).toHaveBeenLastCalledWith([line(7)]);

  const fries = line(1, { removeModifier: [{ id: 5, name: 'Salt', price: 0 }] });
  preselect({ 2: line(2), 1: fries, 8: line(3) });
  // Integer keys are walked in ascending order, so fries at 1 come first although 2 was written
  // first. `Other` survives because each update spreads the earlier selections.
  expect(selections).toEqual({ Other: 9, Sides: 1, Drinks: 2 });
  expect(setRemovals.mock.calls).toEqual([[{ Sides: 5 }]]);
  // Index 8 has no section, so it causes no selection and no `onSection` call, but its part is
  // still handed over.
  expect(setParts).toHaveBeenLastCalledWith([fries, line(2), line(3)]);
  expect(onSection.mock.calls).toEqual([[1], [2]]);
});

test('finds the options that stand for the chosen parts', () => {
  const element = (id: number) => ({ id, name: `Option ${id}` });
  const nachos = { id: 0, name: 'Nachos', products: [product(3, 'nachos')] };
  const options = [
    { element: element(0), disabled: false, categoryElement: nachos },
    { element: element(4), disabled: false },
  ];
  expect(getPreselectedVuviOptionsId(options, [line(4), line(8), line(3)])).toEqual([4, 3]);
});

test('shows the removable ingredients of a part as switches', () => {
  const salt = { id: 5, name: 'Salt', price: 0, tags: [1] };
  const tagLookup = [
    { tagId: 1, type: 'ModifierControlType', value: 'InvertedToggle', tagDisplayOrder: 0 },
  ];
  const section = {
    name: 'Side',
    modifierLookup: [salt, { ...salt, id: 6 }, { ...salt, id: 7, tags: [] }],
    products: [
      { ...product(1, 'fries'), tagLookup, removeModifier: [5, 7] },
      { ...product(2, 'corn'), removeModifier: [5] },
    ],
  };
  // Modifier 6 has the control tag but is not removable from the fries, and 7 is removable but
  // untagged; only 5 meets both conditions.
  expect(getControlTypeModifiers(section, line(1))).toEqual([salt]);
  expect(getControlTypeModifiers(section, line(2))).toBeUndefined();
});
