/*
 * Checks which totals an order shows, in what order and with what text, and when the payment types
 * appear. Every case starts from one basket and changes only the figures it is about. Rows are
 * compared as joined strings, so identifiers, dividing lines and text sizes are not covered.
 */
import { setRegion } from '@zor/common/domain/region';
import type { OrderBasket } from '@zor/common/domain/types/order';

import { isPaymentTypeShown, type OrderTotalsProps, totalsRows } from './totalsRows';

const basket: OrderBasket = {
  basketItems: [],
  basketValue: 30,
  subtotal: 27.27,
  salesTax: 2.42,
  taxRate: 8.875,
  total: 30,
};
/**
 * The 3 is 10% of the basket's 30. The percentage seen in the expected label is part of the name,
 * as isShowSurchargePercent is not set.
 */
const surcharges = [{ name: 'Sunday 10%', surchargePercentage: 10, amount: 3 }];

interface Totals extends Omit<Partial<OrderTotalsProps>, 'order'> {
  basket?: Partial<OrderBasket>;
}
/**
 * Figures are laid over the shared basket one by one, so a case that changes a discount must also
 * give the total it expects. The region is Australia unless the case names another.
 */
const propsOf = ({ basket: figures, ...props }: Totals): OrderTotalsProps => ({
  locale: 'AU',
  ...props,
  order: { basket: { ...basket, ...figures } },
});

// The region outlives a test, so an American case would otherwise affect those after it.
afterEach(() => setRegion('AU'));

// The loyalty case shows 17, the card's payment, and not the basket's total of 20: 30 + 0 + 2 - 10
// - 5. In the American delivery the subtotal is 30 + 4.99 - 5 = 29.99, and adding 2.66 tax and 3
// tip gives 35.65. Before payment, title case lowers everything but a word's first character; in
// "(incl." that is the bracket, hence the small i.
it.each<[string, Totals, string[]]>([
  ['a plain Australian receipt', {}, ['PAYMENT TOTAL (Incl. GST) $30.00']],
  [
    'an Australian receipt with a surcharge',
    { basket: { surcharges, total: 33 } },
    ['ORDER VALUE (Incl. GST) $30.00', 'SUNDAY 10% $3.00', 'PAYMENT TOTAL $33.00'],
  ],
  [
    'a delivery paid with loyalty dollars and a reward',
    {
      basket: { discountAmount: 5, total: 20 },
      deliveryFee: 0,
      driverTip: 2,
      paymentTypes: [
        { type: 'ZORDOLLAR', amount: 10 },
        { type: 'BRAINTREE', amount: 17 },
      ],
    },
    [
      'ORDER VALUE (Incl. GST) $30.00',
      'DELIVERY FEE $0.00',
      'DRIVER TIP $2.00',
      'ZOR DOLLARS -$10.00',
      'REWARDS -$5.00',
      'PAYMENT TOTAL $17.00',
    ],
  ],
  [
    'an American receipt',
    { locale: 'US' },
    ['SUB TOTAL $27.27', 'SALES TAX 8.875% $2.42', 'PAYMENT TOTAL $30.00'],
  ],
  [
    'an American delivery with a reward, whose subtotal holds both',
    {
      locale: 'US',
      basket: { subtotal: 29.99, discountAmount: 5, salesTax: 2.66, total: 35.65 },
      deliveryFee: 4.99,
      driverTip: 3,
    },
    [
      'DELIVERY FEE $4.99',
      'REWARDS -$5.00',
      'SUB TOTAL $29.99',
      'SALES TAX 8.875% $2.66',
      'DRIVER TIP $3.00',
      'PAYMENT TOTAL $35.65',
    ],
  ],
  ['an order before payment', { isPreCheckoutMode: true }, ['Payment Total (incl. Gst) $30.00']],
  [
    'loyalty dollars about to be redeemed',
    { isPreCheckoutMode: true, zorDollars: 5, basket: { total: 25 } },
    ['Order Value (incl. Gst) $30.00', 'Zor Dollars -$5.00', 'Payment Total $25.00'],
  ],
  ['a reward above the basket', { basket: { total: -4 } }, ['PAYMENT TOTAL (Incl. GST) $0.00']],
])('adds up %s', (_, totals, rows) => {
  setRegion(totals.locale);
  // Filtering drops a missing percentage, so such a row reads as label and amount with a single
  // space between them.
  expect(
    totalsRows(propsOf(totals)).map(({ label, percent, amount }) =>
      [label, percent, amount].filter(Boolean).join(' '),
    ),
  ).toEqual(rows);
});

it('tells how an order was paid, unless a reward paid alone or the money went back', () => {
  const card = { type: 'BRAINTREE', amount: 30 } as const;
  const dollars = { type: 'ZORDOLLAR', amount: 5 } as const;
  const isShown = (totals: Totals, finalisation?: 'FAILED') => {
    const props = propsOf(totals);
    return isPaymentTypeShown({
      ...props,
      order: { ...props.order, orderFinalisationStatus: finalisation },
    });
  };
  // With this discount a single payment hides the payment types, while card plus loyalty dollars
  // makes two and keeps them.
  const rewarded = { discountAmount: 5 };
  expect(isShown({ paymentTypes: [card] })).toBe(true);
  expect(isShown({ paymentTypes: [card, dollars], basket: rewarded })).toBe(true);
  expect(isShown({ paymentTypes: [card], basket: rewarded })).toBe(false);
  expect(isShown({ paymentTypes: [card] }, 'FAILED')).toBe(false);
  // The card alone would be shown on a placed order; checkout mode is what hides it here.
  expect(isShown({ paymentTypes: [card], isPreCheckoutMode: true })).toBe(false);
});
