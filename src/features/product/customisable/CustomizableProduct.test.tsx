/*
 * Runs the customisable product screen against a real store and menu and checks what reaches the
 * cart. The tests cover required choices, double presses, reopening a cart line, switching
 * products and the removal lists. Most open a product by id, press controls by label and then read
 * the cart; those that edit put the line in the cart first, because saving replaces a line that is
 * already there.
 */
import { act, screen } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { getCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { findMenuNode } from '@zor/common/domain/menu/menuNode';
import { generateCreateOrderItemPayload } from '@zor/common/domain/order/orderPayload';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MultiPart } from '@zor/common/domain/types/menu';

import { press, startProductScreens } from '../../../../test/openProduct';
import { categoryOf, sampleCart } from '../../../../test/sampleCart';

const BURRITOS = 2001;
const BOWLS = 2021;
const KIDS_MEAL = 2221;
const KIDS_BURRITO = 3311;
const CHICKEN_BITES = 2421;
const REGULAR_MEAL = 2301;
const FRIES = 4001;
const FLAT_WHITE_GROUP = 'MakeItAMealSection-Customisable-ChildItem-0';

/**
 * Blanks vuviGUID on lines and their parts, so that two payloads can be compared by their choices
 * alone.
 */
const ordered = (lines: CartItemModel[]) =>
  generateCreateOrderItemPayload(lines).map((line) => ({
    ...line,
    vuviGUID: undefined,
    parts: line.parts?.map((part) => ({ ...part, vuviGUID: undefined })),
  }));

/**
 * Calls the same handler twice within one act, before a new render can replace or disable it. Two
 * separate presses would not show whether a repeated press is ignored.
 */
const doublePress = (label: string) =>
  act(async () => {
    const { onClick } = screen.getByLabelText(label).props;
    onClick();
    onClick();
  });

it('points out what is missing and adds a burrito with its meal once', async () => {
  const { open, items, store, route } = startProductScreens();
  await open(BURRITOS);
  await press('PrimaryAddItemToCartButton');
  // Nothing has been chosen yet, so the press must not add a line.
  expect(items()).toEqual([]);

  await press(`${REGULAR_MEAL}RadioItem`);
  await press('ChickenRadioItem');
  await press('LargeRadioItem');
  await press('Guacamole');
  await press(`${FRIES}RadioItem`);
  // The fries are chosen but the meal's drink is not, so the message stays.
  expect(screen.getByText('MAKE REQUIRED SELECTIONS')).toBeTruthy();

  // A double press must open the drink's screen once, or the later presses would land on the wrong
  // screen.
  await doublePress(FLAT_WHITE_GROUP);
  await press('RegularRadioItem');
  await press('Oat');
  await press('PrimaryUpdateItemToCartButton');
  expect(screen.getByText('$25.80')).toBeTruthy();

  // Two presses have to give one line and one return to the menu.
  await doublePress('PrimaryAddItemToCartButton');
  expect(route()).toBe('Menu');
  expect(store.getState().order.shouldUpdateOrder).toBe(true);
  expect(items()).toHaveLength(1);
  // The meal is stored in vuviItem, with the fries and the drink as its parts in that order.
  expect(items()[0].vuviItem?.parts?.map(({ productId }) => productId)).toEqual([FRIES, 4007]);
});

// Opens a ready-made line for editing and saves it untouched. Equal payloads show that every
// choice was read back from the line and none was lost or added.
it.each([
  ['a burrito with a meal', 'customised', 2002],
  ['a hot drink', 'hotDrink', 1701],
  ['a kids meal', 'kidsMeal', KIDS_MEAL],
] as const)('opens %s again with exactly its choices', async (_, kind, id) => {
  const { open, items, store, menu } = startProductScreens();
  const line = sampleCart(menu)[kind];
  store.dispatch(cartActions.addItemToCart({ cartItems: [line] }));
  await open(id, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: line, index: 0 });
  await press('PrimaryUpdateItemToCartButton');
  expect(ordered(items())).toEqual(ordered([line]));
});

it('keeps both meals of a kids burrito, which counts once beside them', async () => {
  const { open, items, store, menu } = startProductScreens();
  const { customised } = sampleCart(menu);
  const category = categoryOf(menu, KIDS_BURRITO);
  const meal = findMenuNode(menu, REGULAR_MEAL) as MultiPart;
  const { parts } = customised.vuviItem!;
  // Built with two meals. The line itself counts 1 and its vuviItem counts 2, and saving must not
  // level the two numbers.
  const [line] = getCartItem({ Filling: ['Chicken'] }, category, 2, meal, {}, {}, 2, parts)!;
  store.dispatch(cartActions.addItemToCart({ cartItems: [line] }));
  await open(KIDS_BURRITO, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: line, index: 0 });
  await press('PrimaryUpdateItemToCartButton');
  expect(items()).toMatchObject([{ quantity: 1, vuviItem: { quantity: 2 } }]);
});

// The second product opens without leaving the first, so choices left in the screen's state would
// show up here.
it('starts afresh when another product is opened in it', async () => {
  const { open } = startProductScreens();
  await open(BURRITOS);
  await press('0RadioItem');
  await press('ChickenRadioItem');
  await open(BOWLS);
  expect(screen.getByText('SELECT A MEAL OR AN ITEM')).toBeTruthy();
  await press('0RadioItem');
  // The only checked radio is the one just pressed; the burrito's meal and Chicken are gone.
  expect(screen.queryAllByRole('radio', { checked: true })).toHaveLength(1);
});

// The removable ingredient has a switch of its own, so a separate removal section would offer it
// twice.
it('shows no list of removals when a switch is all that can be removed', async () => {
  const { open } = startProductScreens();
  await open(CHICKEN_BITES);
  await press('MildRadioItem');
  await press('4 PackRadioItem');
  expect(screen.getByLabelText('525RevertedToggle')).toBeTruthy();
  expect(screen.queryByText('REMOVE INGREDIENT')).toBeNull();
});

// The index given on opening can be outdated by the time of saving, so the edited line has to be
// found in the cart as it is then.
it('saves an edited line where it stands by then', async () => {
  const { open, items, store, menu } = startProductScreens();
  const { hotDrink, plain } = sampleCart(menu);
  store.dispatch(cartActions.addItemToCart({ cartItems: [hotDrink, plain] }));
  await open(1701, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: hotDrink, index: 0 });
  // Swaps the lines while the screen is open: the hot drink moves from 0 to 1.
  await act(async () => {
    store.dispatch(cartActions.updateCart({ items: [plain, hotDrink] }));
  });
  await press('LargeRadioItem');
  await press('PrimaryUpdateItemToCartButton');
  // The large size turns 1701 into 1702 at its new place. Saving at index 0 would have overwritten
  // the plain line instead.
  expect(items().map(({ productId }) => productId)).toEqual([plain.productId, 1702]);
});

it('sells a product that has a label or lacks the size of the others', async () => {
  const { open, items } = startProductScreens();
  // Fish is added without pressing a size, so a missing size choice must not block it. Both
  // products go into the same cart, one after the other.
  for (const choices of [['Chicken', 'Large'], ['Fish']]) {
    await open(2701);
    for (const choice of choices) await press(`${choice}RadioItem`);
    await press('Rice');
    await press('PrimaryAddItemToCartButton');
  }
  expect(items()).toMatchObject([
    { productId: 2702, price: 17.5 },
    { productId: 2703, price: 18.5 },
  ]);
});

it('saves a hot drink as a favourite only with all that it needs', async () => {
  const { open, store } = startProductScreens();
  // Sets the token status before opening, as for a signed-in user; void drops the value that
  // dispatch returns.
  await act(async () => void store.dispatch(authActions.setTokenStatus(true)));
  await open(1741);
  // Queries the screen anew on each call, since the button's props change as choices are made.
  const isDisabled = () =>
    screen.getAllByLabelText('SecondaryButton')[0].props.accessibilityState?.disabled;
  await press('LargeRadioItem');
  // The size alone is not enough; the button is freed only after the next two choices.
  expect(isDisabled()).toBe(true);
  await press('701RadioItem');
  await press('Cream');
  expect(isDisabled()).toBe(false);
});

// After the listed presses, the name of a removable ingredient must still be on screen. The two
// cases differ in what else takes up space: a meal choice, or a section that allows several.
it.each([
  ['a meal choice', 2711, ['0RadioItem'], 'Coriander'],
  ['a choice of several', 1741, ['LargeRadioItem', '701RadioItem'], 'Cocoa'],
])('leaves room for removals beside %s', async (_, id, choices, name) => {
  const { open } = startProductScreens();
  await open(id);
  for (const choice of choices) await press(choice);
  expect(screen.getByText(name)).toBeTruthy();
});
