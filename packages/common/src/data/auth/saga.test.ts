import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import type { CartItemModel } from '../../domain/types/cart';
import { RuntimeConfig } from '../../platform/config';
import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import { createAppStore, type AppStore } from '../store/store';
import { userActions } from '../user/slice';
import { getNewToken } from './api';
import { authActions } from './slice';

const backEnd = startLocalBackEnd();
const ann = { username: 'ann@example.com', password: 'Passw0rd1', deviceId: 'd-1' };
let store: AppStore;

const login = () => store.getState().login;
const noTokens = { accessToken: '', refreshToken: '' };

const signIn = async (credentials = ann) => {
  store.dispatch(authActions.login(credentials));
  await until(() => !login().isLoading);
};
const settled = () =>
  until(() => {
    const { user, loyalty } = store.getState();
    return !user.isLoading && !loyalty.isLoading && !loyalty.coffeeLoyaltyLoading;
  });

beforeEach(() => {
  store = createAppStore();
  Object.assign(RuntimeConfig, noTokens);
});

it('signs in and loads what belongs to the member', async () => {
  await signIn();
  expect(login()).toMatchObject({ isAuthSuccess: true, currentUser: { firstName: 'Ann' } });
  expect(RuntimeConfig.accessToken).toBe(login().currentUser?.accessToken);
  await settled();
  const { user, loyalty, order } = store.getState();
  expect(user.profile).toMatchObject({ email: 'ann@example.com', dateOfBirth: expect.any(String) });
  expect(loyalty).toMatchObject({ loyalty: { actualPointsBalance: 80 }, coffeeLoyalty: {} });
  expect(order.shouldUpdateOrder).toBe(true);
});

it('asks a member without a verified mobile number for it', async () => {
  await signIn({ ...ann, username: 'mobile@example.com' });
  await settled();
  expect(store.getState().social.isSocialRegister).toBe(true);
  expect(store.getState().user.showMobileVerifyModal).toBe(true);
});

it('signs in with a one-time code, at the second attempt', async () => {
  await signIn({ ...ann, username: 'otp@example.com' });
  const { requiresOTP, mfaToken } = login();
  expect(requiresOTP).toBe(true);
  expect(RuntimeConfig).toMatchObject(noTokens);

  const verify = async (code: string) => {
    const request = { code, deviceId: 'd-1', mfaToken: mfaToken!, scope: 'login' } as const;
    store.dispatch(authActions.verifyLoginOTP(request));
    await until(() => !login().otpSubmittedLoading);
  };
  await verify('000000');
  expect(login()).toMatchObject({
    isAuthSuccess: false,
    mfaError: { message: expect.any(String) },
  });
  await verify('123456');
  expect(login()).toMatchObject({ isAuthSuccess: true, requiresOTP: false, mfaError: null });
});

const heading = 'We were unable to log you in. Please try again or continue as a guest.';

it.each([
  ['a wrong password', { status: 400, body: { message: 'Wrong' } }, { message: 'Wrong', heading }],
  ['an empty record', { body: {} }, { heading }],
  ['a page', { body: '<html>' }, { heading }],
  ['tokens without a name', { body: { accessToken: 'a', refreshToken: 'r' } }, { heading }],
  ['no answer', { drop: true }, { heading }],
])('signs nobody in after %s', async (_, disturbance, loginErrorResponse) => {
  backEnd.addRule({ path: 'auth/signin', ...disturbance });
  await signIn();
  expect(login()).toMatchObject({ isAuthSuccess: false, loginErrorResponse });
  expect(RuntimeConfig).toMatchObject(noTokens);
});

it('signs nobody in who has signed out meanwhile', async () => {
  backEnd.addRule({ path: 'auth/signin', after: true, delayMs: 30 });
  store.dispatch(authActions.login(ann));
  await until(() => backEnd.requestsTo('auth/signin').length === 1);
  store.dispatch(authActions.logoutCurrentDevice());
  await allAnswered();
  expect(login().isAuthSuccess).toBe(false);
  expect(RuntimeConfig).toMatchObject(noTokens);
});

it.each([
  ['the question for a code', { ...ann, username: 'otp@example.com' }],
  ['a refusal', { ...ann, password: 'Mistyped1' }],
])('keeps %s from the next visit when the sign-in page was left before', async (_, credentials) => {
  store.dispatch(authActions.login(credentials));
  store.dispatch(authActions.setDoesNotRequireOTP());
  await until(() => backEnd.requestsTo('auth/signin').length === 1);
  await allAnswered();
  expect(login()).toMatchObject({ requiresOTP: false, mfaToken: null });
  expect(login().loginErrorResponse).toBeUndefined();
});

describe('the sign-in after a new password', () => {
  const items = [{ productId: 1 }] as CartItemModel[];
  beforeEach(async () => {
    await signIn();
    await settled();
    store.dispatch(cartActions.updateCart({ items }));
  });

  it.each([
    ['takes a code', { username: 'otp@example.com' }, { requiresOTP: true }],
    ['is refused', { password: 'Mistyped1' }, { loginErrorResponse: expect.any(Object) }],
  ])('leaves nobody a member when it %s', async (_, credentials, outcome) => {
    await signIn({ ...ann, ...credentials });
    expect(login()).toMatchObject({ isAuthSuccess: false, isShowLogin: true, ...outcome });
    expect(RuntimeConfig).toMatchObject(noTokens);
    expect(store.getState().cart.items).toEqual(items);
    store.dispatch(authActions.setDoesNotRequireOTP());
    expect(store.getState()).toMatchObject({ cart: { items: [] }, user: { profile: undefined } });
  });

  it('keeps the session when it is lost', async () => {
    backEnd.addRule({ path: 'auth/signin', drop: true });
    await signIn();
    expect(login()).toMatchObject({ isAuthSuccess: true, isShowLogin: false });
    expect(RuntimeConfig.accessToken).toBeTruthy();
  });
});

describe('signing out', () => {
  beforeEach(async () => {
    await signIn();
    await settled();
    store.dispatch(cartActions.updateCart({ items: [{ productId: 1 }] as CartItemModel[] }));
  });

  const expectNobody = () => {
    const { user, cart, loyalty, order } = store.getState();
    expect(RuntimeConfig).toMatchObject(noTokens);
    expect(login()).toMatchObject({ isAuthSuccess: false, currentUser: undefined });
    expect(user.profile).toBeUndefined();
    expect(cart.items).toEqual([]);
    expect(loyalty).toMatchObject({ loyalty: null, rewards: [], coffeeLoyalty: null });
    expect(order).toMatchObject({ currentOrders: [], recentOrders: [] });
  };

  it('empties everything at once', () => {
    store.dispatch(authActions.logoutCurrentDevice());
    expectNobody();
  });

  it('drops the answers that are still on their way', async () => {
    backEnd.addRule({ path: '/prod/user', times: 4, delayMs: 50 });
    backEnd.clearRequests();
    store.dispatch(userActions.getUserProfile());
    store.dispatch(loyaltyActions.getUserLoyalty());
    store.dispatch(loyaltyActions.getUserRewards());
    await until(() => backEnd.requests().length === 4);
    store.dispatch(authActions.logoutCurrentDevice());
    await allAnswered();
    expectNobody();
    const { user, loyalty } = store.getState();
    expect(user.isLoading).toBe(false);
    expect(loyalty).toMatchObject({ isLoading: false, rewardsLoading: false });
  });

  it('ends the session everywhere, also with a token that has expired', async () => {
    const { refreshToken } = RuntimeConfig;
    backEnd.expireTokens();
    store.dispatch(authActions.logoutAllDevices());
    expectNobody();
    await until(() => backEnd.requestsTo('auth/logoutAll').length === 2);
    await allAnswered();
    expect(login().isLogoutAllError).toBeUndefined();
    await expect(getNewToken({ refreshToken, grantType: 'refresh' })).rejects.toBeTruthy();
  });

  it('tells that the other devices are still signed in, but not whoever comes next', async () => {
    backEnd.addRule({ path: 'auth/logoutAll', status: 500 });
    store.dispatch(authActions.logoutAllDevices());
    expectNobody();
    await until(() => !!login().isLogoutAllError);

    backEnd.addRule({ path: 'auth/logoutAll', status: 500, delayMs: 100 });
    await signIn();
    store.dispatch(authActions.logoutAllDevices());
    await signIn({ ...ann, username: 'fresh@example.com' });
    await allAnswered();
    expect(login()).toMatchObject({ isAuthSuccess: true, currentUser: { firstName: 'Fay' } });
    expect(login().isLogoutAllError).toBeUndefined();
  });
});
