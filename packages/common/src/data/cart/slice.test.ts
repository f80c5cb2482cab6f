/*
 * Runs actions through the cart reducer from its initial state and checks which lines and chosen
 * parts are left.
 */
import type { CartItemModel } from '../../domain/types/cart';
import { cartActions, cartReducer, initialState } from './slice';

const line = (productId: number, quantity = 1): CartItemModel => ({
  productId,
  quantity,
  unitPrice: 5,
  price: 5 * quantity,
});

/**
 * Applies the actions from left to right, each to the state that the one before it left.
 */
const after = (...actions: Parameters<typeof cartReducer>[1][]) =>
  actions.reduce(cartReducer, initialState);

const quantities = (items: CartItemModel[]) => items.map(({ quantity }) => quantity);

it('appends lines and remembers only the latest source', () => {
  const state = after(
    cartActions.addItemToCart({ cartItems: [line(1)], source: 'Menu' }),
    cartActions.addItemToCart({ cartItems: [line(2), line(3)] }),
  );
  expect(state.items.map(({ productId }) => productId)).toEqual([1, 2, 3]);
  // The second action names no source, which overwrites 'Menu' instead of keeping it.
  expect(state.cartItemSource).toBeUndefined();
});

// The cart starts with products 1, 2 and 2, one of each, so the 9 shows which place was replaced.
// Without an index, product 2 is found at place 1; product 7 gives -1, where there is no line to
// replace.
it.each([
  ['the first line of its product', { cartItem: line(2, 9) }, [1, 9, 1]],
  ['the line at an index', { index: 2, cartItem: line(2, 9) }, [1, 1, 9]],
  ['nothing for an unknown product', { cartItem: line(7, 9) }, [1, 1, 1]],
  ['nothing past the end', { index: 3, cartItem: line(2, 9) }, [1, 1, 1]],
])('replaces %s', (_, change, expected) => {
  const state = after(
    cartActions.addItemToCart({ cartItems: [line(1), line(2), line(2)] }),
    cartActions.updateCartItem(change),
  );
  expect(quantities(state.items)).toEqual(expected);
});

it('counts chosen tacos and meal parts by their keys, but keeps the key of a bundle part', () => {
  const state = after(
    cartActions.updateTacoItem({ index: 0, cartItem: line(1) }),
    cartActions.updateTacoItem({ index: 1, cartItem: line(2) }),
    cartActions.updateTacoItem({ index: 1 }),
    cartActions.updateBundleItem({ index: 1, cartItem: line(2) }),
    cartActions.updateBundleItem({ index: 1 }),
  );
  // Clearing taco part 1 deletes its key and leaves '0'. The bundle part is set to undefined
  // instead, so '1' is still listed.
  expect(Object.keys(state.tacoItem)).toEqual(['0']);
  expect(Object.keys(state.bundleItem)).toEqual(['1']);
});
