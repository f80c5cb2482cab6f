import { DateTime } from 'luxon';
import { refuse } from '../http/errors';
import type { World } from '../world';

const REFUSED_NUMBER = '+61491570110';

/** Gives the number without what people and contact cards put between the digits. */
export function checkMobileNumber(typed: string): string {
  const mobile = typed.replace(/[\s()-]/g, '');
  if (/^\+\d{10,14}$/.test(mobile) && mobile !== REFUSED_NUMBER) return mobile;
  return refuse(400, {
    title: 'InvalidMobileNumberException',
    message: 'Please enter a valid mobile number.',
  });
}

/** Codes are compared as whole numbers: some arrive as a number without leading zeros. */
export function checkCode(world: World, code: string | number): void {
  const isCode = /^\d+$/.test(String(code)) && Number(code) === Number(world.settings.code);
  if (!isCode) refuse(400, { message: 'This code is not correct. Please try again.' });
}

/** Turns the app's "31/12/1990" into the plain date that profiles hold. */
export function birthday(dayFirst: string): string {
  if (dayFirst === '') return '';
  const date = DateTime.fromFormat(dayFirst, 'dd/MM/yyyy');
  return date.isValid
    ? date.toFormat('yyyy-MM-dd')
    : refuse(400, { message: 'The date of birth is not a date.' });
}
