/*
 * Tests the pure functions behind the sign-up form, without a screen or a store. findErrors runs
 * against a table of changes to one valid customer, and the two request builders are compared with
 * whole expected objects, so an extra property fails as well. The region is shared module state
 * that decides the dial code.
 */
import { setRegion } from '@zor/common/domain/region';
import type { RegistrationDetails, SocialUser } from '@zor/common/domain/types/user';

import { buildSignUp, buildSocialSignUp, findErrors } from './registrationForm';

// The last test switches to the US, which would otherwise leak into whatever runs after it.
afterEach(() => setRegion('AU'));

const zoe: RegistrationDetails = {
  firstName: 'Zoe',
  lastName: "O'Hart-Lee",
  emailAddress: 'zoe@example.com',
  password: 'Passw0rd1',
  confirmPassword: 'Passw0rd1',
  mobileNumber: '0491570156',
  birthday: '',
  isAccepted: true,
  isSubscribe: true,
};
const ids = { deviceId: 'd-1', oldDeviceId: 'd-0' };
/**
 * The birthday rows expect the year alone to count: somebody born on 31/12 ten years back is
 * accepted though still nine until that day, while 01/01 nine years back is refused.
 */
const thisYear = new Date().getFullYear();

it.each<[Partial<RegistrationDetails>, string[]]>([
  [{}, []],
  [
    { emailAddress: 'zoe@example.com ', firstName: 'Z0e', lastName: '' },
    ['email', 'firstName', 'lastName'],
  ],
  [{ password: 'Passw rd1' }, ['password', 'confirmPassword']],
  [{ password: 'ÄÖÜäöü12', confirmPassword: 'ÄÖÜäöü12' }, ['password']],
  [{ firstName: ' ' }, ['firstName']],
  [{ mobileNumber: '12' }, ['phone']],
  [{ birthday: `31/12/${thisYear - 10}` }, []],
  [{ birthday: `01/01/${thisYear - 9}` }, ['birthday']],
  [{ birthday: '31/02/1990' }, ['birthday']],
])('finds every faulty field of %j', (change, faulty) => {
  const errors = Object.entries(findErrors({ ...zoe, ...change }));
  // Order does not matter here, and arrayContaining lets extra fields through; the length check
  // after it rules those out.
  expect(errors.filter(([, isFaulty]) => isFaulty).map(([field]) => field)).toEqual(
    expect.arrayContaining(faulty),
  );
  expect(errors.filter(([, isFaulty]) => isFaulty)).toHaveLength(faulty.length);
});

it('asks for e-mails only when the customer wants them', () => {
  const asked = [true, false].map((isWanted) => buildSignUp(zoe, '012345', isWanted, ids));
  expect(asked.map(({ receiveEmails }) => receiveEmails)).toEqual([true, false]);
});

it('sends the code of a sign-up as a number and that of a social one as it was typed', () => {
  // Phone keyboards add a blank to what they suggest.
  expect(buildSignUp({ ...zoe, firstName: 'Zoe ' }, '012345', true, ids)).toEqual({
    emailAddress: 'zoe@example.com',
    mobileNumber: '+61491570156',
    firstName: 'Zoe',
    lastName: "O'Hart-Lee",
    password: 'Passw0rd1',
    code: 12345,
    receiveEmails: true,
    dateOfBirth: '',
    ...ids,
  });

  setRegion('US');
  const socialUser = { signupProgressToken: 'sp-1', verification: { identifier: 'v-1' } };
  // The number already begins with the country's 1, which must not be doubled in the result.
  const american = { ...zoe, mobileNumber: '12125550177' };
  expect(buildSocialSignUp(american, '012345', socialUser as SocialUser, ids)).toEqual({
    verificationId: 'v-1',
    mobileNumber: '+12125550177',
    firstName: 'Zoe',
    lastName: "O'Hart-Lee",
    code: '012345',
    signupProgressToken: 'sp-1',
    ...ids,
  });
});
