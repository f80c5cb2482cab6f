/*
 * Pins down the tip arithmetic: rounding to cents, recognising a stored tip, and reading typed
 * text.
 */
import { calculateTip, cleanTipText, initialTip, readTip, TipOptions } from './driverTip';

const options = Object.values(TipOptions);

// 11.25 is 1125 cents, and 10% of it, 112.5, rounds up to 113.
it.each([
  [11.25, TipOptions.TenPercent, 1.13],
  [25, TipOptions.FifteenPercent, 3.75],
  [1.15, TipOptions.TenPercent, 0.12],
  [30, TipOptions.Custom, 0],
])('works out a tip on $%d of %s', (basketValue, option, tip) => {
  expect(calculateTip(basketValue, option)).toBe(tip);
});

// A tip of 0 matches Custom, whose percentage is 0.
it.each([
  ['none', 25, undefined, '10%', 2.5],
  ['a percentage', 25, 3.75, '15%', 3.75],
  ['an amount of its own', 30, 4, 'Custom', 4],
  ['more than the basket', 30, 50, '10%', 3],
  ['a refused tip', 25, 0, 'Custom', 0],
])('starts with %s in the order', (_, basketValue, currentTip, option, amount) => {
  expect(initialTip(options, basketValue, currentTip)).toEqual({ option, amount });
});

// Spaces are dropped, so "4 50" reads as 450 and is capped at 40; a comma ends the number.
it.each([
  ['12.', 12],
  ['1,5', 1],
  ['2.5.', 2.5],
  ['1.2,', 1.2],
  ['', 0],
  ['999', 40],
  ['4 50', 40],
  ['2.499', 2.5],
])('reads the typed tip "%s"', (text, tip) => {
  expect(readTip(text, 40)).toBe(tip);
});

it('ignores a second separator while the tip is typed', () => {
  expect(cleanTipText('$1.2.3')).toBe('1.23');
  expect(cleanTipText('1,2.')).toBe('1,2');
});
