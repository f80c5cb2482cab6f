/*
 * Checks the line count for modifiers, repeated parts and parts with identifying tags.
 */
import type { CartItemModel } from '../../domain/types/cart';
import { getProductIngridientsAmount } from './cartLineLength';

it('counts the lines that a cart line shows', () => {
  const cheese = { id: 1, name: 'Cheese', price: 1 };
  const line: CartItemModel = { productId: 1, posPlu: 'A', quantity: 1, unitPrice: 1, price: 1 };
  const changed = { ...line, removeModifier: [cheese], addModifier: [cheese, cheese] };
  expect(getProductIngridientsAmount(changed)).toBe(3);
  // The two equal parts are combined, so they count as one line.
  expect(getProductIngridientsAmount({ ...line, parts: [line, { ...line }] })).toBe(1);

  const tagLookup = [
    { tagId: 1, type: 'ProductType', value: 'Latte', tagDisplayOrder: 1 },
    { tagId: 2, type: 'Size', value: 'Large', tagDisplayOrder: 1 },
  ];
  const latte = { ...line, removeModifier: [cheese], tags: [1, 2], tagLookup };
  // One line for the part, one for its identifiers and one for the removed cheese make 3.
  expect(getProductIngridientsAmount({ ...line, parts: [latte], tagLookup })).toBe(3);
});
