/*
 * Checks what the minus button of a cart line does when the line is merchandise or refused. Each
 * test passes only the props it needs, hence the casts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import { CartItem, type CartItemProps } from './CartItem';

it('lets merchandise be taken out of the cart, but no more of it be added', () => {
  const deleteItem = jest.fn();
  const cartItem = { name: 'Tote Bag', category: 'Merchandise', quantity: 1, price: 15 };
  const props = { index: 2, cartItem: cartItem as CartItemModel, deleteItem };
  render(<CartItem {...(props as Partial<CartItemProps> as CartItemProps)} />);
  // Merchandise has no plus button, and at a quantity of 1 the minus button deletes the line by
  // its index.
  expect(screen.queryByLabelText('IncreaseQuantityBy1')).toBeNull();
  fireEvent.press(screen.getByLabelText('DecreaseQuantityBy1'));
  expect(deleteItem).toHaveBeenCalledWith(2);
});

// With 15 refused dishes, one press deletes the whole line; if the order is merely too large, it
// lowers the quantity to 14 instead.
it.each([
  ['only be taken out', false, [], 1],
  ['also get less when the order is too large', true, [[0, 14]], 0],
])('lets a refused dish %s', (_, isOrderTooLarge, changes, deletions) => {
  const [updateCartItemQuantity, deleteItem] = [jest.fn(), jest.fn()];
  const cartItem = { name: 'Cola', quantity: 15, price: 0, isValid: false } as CartItemModel;
  const props = { index: 0, cartItem, isOrderTooLarge, updateCartItemQuantity, deleteItem };
  render(<CartItem {...(props as Partial<CartItemProps> as CartItemProps)} />);
  fireEvent.press(screen.getByLabelText('DecreaseQuantityBy1'));
  expect(updateCartItemQuantity.mock.calls).toEqual(changes);
  expect(deleteItem).toHaveBeenCalledTimes(deletions);
});
