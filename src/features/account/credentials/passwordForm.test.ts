/*
 * Checks which error findPasswordError gives for a form, and so the order in which it tries its
 * rules.
 */
import { UpdatePasswordType } from '@zor/common/domain/account/constants';

import { findPasswordError } from './passwordForm';

const { change, set } = UpdatePasswordType;
const format = 'UserManagement:passwordFormatError';
const same = 'UserManagement:passwordSameError';
const match = 'LoginRegistration:passwordMatchError';

// The first row breaks several rules at once: the old password has a space and the new ones
// differ, yet just the space is reported. In the fourth row 'Passw0r' is repeated correctly, so
// its format is what fails.
it.each([
  [change, 'Old pass1', 'new', 'other', { currentPassword: format }],
  [change, 'Passw0rd1', 'Passw0rd1', 'other', { newPassword: same }],
  [change, 'Passw0rd1', 'Passw0rd2', 'Passw0rd3', { confirmPassword: match }],
  [change, 'Passw0rd1', 'Passw0r', 'Passw0r', { newPassword: format }],
  [change, 'Passw0rd1', 'Passw0rd2', 'Passw0rd2', {}],
  [set, '', 'Passw0rd2', 'Passw0rd3', { confirmPassword: match }],
  [set, '', 'Passw0rd2', 'Passw0rd2', {}],
])(
  'type %i, %j to %j, repeated as %j: %j',
  (type, currentPassword, newPassword, confirmPassword, errors) => {
    const form = { currentPassword, newPassword, confirmPassword };
    expect(findPasswordError(type, form)).toEqual(errors);
  },
);
