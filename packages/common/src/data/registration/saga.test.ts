/*
 * Runs registration and social sign-in through a real store against a local back end, from the
 * dispatched action to the state it leaves. The first tests follow a sign-up and its failures, the
 * next ones the ways back from a provider, and the last ones attempts that were overtaken by
 * another sign-in. Late answers are made with delay rules, and a test that needs them waits until
 * all requests are answered before it looks at the state.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { setRegion } from '../../domain/region';
import type { OrderResponse } from '../../domain/types/order';
import { RuntimeConfig } from '../../platform/config';
import { authActions } from '../auth/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { createAppStore, type AppStore } from '../store/store';
import { RegistrationAction } from './slice';

const backEnd = startLocalBackEnd();
let store: AppStore;

beforeEach(() => {
  store = createAppStore();
});
// The region is shared by the whole module and outlives a store, so the test that switches to 'US'
// must not leave it behind.
afterEach(() => setRegion('AU'));

/**
 * The reducer raises the loading flag during the dispatch itself, so this cannot end before the
 * request has begun.
 */
const finished = () => until(() => !store.getState().registration.loading);

/**
 * The date has the month first, as the 'US' region writes it.
 */
const zoe = {
  emailAddress: 'zoe@example.com',
  mobileNumber: '+61491570156',
  firstName: 'Zoe',
  lastName: 'Hart',
  password: 'Passw0rd1',
  code: 123456,
  receiveEmails: true,
  dateOfBirth: '12/31/1990',
  deviceId: 'd-1',
};

it('signs up with a confirmed mobile number, sends the day first and takes the order over', async () => {
  setRegion('US');
  const mobileNumber = zoe.mobileNumber;
  store.dispatch(
    RegistrationAction.getVerificationCode({ mobile: mobileNumber, channel: 'mobile' }),
  );
  await finished();
  // A wrong code. The handler reports the same error body twice, which is why both error fields
  // are expected to be equal.
  store.dispatch(RegistrationAction.verifyCode({ code: 1, mobileNumber, isLoggedIn: false }));
  await finished();
  const { registration } = store.getState();
  expect(registration).toMatchObject({ isOTPError: true, isVerified: false });
  expect(registration.verifyCodeErrorResponse).toEqual(registration.registerErrorResponse);

  store.dispatch(RegistrationAction.verifyCode({ code: 123456, mobileNumber, isLoggedIn: false }));
  await finished();
  expect(store.getState().registration.isVerified).toBe(true);

  // Stands for an order begun before the sign-up. Afterwards its response must be gone and an
  // update asked for, so that the order is built again for the new member.
  store.dispatch(orderActions.setOrderResponse({ orderId: 'o-1' } as OrderResponse));
  store.dispatch(RegistrationAction.registerUser(zoe));
  // The profile shows the date in the region's order again, while the request below must have
  // carried it with the day first: 12/31/1990 is sent as 31/12/1990.
  await until(() => store.getState().user.profile?.dateOfBirth === '12/31/1990');
  expect(backEnd.requestsTo('auth/signup')[0].body).toMatchObject({ dateOfBirth: '31/12/1990' });
  expect(store.getState().login).toMatchObject({ isAuthSuccess: true, fromRegistration: true });
  const { order } = store.getState();
  expect(order).toMatchObject({ getOrderResponse: null, shouldUpdateOrder: true });
});

it('takes no answer for a form that was left meanwhile', async () => {
  // Asking for a code and checking it both go to addresses that begin with auth/verify, so the
  // rule has to hold for two requests.
  backEnd.addRule({ path: 'auth/verify', delayMs: 30, after: true, times: 2 });
  const { code, mobileNumber } = zoe;
  store.dispatch(
    RegistrationAction.getVerificationCode({ mobile: mobileNumber, channel: 'mobile' }),
  );
  store.dispatch(RegistrationAction.verifyCode({ code, mobileNumber, isLoggedIn: false }));
  store.dispatch(RegistrationAction.clearRegistration());
  // Taken right after the form was cleared and before either answer is in. If one of them still
  // got through, it would change a flag or an error and the comparison at the end would fail.
  const left = store.getState().registration;
  await allAnswered();
  expect(store.getState().registration).toEqual(left);
});

it('knows the new member from the answer, whatever becomes of the profile', async () => {
  // The sign-up itself succeeds and only the profile request fails, so the names expected below
  // can come from nowhere but the sign-up answer.
  backEnd.addRule({ path: '/prod/user$', status: 500 });
  store.dispatch(RegistrationAction.registerUser({ ...zoe, dateOfBirth: '' }));
  await until(() => store.getState().login.isAuthSuccess);
  await until(() => !!store.getState().user.errorMessage);
  expect(store.getState().user.profile).toMatchObject({
    firstName: 'Zoe',
    lastName: 'Hart',
    email: 'zoe@example.com',
    phoneNumber: '+61491570156',
  });
});

/**
 * Plays the provider's page. The redirect is not followed, because its target is an app address
 * that fetch cannot open; the code is read from the location header instead. This relies on the
 * code being the last parameter there.
 */
const codeFrom = async (provider: string) => {
  const query = `redirect_uri=dedori://social&identity_provider=${provider}`;
  const page = await fetch(`${RuntimeConfig.api.host}/auth/socialStart?${query}`, {
    redirect: 'manual',
  });
  const token = page.headers.get('location')!.split('code=')[1];
  return { token, redirectUri: 'dedori://social', deviceId: 'd-1' };
};
const returnFrom = async (provider: string) => {
  store.dispatch(socialActions.getSocialSignIn(await codeFrom(provider)));
  await until(() => !store.getState().social.isLoading);
};

// The three ways a provider can send someone back: signed in at once, on to the sign-up, or on to
// the sign-up as an existing user whose mobile number is to be verified. An access token may be
// held only in the first case.
it.each([
  ['Google', { signedIn: true, signUp: false, existing: false }],
  ['Facebook', { signedIn: false, signUp: true, existing: false }],
  ['SignInWithApple', { signedIn: false, signUp: true, existing: true }],
])('comes back from %s', async (provider, { signedIn, signUp, existing }) => {
  await returnFrom(provider);
  const { login, social, user } = store.getState();
  expect(login.isAuthSuccess).toBe(signedIn);
  expect(social).toMatchObject({ isSocialRegister: signUp, isError: undefined });
  expect(user.existingUserMobileVerify).toBe(existing);
  expect(Boolean(RuntimeConfig.accessToken)).toBe(signedIn);
});

// The status is 200 in each case, so the error has to come from looking at the body. Otherwise an
// answer without a user could be taken for a new customer.
it.each([
  ['a page', '<html>'],
  ['an empty record', {}],
  ['nothing', ''],
])('makes nobody a new customer whose sign-in is answered with %s', async (_, body) => {
  backEnd.addRule({ path: 'auth/socialsignin', status: 200, body });
  await returnFrom('Google');
  const { social } = store.getState();
  expect(social).toMatchObject({
    isSocialRegister: false,
    isError: { heading: expect.any(String) },
  });
});

describe('a sign-in that was given up', () => {
  const ann = { username: 'ann@example.com', password: 'Passw0rd1', deviceId: 'd-1' };
  // Waits for exactly one request, so requests made while preparing an attempt have to be cleared
  // first.
  const sent = (path: string) => until(() => backEnd.requestsTo(path).length === 1);
  // Brings a login to the point where a code is required, because the token for the second step
  // exists only in the state from then on.
  const startOTP = async () => {
    store.dispatch(authActions.login({ ...ann, username: 'otp@example.com' }));
    await until(() => store.getState().login.requiresOTP);
    const mfaToken = store.getState().login.mfaToken!;
    return { code: '123456', deviceId: 'd-1', mfaToken, scope: 'login' } as const;
  };

  it.each<[string, () => Promise<UnknownAction>]>([
    ['auth/socialsignin', async () => socialActions.getSocialSignIn(await codeFrom('Google'))],
    ['auth/mfa/verify', async () => authActions.verifyLoginOTP(await startOTP())],
    ['auth/signup', async () => RegistrationAction.registerUser(zoe)],
  ])('never takes over, whenever %s is answered', async (path, start) => {
    // Prepared before the delay rule is added and the requests are cleared, so that only the
    // attempt itself is slowed down and counted.
    const attempt = await start();
    backEnd.addRule({ path, after: true, delayMs: 150 });
    backEnd.clearRequests();
    store.dispatch(attempt);
    await sent(path);
    // The second sign-in starts once the first request is on its way and finishes while that
    // answer is held back.
    store.dispatch(authActions.login(ann));
    await until(() => store.getState().login.isAuthSuccess);
    // Without this wait the checks would run before the late answer had a chance to replace Ann.
    await allAnswered();

    const { login, social, registration } = store.getState();
    // The flags matter as much as the user: an attempt that is dropped must also end its own
    // loading state, or its screen would stay busy.
    expect(login).toMatchObject({ currentUser: { firstName: 'Ann' }, otpSubmittedLoading: false });
    expect([social.isLoading, registration.loading]).toEqual([false, false]);
    expect(social.currentSocialUser).toBeUndefined();
    // The token used for requests is kept outside the store, so it is compared separately with the
    // user who is signed in.
    expect(RuntimeConfig.accessToken).toBe(login.currentUser?.accessToken);
  });

  // Here both attempts are of the same kind. Facebook's answer would open the sign-up, so a false
  // isSocialRegister at the end shows that it was dropped although it came last.
  it('does not stand in the way of another provider', async () => {
    backEnd.addRule({ path: 'auth/socialsignin', after: true, delayMs: 150 });
    store.dispatch(socialActions.getSocialSignIn(await codeFrom('Facebook')));
    await sent('auth/socialsignin');
    await returnFrom('Google');
    expect(store.getState().login.isAuthSuccess).toBe(true);
    await allAnswered();
    expect(store.getState().social.isSocialRegister).toBe(false);
  });
});
