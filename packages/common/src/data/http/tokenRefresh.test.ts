/*
 * Runs the token refresh through a whole app store against a local back end. Before each test a
 * member signs in and the recorded requests are cleared, so that counts cover what the test itself
 * causes. A test then makes the back end refuse tokens or disturbs an answer with a rule, and
 * looks at the requests, the store and `RuntimeConfig`. The interceptor is removed after each
 * test, since one left behind would handle the next test's refusals too, with an old store.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import type { CurrentUser } from '../../domain/types/user';
import { RuntimeConfig } from '../../platform/config';
import { authActions } from '../auth/slice';
import { createAppStore, type AppStore } from '../store/store';
import { canceledCode, httpClient } from './httpClient';
import { memberRequest } from './memberRequest';
import { registerUnauthorizedInterceptor } from './tokenRefresh';

const backEnd = startLocalBackEnd();
let store: AppStore;
let unregister: () => void;

const signIn = async () => {
  store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => !store.getState().user.isLoading && store.getState().login.isAuthSuccess);
  // Without this wait the loyalty request could still be running when the record is cleared, and
  // would count towards the test.
  await until(() => store.getState().loyalty.loyalty !== null);
};

beforeEach(async () => {
  store = createAppStore();
  unregister = registerUnauthorizedInterceptor(store.dispatch);
  await signIn();
  backEnd.clearRequests();
});
afterEach(() => unregister());

it('refreshes once for four running requests and sends each of them again', async () => {
  const before = RuntimeConfig.accessToken;
  backEnd.expireTokens();
  const answers = await Promise.all([
    memberRequest<CurrentUser>('GET', 'user'),
    memberRequest('GET', 'user/loyalty'),
    memberRequest('GET', 'user/coupons'),
    memberRequest('GET', 'favourites/products'),
  ]);
  expect(answers[0]).toMatchObject({ email: 'ann@example.com' });
  // The first refusal starts the refresh. The others wait for it or, if they come in later, find a
  // new token and are just sent again.
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
  expect(RuntimeConfig.accessToken).not.toBe(before);
  expect(store.getState().login).toMatchObject({ isAuthSuccess: true, isRefreshToken: true });
});

it('holds new requests until the refresh has ended', async () => {
  backEnd.expireTokens();
  backEnd.addRule({ path: 'auth/refreshToken', delayMs: 50, after: true });
  const refused = memberRequest('GET', 'user');
  // Once the refresh request has arrived, `refreshing` is sure to be set, so the request for the
  // store must wait.
  await until(() => backEnd.requestsTo('auth/refreshToken').length === 1);
  await Promise.all([refused, httpClient({ method: 'GET', url: 'store' })]);
  const order = backEnd.requests().map(({ path }) => path);
  expect(order.indexOf('/prod/store')).toBeGreaterThan(order.indexOf('/prod/auth/refreshToken'));
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('does not refresh again for a refusal that comes in after the refresh', async () => {
  backEnd.expireTokens();
  // The refusal takes 150 ms, long enough for the refresh started by the other request to end. It
  // then belongs to a token that is no longer held, so the request is merely repeated.
  backEnd.addRule({ path: 'user/coupons', delayMs: 150 });
  await Promise.all([memberRequest('GET', 'user/coupons'), memberRequest('GET', 'user')]);
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('leaves no token behind when the member signs out during the refresh', async () => {
  backEnd.expireTokens();
  backEnd.addRule({ path: 'auth/refreshToken', delayMs: 50, after: true });
  const refused = memberRequest('GET', 'user').catch((failure) => failure);
  await until(() => backEnd.requestsTo('auth/refreshToken').length === 1);
  store.dispatch(authActions.logoutCurrentDevice());
  // The sign-out ends the wait at once. The check taken when the request was made now reports
  // another session, so the repeat is canceled.
  expect(await refused).toMatchObject({ message: canceledCode });
  expect(RuntimeConfig).toMatchObject({ accessToken: '', refreshToken: '' });
  // A member who signs out by choice is not sent to the sign-in screen, unlike one whose session
  // was refused.
  expect(store.getState().login).toMatchObject({ isAuthSuccess: false, isShowLogin: false });
  expect(store.getState().user.profile).toBeUndefined();
});

// A 400 is a refusal, and an empty record has neither token. Both end the session, in contrast to
// the disturbances in the next table.
it.each([
  ['refused', { status: 400 }],
  ['answered without tokens', { body: {} }],
])('signs out and opens the sign-in screen when the refresh is %s', async (_, disturbance) => {
  backEnd.expireTokens();
  backEnd.addRule({ path: 'auth/refreshToken', delayMs: 50, ...disturbance });
  const refused = memberRequest('GET', 'user');
  // Attached before the refresh fails, so that the rejection does not go unhandled while the test
  // waits for other things. The caller gets the failure of the refresh, not its own 401.
  const failure = expect(refused).rejects.not.toMatchObject({ response: { status: 401 } });
  await until(() => backEnd.requestsTo('auth/refreshToken').length === 1);
  const held = httpClient({ method: 'GET', url: 'store' });
  // A held request was never sent, so it fails with a record built for it by `toFailure`.
  await expect(held).rejects.toMatchObject({ message: 'Request call failed' });
  await failure;
  const { login, analytics, user } = store.getState();
  expect(login).toMatchObject({ isAuthSuccess: false, isShowLogin: true });
  expect(login.currentUser).toBeUndefined();
  expect(analytics.isAuthTokenExpired).toBe(true);
  expect(user.profile).toBeUndefined();
  expect(RuntimeConfig).toMatchObject({ accessToken: '', refreshToken: '' });
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
});

// A lost connection and a page bring no refusing status, and 503 lies outside 400 to 499, so none
// of them proves that the session is over.
it.each([
  ['lost', { drop: true }],
  ['answered by a broken server', { status: 503 }],
  ['answered with a page', { body: '<html>' }],
])('keeps the session when the refresh is %s, and tries again', async (_, disturbance) => {
  backEnd.expireTokens();
  backEnd.addRule({ path: 'auth/refreshToken', ...disturbance });
  await expect(memberRequest('GET', 'user')).rejects.toBeTruthy();
  // The refresh began with `loading`; a failure that keeps the session must take that back, or the
  // flag would stay set.
  expect(store.getState().login).toMatchObject({ isAuthSuccess: true, isLoading: false });
  // The failed refresh left the old tokens in place and started no pause, so this refusal may
  // refresh at once.
  expect(await memberRequest('GET', 'user')).toMatchObject({ email: 'ann@example.com' });
});

it('does not refresh a token again that was just renewed and is refused all the same', async () => {
  backEnd.expireTokens();
  // The two calls make three requests: the first, its repeat after the refresh, and the second
  // call, which fails at once because its token was renewed less than 60 seconds ago. Nine
  // refusals cover them amply.
  backEnd.addRule({ path: 'user/coupons', status: 401, times: 9 });
  const refused = { response: { status: 401 } };
  await expect(memberRequest('GET', 'user/coupons')).rejects.toMatchObject(refused);
  await expect(memberRequest('GET', 'user/coupons')).rejects.toMatchObject(refused);
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
});

it('gives a refusal that stays without the token in it', async () => {
  // Twice, for the first try and for the repeat after the refresh; with one refusal the repeat
  // would succeed.
  backEnd.addRule({ path: 'user/coupons', status: 401, body: { message: 'No' }, times: 2 });
  const failure = await memberRequest<never>('GET', 'user/coupons').catch((error) => error);
  expect(failure.response).toEqual({ status: 401, data: { message: 'No' } });
  expect(JSON.stringify(failure)).not.toContain(RuntimeConfig.accessToken);
});

it('lets nobody wait for the refresh of a session that has ended', async () => {
  backEnd.expireTokens();
  // Longer than a test may take.
  backEnd.addRule({ path: 'auth/refreshToken', delayMs: 600_000 });
  const refused = memberRequest('GET', 'user').catch((failure) => failure);
  await until(() => backEnd.requestsTo('auth/refreshToken').length === 1);
  const held = httpClient({ method: 'GET', url: 'store' });
  store.dispatch(authActions.logoutCurrentDevice());
  // The refresh would take ten minutes to answer. Both requests settle because `untilSessionEnd`
  // stops waiting at the sign-out.
  await Promise.all([held, refused]);
  await signIn();
});

it('does nothing in the name of the next member that the last one has asked for', async () => {
  const change = { firstName: 'Annabel' };
  backEnd.expireTokens();
  backEnd.addRule({ method: 'PATCH', path: 'user', delayMs: 100 });
  const refused = memberRequest('PATCH', 'user', change).catch((failure) => failure);
  await until(() => backEnd.requests().some(({ method }) => method === 'PATCH'));
  // The first change has reached the back end and awaits its refusal; this one is made just before
  // the sign-out and has not left yet. Both must end as canceled, since a later send would carry
  // the next member's token.
  const unsent = memberRequest('PATCH', 'user', change).catch((failure) => failure);
  store.dispatch(authActions.logoutCurrentDevice());
  store.dispatch(authActions.login({ username: 'fresh@example.com', password: 'Passw0rd1' }));
  await until(() => store.getState().login.isAuthSuccess);
  expect(await refused).toMatchObject({ message: canceledCode });
  expect(await unsent).toMatchObject({ message: canceledCode });
  // The next member's own first name shows that neither change was applied to them.
  expect(await memberRequest('GET', 'user')).toMatchObject({ firstName: 'Fay' });
});

it('only sends a refused request again for a guest', async () => {
  store.dispatch(authActions.logoutCurrentDevice());
  backEnd.clearRequests();
  await expect(memberRequest('GET', 'user')).rejects.toMatchObject({ response: { status: 401 } });
  // A guest holds no refresh token, so the refusal starts no refresh and the request is repeated
  // once with the same empty header. The second refusal goes to the caller.
  expect(backEnd.requests().map(({ path }) => path)).toEqual(['/prod/user', '/prod/user']);
  expect(store.getState().login.isShowLogin).toBe(false);
});
