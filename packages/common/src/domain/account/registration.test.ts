/*
 * Checks the sign-up helpers: which form of a typed phone number is sent, which of two errors the
 * form shows, and the pattern of the filler password.
 */
import {
  generateTmpPwd,
  getMobileNumberWithDialCode,
  getRegistrationError,
  invalidMobileNumberException,
} from './registration';

// A leading "+" decides the path: "+61 491.570.156" keeps its blank and dots, while " 0491 570 156
// " is stripped to digits before the dial code goes on.
it.each([
  ['0491570156', 'AU', '+61491570156'],
  ['12125550123', 'US', '+12125550123'],
  ['+442071234567', 'AU', '+442071234567'],
  [' 0491 570 156 ', 'AU', '+61491570156'],
  ['(212) 555-0123', 'US', '+12125550123'],
  ['+61 491.570.156', 'AU', '+61 491.570.156'],
  ['61491570157', 'AU', '+61491570157'],
  ['0011 61 412 345 678', 'AU', '+61412345678'],
] as const)('sends %s typed in %s as %s', (typed, region, sent) => {
  expect(getMobileNumberWithDialCode(typed, region)).toBe(sent);
});

const codeError = { message: 'Wrong code' };
const phoneError = { title: invalidMobileNumberException };
const signUpError = { message: 'Known e-mail address' };

it.each([
  ['nothing while the code is asked for', true, false, codeError, undefined],
  ['the code error', false, false, codeError, codeError],
  ['the sign-up error beside a refused number', false, false, phoneError, signUpError],
  ['the sign-up error once the number is confirmed', false, true, codeError, signUpError],
])('shows %s', (_, isDialogOpen, isVerified, error, shown) => {
  expect(getRegistrationError(isDialogOpen, isVerified, error, signUpError)).toBe(shown);
});

// The text is random, so only its pattern can be checked: eight groups of capital, small letter
// and digit, 24 characters in all.
it('fills the password fields with a text that they accept', () => {
  expect(generateTmpPwd()).toMatch(/^([A-Z][a-z][0-9]){8}$/);
});
