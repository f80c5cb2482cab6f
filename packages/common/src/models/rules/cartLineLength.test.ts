import type { CartItemModel } from '../../domain/types/cart';
import { getProductIngridientsAmount } from './cartLineLength';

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

it('counts the lines that a cart line shows', () => {
  const modifier = { id: 1, name: 'Cheese', price: 1 };
  const burrito = { ...part('A', [1]), addModifier: [modifier, modifier] };
  expect(getProductIngridientsAmount(burrito)).toBe(3);
  expect(getProductIngridientsAmount({ ...part(), parts: [part('A'), part('A')] })).toBe(1);

  const lookup = [tag(1, 'ProductType', 'Latte'), tag(2, 'Size', 'Large')];
  const latte = { ...part('A', [1]), tags: [1, 2], tagLookup: lookup };
  expect(getProductIngridientsAmount({ ...part(), parts: [latte], tagLookup: lookup })).toBe(3);
});
