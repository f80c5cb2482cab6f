/*
 * Holds the rules of the sign-up form as plain functions over RegistrationDetails, with no state
 * of their own. A typed text goes through changeField into new details, findErrors judges them,
 * and fieldStates joins both into what each input shows. Once a code has been entered, buildSignUp
 * or buildSocialSignUp turns the same details into a request. The region is read at the moment of
 * each call, for the birthday mask and the dial code.
 */
import type {
  RegisterSocialUserRequest,
  RegisterUserRequest,
} from '@zor/common/data/registration/slice';
import {
  getMobileNumberWithDialCode,
  registrationBasicCheck,
  trimmedNames,
} from '@zor/common/domain/account/registration';
import { InputType } from '@zor/common/domain/account/constants';
import { birthdayBuilder } from '@zor/common/domain/format/birthdayMask';
import { validateBirthday } from '@zor/common/domain/format/dates';
import { validatePhone } from '@zor/common/domain/format/phone';
import { isPasswordValid, validateEmail, validateName } from '@zor/common/domain/format/validators';
import { getRegion } from '@zor/common/domain/region';
import type { RegistrationDetails, SocialUser } from '@zor/common/domain/types/user';

import type { DeviceIds } from '../useDeviceIds';

/** Where the text of each field is kept. */
const textKeys = {
  [InputType.EMAIL]: 'emailAddress',
  [InputType.PASSWORD]: 'password',
  [InputType.CONFIRM_PASSWORD]: 'confirmPassword',
  [InputType.FIRST_NAME]: 'firstName',
  [InputType.LAST_NAME]: 'lastName',
  [InputType.PHONE]: 'mobileNumber',
  [InputType.BIRTHDAY]: 'birthday',
} as const satisfies Partial<Record<InputType, keyof RegistrationDetails>>;

export type RegistrationField = keyof typeof textKeys;
/**
 * True marks a fault. A missing entry counts as no fault, since fieldStates turns it into false.
 */
export type FieldErrors = Partial<Record<RegistrationField, boolean>>;

export interface FieldState {
  text: string;
  error: boolean;
}

const fields = Object.keys(textKeys) as RegistrationField[];

export const fieldStates = (details: RegistrationDetails, errors: FieldErrors) =>
  Object.fromEntries(
    fields.map((field) => [field, { text: details[textKeys[field]], error: !!errors[field] }]),
  ) as Record<RegistrationField, FieldState>;

/**
 * Returns new details and leaves the given ones alone. The birthday mask needs the earlier text
 * next to the typed one; other fields are kept exactly as typed, blanks included.
 */
export const changeField = (
  details: RegistrationDetails,
  field: RegistrationField,
  typed: string,
): RegistrationDetails => ({
  ...details,
  [textKeys[field]]:
    field === InputType.BIRTHDAY ? birthdayBuilder(details.birthday, typed, getRegion()) : typed,
});

/**
 * The validators point in different directions: those for e-mail, name and birthday answer true
 * for a fault, so only the password and phone checks are negated. An empty birthday passes.
 * Changing just the password to 'Passw rd1' marks both password fields, as the confirmation no
 * longer equals it.
 */
export const findErrors = (details: RegistrationDetails): FieldErrors => ({
  [InputType.EMAIL]: validateEmail(details.emailAddress),
  [InputType.PASSWORD]: !isPasswordValid(details.password),
  [InputType.CONFIRM_PASSWORD]: details.confirmPassword !== details.password,
  [InputType.FIRST_NAME]: validateName(details.firstName),
  [InputType.LAST_NAME]: validateName(details.lastName),
  [InputType.PHONE]: !validatePhone(details.mobileNumber).isValid,
  [InputType.BIRTHDAY]: !!details.birthday && validateBirthday(details.birthday),
});

/** Whether a next step is near, so that its button may take room from the fields. */
export const isNearlyFilledIn = ({ mobileNumber: _, ...details }: RegistrationDetails) =>
  isFilledIn({ ...details, mobileNumber: 'any' });

/**
 * The birthday is left out because it may stay empty. isNearlyFilledIn passes 'any' as the number,
 * so an empty number does not hold it back.
 */
export const isFilledIn = (details: RegistrationDetails) =>
  registrationBasicCheck(
    details.firstName,
    details.lastName,
    details.emailAddress,
    details.password,
    details.confirmPassword,
    details.mobileNumber,
  );

/**
 * In Australia '0491570156' becomes '+61491570156'.
 */
export const fullMobileNumber = ({ mobileNumber }: RegistrationDetails) =>
  getMobileNumberWithDialCode(mobileNumber, getRegion());

/**
 * The code goes out as a number, so '012345' is sent as 12345 and an empty code would become NaN.
 * Names lose their outer blanks here, not while typing.
 */
export const buildSignUp = (
  details: RegistrationDetails,
  code: string,
  receiveEmails: boolean,
  deviceIds: DeviceIds,
): RegisterUserRequest => ({
  emailAddress: details.emailAddress,
  mobileNumber: fullMobileNumber(details),
  ...trimmedNames(details),
  password: details.password,
  code: Number.parseInt(code, 10),
  receiveEmails,
  dateOfBirth: details.birthday,
  ...deviceIds,
});

/**
 * Unlike buildSignUp, this keeps the code as text with its leading zero, and sends no password,
 * e-mail or birthday.
 */
export const buildSocialSignUp = (
  details: RegistrationDetails,
  code: string,
  { verification, signupProgressToken }: SocialUser,
  deviceIds: DeviceIds,
): RegisterSocialUserRequest => ({
  verificationId: verification?.identifier,
  mobileNumber: fullMobileNumber(details),
  ...trimmedNames(details),
  code,
  signupProgressToken,
  ...deviceIds,
});
