/*
 * The Australian sign-in texts with American words for phone and date.
 */
import { loginRegistration as au } from '../AU/loginRegistration';

/**
 * Left out of the American table, so `t` falls back to the Australian text for it.
 */
const { passwordDescFive, ...common } = au;

export const loginRegistration: typeof common = {
  ...common,
  phoneLabel: 'Cell Number',
  phonePlaceholder: 'Enter your cell number',
  birthdayLabel: 'Birthday MM/DD/YYYY (Optional)',
  birthdayPlaceholder: 'MM/DD/YYYY',
  phoneError: 'Invalid cell number.',
  verifyMobileTitle: 'VERIFY CELL ',
  verifyMobileLabel:
    'If you don’t receive the code soon, check that your cell number is correct & request a new code.',
};
