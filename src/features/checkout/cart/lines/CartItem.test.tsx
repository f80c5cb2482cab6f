import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import { CartItem, type CartItemProps } from './CartItem';

it('lets merchandise be taken out of the cart, but no more of it be added', () => {
  const deleteItem = jest.fn();
  const cartItem = { name: 'Tote Bag', category: 'Merchandise', quantity: 1, price: 15 };
  const props = { index: 2, cartItem: cartItem as CartItemModel, deleteItem };
  render(<CartItem {...(props as Partial<CartItemProps> as CartItemProps)} />);
  expect(screen.queryByLabelText('IncreaseQuantityBy1')).toBeNull();
  fireEvent.press(screen.getByLabelText('DecreaseQuantityBy1'));
  expect(deleteItem).toHaveBeenCalledWith(2);
});
