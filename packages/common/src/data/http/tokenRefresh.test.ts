import { buildServer } from '../../../../../server/src';
import type { CurrentUser } from '../../domain/types/user';
import { RuntimeConfig } from '../../platform/config';
import { authActions } from '../auth/slice';
import { createAppStore, type AppStore } from '../store/store';
import { httpClient } from './httpClient';
import { memberRequest } from './memberRequest';
import { registerUnauthorizedInterceptor } from './tokenRefresh';

const { switches, listen, close } = buildServer();
let store: AppStore;
let unregister: () => void;

const requestsTo = (path: string) =>
  switches.requests().filter((request) => request.path.endsWith(path));

const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
};

const signIn = async () => {
  store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => !store.getState().user.isLoading && store.getState().login.isAuthSuccess);
  await until(() => store.getState().loyalty.loyalty !== null);
};

beforeAll(async () => {
  const host = await listen();
  Object.assign(RuntimeConfig.api, { host: `${host}/prod`, fqdn: `${host}/fq/prod` });
});
afterAll(close);

beforeEach(async () => {
  switches.reset();
  store = createAppStore();
  unregister = registerUnauthorizedInterceptor(store.dispatch);
  await signIn();
  switches.clearRequests();
});
afterEach(() => unregister());

it('refreshes once for four running requests and sends each of them again', async () => {
  const before = RuntimeConfig.accessToken;
  switches.expireTokens();
  const answers = await Promise.all([
    memberRequest<CurrentUser>('GET', 'user'),
    memberRequest('GET', 'user/loyalty'),
    memberRequest('GET', 'user/coupons'),
    memberRequest('GET', 'favourites/products'),
  ]);
  expect(answers[0]).toMatchObject({ email: 'ann@example.com' });
  expect(requestsTo('auth/refreshToken')).toHaveLength(1);
  expect(RuntimeConfig.accessToken).not.toBe(before);
  expect(store.getState().login).toMatchObject({ isAuthSuccess: true, isRefreshToken: true });
});

it('holds new requests until the refresh has ended', async () => {
  switches.expireTokens();
  switches.addRule({ path: 'auth/refreshToken', delayMs: 50, after: true });
  const refused = memberRequest('GET', 'user');
  await until(() => requestsTo('auth/refreshToken').length === 1);
  await Promise.all([refused, httpClient({ method: 'GET', url: 'store' })]);
  const order = switches.requests().map(({ path }) => path);
  expect(order.indexOf('/prod/store')).toBeGreaterThan(order.indexOf('/prod/auth/refreshToken'));
  expect(requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('does not refresh again for a refusal that comes in after the refresh', async () => {
  switches.expireTokens();
  switches.addRule({ path: 'user/coupons', delayMs: 150 });
  await Promise.all([memberRequest('GET', 'user/coupons'), memberRequest('GET', 'user')]);
  expect(requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('leaves no token behind when the member signs out during the refresh', async () => {
  switches.expireTokens();
  switches.addRule({ path: 'auth/refreshToken', delayMs: 50, after: true });
  const refused = memberRequest('GET', 'user').catch((failure) => failure);
  await until(() => requestsTo('auth/refreshToken').length === 1);
  store.dispatch(authActions.logoutCurrentDevice());
  expect(await refused).toMatchObject({ response: { status: 401 } });
  expect(RuntimeConfig).toMatchObject({ accessToken: '', refreshToken: '' });
  expect(store.getState().login).toMatchObject({ isAuthSuccess: false, isShowLogin: false });
  expect(store.getState().user.profile).toBeUndefined();
});

it.each([
  ['refused', { status: 400 }],
  ['lost', { drop: true }],
  ['answered without tokens', { body: {} }],
])('signs out and opens the sign-in screen when the refresh is %s', async (_, disturbance) => {
  switches.expireTokens();
  switches.addRule({ path: 'auth/refreshToken', delayMs: 50, ...disturbance });
  const refused = memberRequest('GET', 'user');
  const failure = expect(refused).rejects.not.toMatchObject({ response: { status: 401 } });
  await until(() => requestsTo('auth/refreshToken').length === 1);
  const held = httpClient({ method: 'GET', url: 'store' });
  await expect(held).rejects.toMatchObject({ message: 'Request call failed' });
  await failure;
  const { login, analytics, user } = store.getState();
  expect(login).toMatchObject({ isAuthSuccess: false, isShowLogin: true });
  expect(login.currentUser).toBeUndefined();
  expect(analytics.isAuthTokenExpired).toBe(true);
  expect(user.profile).toBeUndefined();
  expect(RuntimeConfig).toMatchObject({ accessToken: '', refreshToken: '' });
  expect(requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('only sends a refused request again for a guest', async () => {
  store.dispatch(authActions.logoutCurrentDevice());
  switches.clearRequests();
  await expect(memberRequest('GET', 'user')).rejects.toMatchObject({ response: { status: 401 } });
  expect(switches.requests().map(({ path }) => path)).toEqual(['/prod/user', '/prod/user']);
  expect(store.getState().login.isShowLogin).toBe(false);
});
