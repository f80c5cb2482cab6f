/*
 * Works out what cart lines cost, flattens the totals of a server's order into one record and
 * checks a typed amount of dollars to redeem. A line with parts is summed by the same function
 * that sums the cart, so `priceOfLine` and `calculateItemUnitPrice` call each other down the
 * levels. The functions that change a quantity return copies and leave the given line as it was.
 */
import type { TextKey } from '../../texts';
import { sumOfPrices } from '../menu/sumOfPrices';
import { productCustomizationList } from '../product/constants';
import { getRegion, locales } from '../region';
import type { CartItemModel } from '../types/cart';
import type { BasketItem, OrderResponse, OrderTotals } from '../types/order';

// Removals never change a price, whatever the menu says they cost.
const pricedLists = productCustomizationList.filter((list) => list !== 'removeModifier');

/**
 * The sum is for one item; `priceOfLine` multiplies it by the quantity. A missing list counts as
 * empty.
 */
export const getTotalPriceFromCustomizations = (line: CartItemModel): number =>
  pricedLists
    .flatMap((list) => line[list] ?? [])
    .reduce((total, modifier) => total + modifier.price, 0);

/**
 * With priced parts, the line's own unit price and extras are left out, while the extras of its
 * parts count through the recursion. The first part alone decides whether the parts are taken as
 * priced.
 */
const priceOfLine = (line: CartItemModel) => {
  if (!line.parts?.length) {
    return (getTotalPriceFromCustomizations(line) + line.unitPrice) * line.quantity;
  }
  // Parts without a price of their own: only the line's total is known.
  return line.parts[0].unitPrice
    ? calculateItemUnitPrice(line.parts, 0) * line.quantity
    : line.price;
};

const priceOfMeal = ({ vuviItem }: CartItemModel) =>
  vuviItem ? calculateItemUnitPrice(vuviItem.parts ?? [], 0) * vuviItem.quantity : 0;

/** What the lines cost as far as the app can tell; the server has the last word. */
export const calculateItemUnitPrice = (lines: CartItemModel[], startValue: number): number =>
  lines.reduce((total, line) => total + priceOfLine(line) + priceOfMeal(line), startValue);

export const getPriceForNewCartItemQuantity = (
  line: CartItemModel,
  quantity: number,
): CartItemModel => ({
  ...line,
  quantity,
  price: line.unitPrice * quantity,
  ...(line.vuviItem && { vuviItem: getPriceForNewCartItemQuantity(line.vuviItem, quantity) }),
});

/**
 * The price is worked out from the copy, which already holds the new quantity. It includes extras,
 * and `vuviItem` keeps its own quantity, unlike in `getPriceForNewCartItemQuantity`.
 */
export const getCartItemWithUpdatedQuantity = (
  line: CartItemModel,
  quantity: number,
): CartItemModel => {
  const changed = { ...line, quantity };
  return { ...changed, price: calculateItemUnitPrice([changed], 0) };
};

export const getTotalPriceFromCartItems = (lines: CartItemModel[]) => sumOfPrices(lines);
export const getTotalPriceFromBasketItems = (lines: BasketItem[]) => sumOfPrices(lines);

export const displayTax = (region: string, salesTax?: number) =>
  region === locales.US && !!salesTax;

export const isOrderTotalInvalid = (total?: number) => total !== undefined && total < 0;

export const formatOrderResponse = (
  order: OrderResponse | null | undefined,
  region: string = getRegion(),
): OrderTotals => {
  const basket = order?.basket;
  // Null in the two dollar fields means that the order gave no figure, which stays distinct from
  // 0.
  return {
    redeemDollars: order?.zorDollars?.applied ?? null,
    redeemDollarsBalance: order?.loyalty?.actualDollarsBalance ?? null,
    redeemDollarsErrorMessage: order?.zorDollars?.errors?.[0]?.errorDescription,
    basketValue: basket?.basketValue ?? 0,
    total: basket?.total ?? 0,
    totalBeforeDiscount: region === locales.US ? basket?.totalExcl : (basket?.totalIncl ?? 0),
    subtotal: basket?.subtotal ?? 0,
    surcharges: basket?.surcharges ?? [],
    tax: basket?.salesTax ?? 0,
    displayTax: displayTax(region, basket?.salesTax),
    discountAmount: basket?.discountAmount,
  };
};

const toCents = (amount: number) => Number(amount.toFixed(2));

const redeemError = (
  typed: string,
  balance?: number | null,
  amountOwing?: number | null,
): TextKey | '' => {
  // The pattern has to come before `Number`, which would turn an empty text into 0 and also accept
  // "1e3".
  if (!/^[0-9]{1,8}([.][0-9]{1,2})?$/.test(typed)) return 'Loyalty:redeemZORdollarsFormatError';
  const amount = toCents(Number(typed));
  if (amount === 0) return 'Loyalty:redeemZORdollarsAmountError';
  // `!= null` keeps an amount owing of 0 as a limit, so nothing can be redeemed against it.
  if (amountOwing != null && amount > toCents(amountOwing)) {
    return 'Loyalty:redeemZORdollarsUpLimitError';
  }
  if (balance && amount > toCents(balance)) return 'Loyalty:redeemZORdollarsLowLimitError';
  return '';
};

export const validateZORdollarsAmount = (
  typed: string,
  balance?: number | null,
  amountOwing?: number | null,
) => {
  const errMsg = redeemError(typed, balance, amountOwing);
  return { errMsg, isError: errMsg !== '' };
};
