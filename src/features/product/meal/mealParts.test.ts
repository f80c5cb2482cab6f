import type { MultiPart } from '@zor/common/domain/types/menu';

import { placeParts } from './mealParts';

const product = (id: number) => ({ id, name: `Product ${id}`, price: 1 });
const meal: MultiPart = {
  id: 1,
  name: 'Meal',
  multiPartSection: [
    { name: 'First drink', products: [product(10), product(11)] },
    {
      name: 'Second drink',
      products: [product(10)],
      categories: [{ id: 0, name: 'Coffee', products: [product(11), product(12)] }],
    },
  ],
};
const line = (productId: number) => ({ productId, quantity: 1, unitPrice: 1, price: 1 });

it.each([
  [
    'parts that both places offer keep their order',
    [11, 10],
    [
      [0, 11],
      [1, 10],
    ],
  ],
  [
    'the same product twice',
    [11, 11],
    [
      [0, 11],
      [1, 11],
    ],
  ],
  ['a part that has left the menu leaves its place open', [99, 12], [[1, 12]]],
  [
    'what belongs to no place, such as the main product, is left out',
    [10, 11, 99],
    [
      [0, 10],
      [1, 11],
    ],
  ],
])('%s', (_, parts, placed) => {
  expect(
    placeParts(meal, parts.map(line)).map(({ index, cartItem }) => [index, cartItem.productId]),
  ).toEqual(placed);
});
