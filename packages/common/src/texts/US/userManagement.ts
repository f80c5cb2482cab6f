/*
 * The Australian account texts with American words for phone and date, many of them about
 * verifying a cell number.
 */
import { userManagement as au } from '../AU/userManagement';

/**
 * The added type makes `passwordDescFive` a known key of this table, and so of `TextKey`, whether
 * or not the Australian table has it.
 */
export const userManagement: typeof au & { passwordDescFive: string } = {
  ...au,
  mobileLabel: 'Cell Number',
  birthdayFormat: 'MM / DD / YYYY',
  phoneError: 'Incorrect cell number.',
  mobileNoPlaceHolder: 'Enter your cell number',
  passwordDescFive: 'No white space',
  existingVerifyModalTitle: 'PLEASE VERIFY YOUR CELL NUMBER',
  existingVerifyModalDescription:
    'We have not yet verified your cell number. To remain logged in as a VORLA member you will need to select continue and verify your cell.',
  existingVerifyMobileModalDescription:
    'We have not yet verified your cell number. To remain logged in as a VORLA member you will need to verify your cell.',
  existingVerifyRegisterErrorLabel: 'Please verify your cell number',
  existingVerifySuccessToastMessage: 'Congratulations! Your cell number has been verified. ',
};
