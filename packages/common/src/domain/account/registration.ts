import {
  internationalNumber,
  isInternationalNumber,
  parseMobileNumber,
  validatePhone,
} from '../format/phone';
import type { Region } from '../region';
import type { ApiErrorResponse } from '../types/error';
import type { CurrentUser, SocialUser } from '../types/user';

export const invalidMobileNumberException = 'InvalidMobileNumberException';

export const registrationBasicCheck = (
  firstName: string,
  lastName: string,
  email: string,
  password: string,
  confirmPassword: string,
  mobileNumber: string,
) => [firstName, lastName, email, password, confirmPassword, mobileNumber].every(Boolean);

/** Phone keyboards add a blank after each word. */
export const trimmedNames = (names: { firstName: string; lastName: string }) => ({
  firstName: names.firstName.trim(),
  lastName: names.lastName.trim(),
});

/**
 * A number that starts with "+" is sent as it was typed. In all others the back end refuses the
 * blanks, hyphens and brackets that customers type between the digits.
 */
export const getMobileNumberWithDialCode = (typed: string, region: Region) => {
  if (isInternationalNumber(typed)) return typed;
  const digits = typed.replace(/[\s().-]/g, '');
  return (
    internationalNumber(digits, region) ??
    parseMobileNumber(digits, validatePhone(digits, region).region)
  );
};

export const isInvalidMobileNumberException = (error?: ApiErrorResponse) =>
  error?.title === invalidMobileNumberException;

/** The error that the sign-up form shows above its fields; the phone field shows its own. */
export const getRegistrationError = (
  isCodeDialogOpen: boolean,
  isMobileVerified: boolean,
  codeError?: ApiErrorResponse,
  registerError?: ApiErrorResponse,
) => {
  if (isCodeDialogOpen) return undefined;
  const isCodeErrorHidden =
    isMobileVerified || !codeError || isInvalidMobileNumberException(codeError);
  return isCodeErrorHidden ? registerError : codeError;
};

export const mapSocialRegisterResponseToCurrentUser = (user: SocialUser): CurrentUser => ({
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  phoneNumber: '',
  verifiedEmail: user.verifiedEmail,
  verifiedMobileNumber: user.verifiedMobileNumber,
  expiry: user.expiry,
  userName: user.userName,
  referralLink: user.referralLink,
  accessToken: user.accessToken || user.signupProgressToken || '',
  refreshToken: user.refreshToken || user.signupProgressToken || '',
  registrationComplete: (user.registrationComplete ?? user.isExistingAccount) ? 'true' : undefined,
  cardNumber: String(user.cardNumber ?? ''),
});

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
const pick = (characters: string) => characters[Math.floor(Math.random() * characters.length)];

/** Fills the hidden password fields of a social sign-up. It is never sent and protects nothing. */
export const generateTmpPwd = () =>
  Array.from(
    { length: 8 },
    () => pick(alphabet) + pick(alphabet.toLowerCase()) + pick('0123456789'),
  ).join('');
