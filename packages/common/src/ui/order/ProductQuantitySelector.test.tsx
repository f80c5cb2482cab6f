/*
 * Presses plus and minus and checks the shown count against the calls that reach the owner.
 * `rerender` plays the owner, which may answer late, with a different count or not at all. The
 * later cases cover which buttons are on, the lowest count and invalid lines.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import {
  ProductQuantitySelector,
  type ProductQuantitySelectorProps,
} from './ProductQuantitySelector';

const setQuantity = jest.fn();
const deleteItem = jest.fn();

/**
 * The props come last, so a test can put its own `setQuantity` in place of the shared mock.
 */
const control = (props: ProductQuantitySelectorProps) => (
  <ProductQuantitySelector setQuantity={setQuantity} {...props} />
);
const plus = () => fireEvent.press(screen.getByLabelText('IncreaseQuantityBy1'));
const minus = () => fireEvent.press(screen.getByLabelText('DecreaseQuantityBy1'));
const count = () => screen.getByLabelText('ProductQuantity').props.children;

beforeEach(() => jest.clearAllMocks());

it('shows a tap at once and reports it once, however late its owner follows', () => {
  render(control({ quantity: 3 }));
  plus();
  expect(count()).toBe(4);
  // A new function with the old quantity: the effect must not run for it, or the count would fall
  // back to 3.
  screen.rerender(control({ quantity: 3, setQuantity: (quantity) => setQuantity(quantity) }));
  expect(count()).toBe(4);
  // The owner catches up at 4, which counts as its own word and is not reported back.
  screen.rerender(control({ quantity: 4 }));
  expect(setQuantity.mock.calls).toEqual([[4]]);
});

// The second tap returns to 3, which `quantity` still says. It is reported because it is compared
// with the 4 told last.
it('reports a tap that is taken back before its owner has followed', () => {
  render(control({ quantity: 3 }));
  plus();
  minus();
  expect(setQuantity.mock.calls).toEqual([[4], [3]]);
});

// Asking for the deletion leaves the count alone and marks no tap, so the next quantity is taken
// over as usual.
it('follows a change from outside, also after a deletion that was called off', () => {
  render(control({ quantity: 1, deleteItem }));
  minus();
  expect(deleteItem).toHaveBeenCalledTimes(1);
  expect(count()).toBe(1);
  screen.rerender(control({ quantity: 3, deleteItem }));
  expect(count()).toBe(3);
  expect(setQuantity).not.toHaveBeenCalled();
});

// The plus is still on, but the tap is undone: the count goes to 4 and straight back to the
// owner's 3.
it('follows its owner while a line is being deleted', () => {
  render(control({ quantity: 3, isCartItemDeletionInProgress: true }));
  plus();
  expect(count()).toBe(3);
  expect(setQuantity).not.toHaveBeenCalled();
});

// An invalid line keeps its minus, which deletes, while loading and `forceDisable` turn both
// buttons off.
it.each<[string, ProductQuantitySelectorProps, { minus: boolean; plus: boolean }]>([
  ['at 1 without a deletion', { quantity: 1 }, { minus: false, plus: true }],
  ['at 1 with a deletion', { quantity: 1, deleteItem }, { minus: true, plus: true }],
  ['on an invalid line', { quantity: 2, deleteItem, isError: true }, { minus: true, plus: false }],
  ['while the order loads', { quantity: 2, getOrderLoading: true }, { minus: false, plus: false }],
  ['when switched off', { quantity: 2, forceDisable: true }, { minus: false, plus: false }],
])('takes the right presses %s', (_, props, expected) => {
  render(control(props));
  const isOn = (label: string) => !screen.getByLabelText(label).props.accessibilityState?.disabled;
  expect({ minus: isOn('DecreaseQuantityBy1'), plus: isOn('IncreaseQuantityBy1') }).toEqual(
    expected,
  );
});

// The count inside stays 0 and the minus is on, but a step to -1 is refused.
it('shows 1 for none, and goes no lower', () => {
  render(control({ quantity: 0 }));
  minus();
  expect(count()).toBe(1);
  expect(setQuantity).not.toHaveBeenCalled();
});

// The minus deletes at 5 as well, without counting down first.
it('only deletes an invalid line', () => {
  render(control({ quantity: 5, deleteItem, isError: true }));
  minus();
  expect(deleteItem).toHaveBeenCalledTimes(1);
  expect(count()).toBe(5);
});
