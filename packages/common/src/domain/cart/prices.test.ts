/*
 * Checks the sums of the cart, the change of a quantity, the reading of an order's totals and the
 * limits on redeemed dollars. Small builders supply complete records with default prices, so a
 * case states only the fields that matter to it.
 */
import type { CartItemModel } from '../types/cart';
import type { OrderResponse } from '../types/order';
import {
  calculateItemUnitPrice,
  displayTax,
  formatOrderResponse,
  getCartItemWithUpdatedQuantity,
  getPriceForNewCartItemQuantity,
  isOrderTotalInvalid,
  validateZORdollarsAmount,
} from './prices';

/**
 * The overrides are spread last and nothing is recalculated: `line({ quantity: 2 })` still has a
 * price of 5.
 */
const line = (fields: Partial<CartItemModel> = {}): CartItemModel => ({
  productId: 1,
  quantity: 1,
  unitPrice: 5,
  price: 5,
  ...fields,
});
const modifier = (price: number) => ({ id: 1, name: 'Cheese', price });
const priced = (...prices: number[]) => prices.map((unitPrice) => line({ unitPrice }));

// The 23 is (10 + 1.5) × 2, with the removal left out. The 21 is 5 for the plain line plus (5 + 3)
// × 2. The 12 is the stored price, since the first part has a unit price of 0. The 13 is 5 for the
// line plus (1 + 3) × 2 for its meal.
it.each<[string, CartItemModel[], number]>([
  ['nothing', [], 0],
  [
    'extras, but no removals',
    [
      line({
        unitPrice: 10,
        quantity: 2,
        extraModifier: [modifier(1.5)],
        removeModifier: [modifier(0.5)],
      }),
    ],
    23,
  ],
  [
    'parts by the quantity of their own line only',
    [line(), line({ parts: priced(5, 3), quantity: 2 })],
    21,
  ],
  [
    'the stored price once when parts have none',
    [line({ parts: priced(0, 3), quantity: 3, price: 12 })],
    12,
  ],
  ['no meal without parts', [line({ vuviItem: line() })], 5],
  [
    'a meal by its own quantity',
    [line({ vuviItem: line({ parts: priced(1, 3), quantity: 2 }) })],
    13,
  ],
])('counts %s', (_, lines, total) => {
  expect(calculateItemUnitPrice(lines, 0)).toBe(total);
  expect(calculateItemUnitPrice(lines, 100)).toBe(100 + total);
});

it('reprices a changed quantity by unit price in the cart and with extras in a product screen', () => {
  const burrito = line({ unitPrice: 7.5, addModifier: [modifier(1)] });
  // The modifier of 1 stays out here: 7.5 × 3 is 22.5. The product screen's function counts it:
  // (7.5 + 1) × 3 is 25.5.
  expect(getPriceForNewCartItemQuantity({ ...burrito, vuviItem: line() }, 3)).toMatchObject({
    price: 22.5,
    vuviItem: { quantity: 3, price: 15 },
  });
  expect(getPriceForNewCartItemQuantity(burrito, 3)).not.toHaveProperty('vuviItem');
  expect(getCartItemWithUpdatedQuantity(burrito, 3)).toMatchObject({ quantity: 3, price: 25.5 });
});

it('reads the totals of an order by region', () => {
  const order = {
    basket: { total: -2.5, totalIncl: 11, totalExcl: 10, salesTax: 1 },
    zorDollars: { applied: 5, errors: [{ errorDescription: 'Too much' }] },
  } as OrderResponse;
  expect(formatOrderResponse(order, 'AU')).toMatchObject({
    total: -2.5,
    totalBeforeDiscount: 11,
    displayTax: false,
    redeemDollars: 5,
    redeemDollarsErrorMessage: 'Too much',
  });
  expect(formatOrderResponse(order, 'US')).toMatchObject({
    totalBeforeDiscount: 10,
    displayTax: true,
  });
  expect(formatOrderResponse(undefined, 'AU')).toMatchObject({
    redeemDollars: null,
    redeemDollarsBalance: null,
    total: 0,
    totalBeforeDiscount: 0,
    surcharges: [],
  });
  // Without a basket this field is 0 outside the US but stays undefined for the US.
  expect(formatOrderResponse(null, 'US').totalBeforeDiscount).toBeUndefined();
  expect(displayTax('US', 0)).toBe(false);
  expect([-0.5, 0, undefined].map(isOrderTotalInvalid)).toEqual([true, false, false]);
});

const formatError = 'Loyalty:redeemZORdollarsFormatError';
const upLimit = 'Loyalty:redeemZORdollarsUpLimitError';

it.each<[string, number | undefined, number | undefined, string]>([
  ['12.345', 50, 50, formatError],
  ['1,50', 50, 50, formatError],
  ['.5', 50, 50, formatError],
  ['', 50, 50, formatError],
  ['123456789', 50, 50, formatError],
  ['0.00', 50, 50, 'Loyalty:redeemZORdollarsAmountError'],
  ['10', 50, 9.999, ''],
  ['10', 5, 9.99, upLimit],
  ['10', 50, 0, upLimit],
  ['10', 5, 20, 'Loyalty:redeemZORdollarsLowLimitError'],
  ['10', 0, 20, ''],
  ['10', undefined, undefined, ''],
])('checks %p dollars against the balance %p and the %p owing', (typed, balance, owing, errMsg) => {
  expect(validateZORdollarsAmount(typed, balance, owing)).toEqual({ errMsg, isError: !!errMsg });
});
