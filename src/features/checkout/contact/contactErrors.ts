import { validatePhone } from '@zor/common/domain/format/phone';
import { validateEmail, validateName } from '@zor/common/domain/format/validators';
import type { GuestContact } from '@zor/common/domain/types/user';

/** True for each field that cannot be sent. */
export type ContactErrors = Record<keyof GuestContact, boolean>;

export const noContactErrors: ContactErrors = {
  firstName: false,
  lastName: false,
  phoneNumber: false,
  email: false,
};

export const findContactErrors = (contact: GuestContact): ContactErrors => ({
  firstName: validateName(contact.firstName),
  lastName: validateName(contact.lastName),
  phoneNumber: !validatePhone(contact.phoneNumber).isValid,
  email: validateEmail(contact.email),
});

export const hasContactErrors = (errors: ContactErrors) => Object.values(errors).some(Boolean);
