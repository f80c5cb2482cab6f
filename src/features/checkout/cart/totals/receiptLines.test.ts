/*
 * Checks which lines a receipt gets, in what order and with what sign. Each test lays a few
 * figures over an empty order, so the lines it finds come from those figures alone.
 */
import { type ReceiptFigures, receiptLines, extraLines } from './receiptLines';

/**
 * The optional figures are left out rather than set to 0, since a delivery fee of 0 would already
 * add a line.
 */
const nothing: ReceiptFigures = {
  basketValue: 0,
  total: 0,
  subtotal: 0,
  tax: 0,
  displayTax: false,
  surcharges: [],
  loyaltyBonusPoints: 0,
  loyaltyBonusDollars: 0,
};
const texts = (figures: Partial<ReceiptFigures>) =>
  receiptLines({ ...nothing, ...figures }).map(({ label, amount }) => `${label} ${amount}`);

it('shows only the order value before there is an order', () => {
  expect(texts({})).toEqual(['Order Value $0.00']);
});

it('lists what makes the total in a fixed order', () => {
  const figures: Partial<ReceiptFigures> = {
    basketValue: 40,
    deliveryFee: 0,
    activeReward: 5,
    loyaltyBonusPoints: 25,
    loyaltyBonusDollars: 2.5,
    surcharges: [{ name: 'Sunday 10%', amount: 4, surchargePercentage: 10 }],
    zorDollars: 3,
  };
  expect(texts(figures)).toEqual([
    'Order Value $40.00',
    'Delivery Fee $0.00',
    'Rewards -$5.00',
    'Bonus VORLA Points +25 points',
    'Bonus ZOR Dollars +$2.50',
    'Sunday 10% $4.00',
    'ZOR Dollars -$3.00',
  ]);
});

it('shows the tax only where prices come without it, and the tip', () => {
  // A tax amount alone brings no line; displayTax decides for both the subtotal and the tax.
  expect(extraLines({ ...nothing, subtotal: 10, tax: 0.89 })).toEqual([]);
  const figures = { ...nothing, displayTax: true, subtotal: 10, tax: 0.89, driverTip: 2 };
  // Matching loosely leaves the test ids of the lines unchecked, but a line too many would still
  // fail.
  expect(extraLines(figures)).toMatchObject([
    { label: 'Subtotal', amount: '$10.00' },
    { label: 'Sales Tax', amount: '$0.89' },
    { label: 'Driver Tip', amount: '$2.00' },
  ]);
});
