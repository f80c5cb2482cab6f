/*
 * Holds the rules of the password form without any state: isFilledIn tells whether it can be
 * submitted, findPasswordError what is wrong with it.
 */
import { UpdatePasswordType } from '@zor/common/domain/account/constants';
import { hasWhiteSpace, isPasswordValid } from '@zor/common/domain/format/validators';
import type { TextKey } from '@zor/common/texts';

export interface PasswordForm {
  /** Empty where a first password is set. */
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
}

export type PasswordErrors = Partial<Record<keyof PasswordForm, TextKey>>;

/**
 * Looks for empty fields and nothing else; a single space counts as filled in.
 */
export const isFilledIn = (type: UpdatePasswordType, form: PasswordForm) =>
  !!form.newPassword &&
  !!form.confirmPassword &&
  (type === UpdatePasswordType.set || !!form.currentPassword);

/** The first rule that is broken. */
export const findPasswordError = (
  type: UpdatePasswordType,
  { currentPassword, newPassword, confirmPassword }: PasswordForm,
): PasswordErrors => {
  // A first password has no old one to check or compare with.
  if (type === UpdatePasswordType.change) {
    if (hasWhiteSpace(currentPassword)) {
      return { currentPassword: 'UserManagement:passwordFormatError' };
    }
    if (currentPassword === newPassword) {
      return { newPassword: 'UserManagement:passwordSameError' };
    }
  }
  // Comes before the format check, so 'Passw0r' repeated as 'Passw0rd' is reported as a mismatch,
  // not as a bad format.
  if (newPassword !== confirmPassword) {
    return { confirmPassword: 'LoginRegistration:passwordMatchError' };
  }
  return isPasswordValid(newPassword) ? {} : { newPassword: 'UserManagement:passwordFormatError' };
};
