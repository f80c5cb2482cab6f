/*
 * Checks that a cart line leads back to the choices it was made from. Most lines are built by
 * getCartItem from the sample menu and reloaded with the same category. The burrito and the hot
 * drink are reloaded twice, once as built and once reduced to what the server keeps. Choices are
 * compared without their empty lists.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import { getCartItem } from '../cart/cartItemBuilders';
import { ConvertMenuStructure } from '../menu/convertMenu';
import { findMenuNode } from '../menu/menuNode';
import type { CartItemModel } from '../types/cart';
import type { MenuCategory } from '../types/menu';
import type { CustomizableOptionState } from '../types/product';
import { reloadCustomizableOptionStateFromCartItem } from './reloadCartItem';

const menu = ConvertMenuStructure(sampleMenu());
const categoryOf = (id: number) => findMenuNode(menu, id) as MenuCategory;

/**
 * Takes the first line built for a quantity of 1.
 */
const lineOf = (category: MenuCategory, selection: CustomizableOptionState) => {
  const [line] = getCartItem(selection, category, 1) ?? [];
  return line;
};

/** The server keeps fillings among the modifiers and names modifiers by id, name and price only. */
const throughServer = (line: CartItemModel): CartItemModel => {
  // Merges the given lists and drops all fields but three. The lost tags force the hot drink
  // reload to look them up in the category.
  const plain = (...lists: (keyof CartItemModel)[]) =>
    lists
      .flatMap((list) => (line[list] ?? []) as { id: number; name: string; price: number }[])
      .map(({ id, name, price }) => ({ id, name, price }));
  return {
    productId: line.productId,
    quantity: line.quantity,
    unitPrice: line.unitPrice,
    price: line.price,
    addModifier: plain('addModifier', 'addFilling'),
    extraModifier: plain('extraModifier', 'extraFilling'),
    removeModifier: plain('removeModifier'),
  };
};

/**
 * The reload writes an empty list when a cart list is present but none of its entries fit, while a
 * selection may lack the key altogether; both mean that nothing was chosen.
 */
const nonEmpty = (state: CustomizableOptionState) =>
  Object.fromEntries(Object.entries(state).filter(([, choices]) => choices.length > 0));

test.each([
  [
    'a burrito',
    2001,
    (category: MenuCategory) => {
      // The choices come from the product's own lists, because the reload drops added and extra
      // ids that the product does not offer. A list that is missing gives an empty choice.
      const product = category.products![0];
      return {
        Filling: ['Chicken'],
        Size: ['Regular'],
        extras: [
          ...(product.addModifier ?? []).slice(0, 1),
          ...(product.extraModifier ?? []).slice(0, 1),
        ],
        extraFilling: (product.addFilling ?? product.extraFilling ?? []).slice(0, 1),
        removeIngredient: (product.removeModifier ?? []).slice(0, 1),
      };
    },
  ],
  [
    'a hot drink',
    1701,
    () => ({
      Size: ['Large'],
      Milk: [703],
      Syrup: [712],
      extras: [720],
      removeIngredient: [721],
    }),
  ],
])('%s comes back with every choice', (_, id, choose) => {
  const category = categoryOf(id);
  const selection = choose(category);
  const line = lineOf(category, selection);
  // The copy holds fillings among the modifiers, so it comes back right only if they are sorted by
  // the product's lists.
  for (const reopened of [line, throughServer(line)]) {
    const { customizableOptionState } = reloadCustomizableOptionStateFromCartItem(
      reopened,
      category,
    );
    expect(nonEmpty(customizableOptionState)).toEqual(nonEmpty(selection));
  }
});

test('a label such as "NEW" does not come back as a choice', () => {
  // Written by hand and without modifiers, so whatever comes back stems from the tags of product
  // 2702.
  const line = { productId: 2702, quantity: 1, unitPrice: 17, price: 17 };
  const reloaded = reloadCustomizableOptionStateFromCartItem(line, categoryOf(2701));
  expect(nonEmpty(reloaded.customizableOptionState)).toEqual({
    Filling: ['Chicken'],
    Size: ['Large'],
  });
});

test('a kids meal comes back with its parts', () => {
  const category = categoryOf(2221);
  const meal = category.multiPart![0];
  // The main product's choices and the meal's parts go in separately and have to come back
  // separately: 502 under extras, 4100 and 4101 under their section names.
  const selection = { Filling: ['Beef'], 'Spice Level': ['Mild'], extras: [502] };
  const [line] =
    getCartItem(selection, category, 2, meal, { Snack: 4100, Drink: 4101 }, {}, 2) ?? [];
  const reloaded = reloadCustomizableOptionStateFromCartItem(line, category);
  expect(reloaded.mealCustomizeOptions).toEqual({ Snack: 4100, Drink: 4101 });
  expect(nonEmpty(reloaded.customizableOptionState)).toEqual(selection);
});

test('a product that left the category comes back empty', () => {
  // No product of the category has the id 1, so the reload ends before it reads tags or modifiers.
  const line = { productId: 1, quantity: 1, unitPrice: 1, price: 1 };
  expect(reloadCustomizableOptionStateFromCartItem(line, categoryOf(2001))).toEqual({
    customizableOptionState: {},
    mealCustomizeOptions: {},
    mealRemoveModifierOptions: {},
  });
});
