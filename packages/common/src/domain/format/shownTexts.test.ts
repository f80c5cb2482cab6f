/*
 * Pins the texts and the bar width that the app shows. Each case calls one formatter directly and
 * compares the exact result, so no region or clock has to be set up first.
 */
import { buildFullAddress } from './address';
import { extractPathFromUrl } from './links';
import { calculateVorlaPercentageBar, formatCardNumber } from './loyaltyCard';
import { formatLoyaltyDollars } from './prices';

const home = {
  name: 'Home',
  suiteAndFloor: 'Unit 3',
  addressLine1: '10 Main St',
  city: 'Springfield',
  state: 'NSW',
  postCode: '2000',
};

it.each([
  [home, undefined, 'Home, Unit 3/10 Main St, Springfield NSW 2000'],
  [{ ...home, name: '', suiteAndFloor: '' }, undefined, '10 Main St, Springfield NSW 2000'],
  [home, { businessName: '' }, 'Unit 3/10 Main St, Springfield NSW 2000'],
  [{ city: 'Springfield' }, undefined, 'Springfield'],
  [null, undefined, undefined],
])('writes an address as one line', (address, overrides, line) =>
  expect(buildFullAddress(address, overrides)).toBe(line),
);

it.each([
  [10, '10'],
  [10.1, '10.10'],
  [0.25, '0.25'],
  [-1, '0'],
  [undefined, '0'],
])('writes %s loyalty dollars as %s', (amount, text) =>
  expect(formatLoyaltyDollars(amount)).toBe(text),
);

// Separators are dropped before grouping, so a hyphen and uneven spacing give the same groups; the
// last group may be shorter than four.
it('groups the card number', () => {
  expect(formatCardNumber('6014-3500 00000001')).toBe('6014 3500 0000 0001');
  expect(formatCardNumber('123456789')).toBe('1234 5678 9');
});

// With a maximum of 200, 50 points fill 50 / 200 * 300 = 75 and 400 points fill 600, uncapped; a
// maximum of 0 gives 0 instead of a division by zero.
it.each([
  [200, 300, 50, 75],
  [200, 300, 400, 600],
  [0, 300, 50, 0],
])('fills the progress bar', (maximum, width, points, filled) =>
  expect(calculateVorlaPercentageBar(maximum, width, points)).toBe(filled),
);

it('takes the path out of an app link', () => {
  expect(extractPathFromUrl('dedori://Menu?storeId=12')).toBe('Menu?storeId=12');
  expect(extractPathFromUrl('Menu')).toBe('');
});
