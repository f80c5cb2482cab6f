/*
 * Runs the product sheets from opening to cart: each test opens a product by id, works the
 * controls by their labels and compares the cart's items.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { EditMode } from '@zor/common/domain/product/constants';

import { press, startProductScreens } from '../../../../test/openProduct';

const SMALL_FRIES = 2401;
const LARGE_FRIES = 2402;
/**
 * A button without an accessibilityState counts as enabled; a missing button makes getByLabelText
 * throw.
 */
const isAddEnabled = () =>
  !screen.getByLabelText('PrimaryAddItemToCartButton').props.accessibilityState?.disabled;

it('adds a plain product once, however often the button is pressed', async () => {
  const { open, items, route } = startProductScreens();
  await open(2504);
  expect(screen.getByText('Cola')).toBeTruthy();
  await press('IncreaseQuantityBy1');
  expect(screen.getByText('$9.00')).toBeTruthy();

  const button = screen.getByLabelText('PrimaryAddItemToCartButton');
  // Both presses share one act, so the second comes before the first one's updates are flushed.
  // One line of 2 × 4.50 = 9 shows that it added nothing.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(items()).toMatchObject([{ productId: 2504, quantity: 2, unitPrice: 4.5, price: 9 }]);
  expect(route()).toBe('Menu');
});

it('adds a size with its removals and opens the line again as it was chosen', async () => {
  const { open, items } = startProductScreens();
  await open(SMALL_FRIES);
  expect(isAddEnabled()).toBe(false);

  const setSalt = (isKept: boolean) =>
    act(
      async () =>
        void fireEvent(screen.getByLabelText('SimpleProductSpiceSwitch'), 'valueChange', isKept),
    );
  await press(`${SMALL_FRIES}RadioItem`);
  // Salt is taken out while the small size is chosen and must still be out after the change to the
  // large one.
  await setSalt(false);
  await press(`${LARGE_FRIES}RadioItem`);
  await press('IncreaseQuantityBy1');
  await press('PrimaryAddItemToCartButton');
  const [line] = items();
  expect(line).toMatchObject({ productId: LARGE_FRIES, quantity: 2, price: 12 });
  expect(line.removeModifier).toMatchObject([{ name: 'Salt' }]);

  // Opened by the small size's id although the line holds the large one: saving untouched must
  // return an equal line, so the line decides what is chosen.
  await open(SMALL_FRIES, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: line, index: 0 });
  await press('PrimaryUpdateItemToCartButton');
  expect(items()).toEqual([line]);

  await open(SMALL_FRIES, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: line, index: 0 });
  await setSalt(true);
  await press('PrimaryUpdateItemToCartButton');
  // Keeping the salt again leaves an empty list, not a missing field.
  expect(items()).toEqual([{ ...line, removeModifier: [] }]);
});

it('offers to leave out what the chosen size holds, and forgets no removal on the way', async () => {
  const { open, items } = startProductScreens();
  await open(2721);
  const switches = () => screen.queryAllByLabelText('SimpleProductSpiceSwitch');
  await press('2721RadioItem');
  await act(async () => void fireEvent(switches()[0], 'valueChange', false));
  // This size has no switches, yet the removal made before it must be back with the next size.
  await press('2723RadioItem');
  expect(switches()).toHaveLength(0);
  await press('2722RadioItem');
  expect(switches()).toHaveLength(2);
  await press('PrimaryAddItemToCartButton');
  expect(items()[0].removeModifier).toMatchObject([{ name: 'Salt' }]);
});
