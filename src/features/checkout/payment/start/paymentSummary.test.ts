import { locales, setRegion } from '@zor/common/domain/region';
import type { OrderResponse } from '@zor/common/domain/types/order';

import { paymentSummary } from './paymentSummary';

afterEach(() => setRegion(locales.AU));

const order: OrderResponse = {
  orderId: 'o-1',
  delivery: { fee: 4.5 },
  basket: {
    basketItems: [{ id: 1, name: 'Burrito', quantity: 2, price: 26 }],
    surcharges: [{ name: 'Holiday surcharge', amount: 1.3, surchargePercentage: 5 }],
    discountAmount: 0,
    basketValue: 26,
    subtotal: 28.8,
    salesTax: 2.56,
    taxRate: 8.875,
    total: 31.36,
  },
};
const lines = [
  ['2 x Burrito', '26.00'],
  ['Delivery Fee', '4.50'],
  ['ZOR Dollars', '-3.00'],
  ['Holiday surcharge', '1.30'],
];

it('lists what makes the total, with the tax where prices exclude it', () => {
  const summary = () => paymentSummary(order, 3).map(({ title, value }) => [title, value]);
  expect(summary()).toEqual(lines);
  setRegion(locales.US);
  expect(summary()).toEqual([...lines, ['Subtotal', '28.80'], ['Sales Tax 8.875%', '2.56']]);
});
