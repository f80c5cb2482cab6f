import { totals } from './totals';

const amounts = {
  basketValue: 25.8,
  deliveryFee: 4.5,
  surcharges: 1,
  discount: 2,
  dollars: 3,
  tip: 4,
};

it('adds American tax, and then the tip, to what is left to pay', () => {
  expect(totals('US', { ...amounts, tip: 0 })).toMatchObject({
    totalBeforeDiscount: 31.3,
    subtotal: 26.3,
    salesTax: 2.33,
    total: 28.63,
  });
  expect(totals('US', amounts).total).toBe(32.63);
});

it('finds the tax inside Australian prices', () => {
  expect(totals('AU', amounts)).toMatchObject({ subtotal: 23.91, salesTax: 2.39, total: 26.3 });
});
