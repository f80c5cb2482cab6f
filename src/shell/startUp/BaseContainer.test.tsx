/*
 * Starts the app's data and its base container against a local back end, with a member already in
 * storage, and checks what becomes of the session. Before each test a fresh sign-in is stored and
 * the records are emptied; `start` then builds a new store, so that tests share the storage and
 * the back end but no state. What reaches tag management and the engagement service is read from
 * the recorder.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { login } from '@zor/common/data/auth/api';
import { authActions } from '@zor/common/data/auth/slice';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { createAppStore } from '@zor/common/data/store/store';
import type { CurrentUser } from '@zor/common/domain/types/user';
import { inAppMessages } from '@zor/common/platform/engagement';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { recorder } from '@zor/common/platform/recorder';
import {
  deleteCurrentUserFromStorage,
  loadCurrentUserFromStorage,
  saveUserInStorage,
} from '@zor/common/platform/storage/storedUser';
import { Settings } from 'react-native';
import { Provider } from 'react-redux';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { allAnswered } from '../../../test/xmlHttpRequest';
import { navigate } from '../../navigation/navigate';
import { BaseContainer } from './BaseContainer';
import { initAppData } from './initAppData';

// Without a real navigation behind it, `navigate` becomes a mock whose calls tell which page was
// asked for.
jest.mock('../../navigation/navigate');
jest.mock('@zor/common/platform/network', () => ({
  network: { subscribe: () => () => undefined },
}));
jest.mock('@zor/common/platform/storage/secureStore');

const backEnd = startLocalBackEnd();

beforeEach(async () => {
  // Answers arrive whenever they do, also while a test does not wait for them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // This forgets the calls of mocks but leaves their implementations in place.
  jest.clearAllMocks();
  await deleteCurrentUserFromStorage();
  const credentials = { username: 'ann@example.com', password: 'Passw0rd1', deviceId: 'd-1' };
  await saveUserInStorage((await login(credentials)) as CurrentUser);
  // Emptied after the sign-in above, so that the counts in the tests begin with the app's own
  // start.
  backEnd.clearRequests();
  recorder.clear();
});

const start = async () => {
  const store = createAppStore();
  initAppData(store);
  render(
    <Provider store={store}>
      <BaseContainer />
    </Provider>,
  );
  // The stored user is read in the background.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  // `state` is the getter itself: each `state()` reads the store as it is then, also inside
  // `waitFor`.
  return { dispatch: store.dispatch, state: store.getState };
};

/** What tag management attaches to every report. */
const tags = () => {
  // Later reports overwrite earlier ones key by key: `logged_in: true` followed by `logged_in:
  // false` ends as false. Without a report the result is an empty object.
  const added = recorder.calls('tagManagement').filter(({ operation }) => operation === 'addData');
  return Object.assign({}, ...added.map(({ values: [data] }) => data));
};

it('signs a stored member in and fetches what is theirs once', async () => {
  const { state } = await start();
  await waitFor(() => expect(state().loyalty.loyalty).toBeTruthy());
  await waitFor(() => expect(state().user.profile?.id).toBeTruthy());
  await waitFor(() => expect(state().store.stores).not.toHaveLength(0));

  expect(state().login.isAuthSuccess).toBe(true);
  const paths = ['/user', '/favourites/products', '/user/loyalty', '/user/coupons', '/orders'];
  // An exact count also catches a second fetch, which would give 2 in its place. The requests to
  // '/user/loyalty' and '/user/coupons' don't count towards '/user'.
  expect(paths.map((path) => backEnd.requestsTo(path).length)).toEqual([1, 1, 1, 1, 1]);
  expect(tags()).toEqual({ logged_in: true, customer_id: state().user.profile?.id });
});

it('makes a member known to the engagement service as soon as the profile tells how', async () => {
  const stored = (await loadCurrentUserFromStorage())!;
  // With the stored id emptied, the right one can come from the loaded profile alone. A call with
  // the empty id would show as a second entry or a wrong value below.
  await saveUserInStorage({ ...stored, brazeId: '' });
  await start();
  const told = () =>
    recorder.calls('engagement').filter(({ operation }) => operation === 'changeUser');
  await waitFor(() => expect(told()).toHaveLength(1));
  expect(told()[0].values).toEqual([stored.brazeId]);
});

it('keeps a member signed in without a network', async () => {
  // The path is a pattern, and a dot fits them all: the first 100 requests get no answer.
  backEnd.addRule({ path: '.', drop: true, times: 100 });
  const { state } = await start();
  // The error shows that a request has failed by now; before that, a session that is still there
  // would prove nothing.
  await waitFor(() => expect(state().store.error).toBeTruthy());
  expect(state().login).toMatchObject({ isAuthSuccess: true, isShowLogin: false });
  expect(await loadCurrentUserFromStorage()).toBeTruthy();
});

it('renews the token once for one refused request, and fetches nothing else again', async () => {
  // The refusal goes on after the token is renewed, so a retry is refused as well. That must not
  // lead to another renewal.
  backEnd.addRule({ path: '/user/coupons', status: 401, times: 1000 });
  await start();
  await waitFor(() => expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1));
  // The wait above ends with the first renewal. A second one could still follow, so the count is
  // taken again once the answers are in.
  await allAnswered();
  expect(backEnd.requestsTo('auth/refreshToken')).toHaveLength(1);
  expect(backEnd.requestsTo('/favourites/products')).toHaveLength(1);
});

it('remembers what the member has changed, though the profile cannot be loaded', async () => {
  // The dollar sign ends the pattern, so the profile fails to load while paths such as
  // '/user/loyalty' still answer.
  backEnd.addRule({ path: '/prod/user$', drop: true, times: 9 });
  const { dispatch } = await start();
  const code = { code: 123456, mobileNumber: '+61491570157', isLoggedIn: true };
  dispatch(RegistrationAction.verifyCode(code));
  await waitFor(async () =>
    expect(await loadCurrentUserFromStorage()).toMatchObject({ phoneNumber: '+61491570157' }),
  );
});

it('signs nobody in after a new install on iOS', async () => {
  const { restore } = jest.replaceProperty(operatingSystem, 'name', 'ios');
  // No mark of an earlier run is found, although a member is in storage: `beforeEach` has put one
  // there.
  jest.spyOn(Settings, 'get').mockReturnValue(undefined);
  jest.spyOn(Settings, 'set').mockImplementation();
  const { state } = await start();
  await waitFor(() => expect(state().store.stores).not.toHaveLength(0));
  // Put back before the checks, so that one that fails doesn't leave the later tests on iOS.
  restore();
  expect(state().login.isAuthSuccess).toBe(false);
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
  expect(Settings.set).toHaveBeenCalledWith({ hasRunBefore: true });
});

it('asks a member whose session was ended elsewhere to sign in again', async () => {
  // The refresh token expires too, so the session can't be renewed.
  backEnd.expireTokens({ refresh: true });
  const { state } = await start();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Login', { loginNavigatesTo: 'Home' }));
  expect(state().login.isAuthSuccess).toBe(false);
  // The flag is down again once the expiry has been dealt with.
  expect(state().analytics.isAuthTokenExpired).toBe(false);
  expect(tags()).toEqual({ logged_in: false, customer_id: null });
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
});

it('leaves a member signed out who signs out while their data is still on its way', async () => {
  // `start` waits about 10 ms, so the profile is still on its way when the member signs out.
  backEnd.addRule({ path: '/user', delayMs: 50, times: 3 });
  const { dispatch, state } = await start();
  await waitFor(() => expect(backEnd.requestsTo('/user')).toHaveLength(1));
  await act(async () => {
    dispatch(authActions.logoutCurrentDevice());
    // The test empties the storage itself. A user found there at the end was saved by an answer
    // that came too late.
    await deleteCurrentUserFromStorage();
    // The late answers have to arrive before the checks, or these would pass without having tested
    // anything.
    await allAnswered();
  });
  expect(state().login.isAuthSuccess).toBe(false);
  expect(state().user.profile).toBeFalsy();
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
});

it('shows messages about rewards, and no others', async () => {
  await start();
  const send = (feed_type: string, message: string) =>
    act(() => inAppMessages.send({ message, extras: { feed_type } }));
  send('rating', 'How was it?');
  expect(screen.queryByText('How was it?')).toBeNull();
  send('rewards', 'A free burrito');
  expect(screen.getByText('A free burrito')).toBeTruthy();
  const operations = recorder.calls('engagement').map(({ operation }) => operation);
  // Two messages were sent, but one was shown: the impression of a message that is held back must
  // not be logged.
  expect(operations.filter((name) => name === 'logInAppMessageImpression')).toHaveLength(1);
});
