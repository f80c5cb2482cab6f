/*
 * Runs the account screens against a real store and a local back end, so that a test can follow a
 * touch through the store's actions to a request and back to what is drawn. open() signs a member
 * in, waits for the profile, then mounts the screen beside AccountObserver and MemberDialogs.
 * press() and type() touch the screen and give it time to be redrawn. Navigation, focus, the
 * permission prompt and the secure store are mocked. A test changes an answer of the back end with
 * addRule before the step that needs it.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { createAppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '@zor/common/platform/storage';
import {
  loadCurrentUserFromStorage,
  saveUserInStorage,
} from '@zor/common/platform/storage/storedUser';
import { mapCurrentUserToUserProfile } from '@zor/common/data/user/userMappers';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../test/placedOrder';
import { startLocalBackEnd } from '../../../test/localBackEnd';
import { goBack, navigate } from '../../navigation/navigate';
import { AccountObserver } from './AccountObserver';
import { ChangePasswordContainer } from './credentials/ChangePasswordContainer';
import { UserProfileContainer } from './details/UserProfileContainer';
import { UpdateMobileNumberContainer } from './mobile/UpdateMobileNumberContainer';
import { MemberDialogs } from './MemberDialogs';
import { NotificationsContainer } from './notifications/NotificationsContainer';
import { MyZorContainer } from './tab/MyZorContainer';

jest.mock('../../navigation/navigate');
/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables whose
 * names start with "mock". The hook compares with this value at each call, so a test can move
 * another page to the front between two draws. beforeEach does not reset it.
 */
let mockPageInFront = '';
jest.mock('../../navigation/pageInFront', () => ({
  useIsRouteInFront: (name: string) => name === mockPageInFront,
}));
// Replaces just the two hooks that would need a navigator around the screen, as open() renders
// without one; the rest of the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => mockNavigation,
}));
/**
 * Declared below the factory that uses it. That works because useNavigation reads it when a
 * component calls the hook; a factory that read it directly would run before this line.
 */
const mockNavigation = { setOptions: jest.fn(), isFocused: () => true };
jest.mock('@zor/common/platform/permissions/notifications', () => ({
  requestNotificationPermission: jest.fn(),
}));
jest.mock('@zor/common/platform/storage/secureStore');

const backEnd = startLocalBackEnd();

beforeEach(() => {
  // Answers arrive whenever they do, also while a test does not wait for them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Forgets the recorded calls of navigate and goBack, so that a test does not pass or fail on a
  // call made by the one before. Mocked implementations stay in place.
  jest.clearAllMocks();
});

const open = async (Screen: ComponentType, who = 'ann') => {
  const store = createAppStore();
  const state = store.getState;
  const username = `${who}@example.com`;
  store.dispatch(authActions.login({ username, password: 'Passw0rd1', deviceId: 'd-1' }));
  // Being signed in and having a profile are two steps that end at different times. The screen is
  // mounted after both, so that it starts with the member's details.
  await waitFor(() => expect(state().login.isAuthSuccess).toBe(true));
  await waitFor(() => expect(state().user.profile?.id).toBeTruthy());
  // Puts the user in storage, so that finding undefined there after a sign-out proves a removal
  // and not just that nothing was ever saved.
  await saveUserInStorage(state().login.currentUser!);
  render(
    <Provider store={store}>
      <Screen />
      <AccountObserver />
      <MemberDialogs isHeld={false} />
    </Provider>,
  );
  await settle();
  return { store, state };
};
/** The screen is drawn anew a moment after each touch. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
/**
 * getByText throws unless exactly one element matches, so a press also checks that the text is on
 * the screen once.
 */
const press = (text: string | RegExp) => {
  fireEvent.press(screen.getByText(text));
  return settle();
};
/**
 * Several fields can share a label. The default -1 takes the last of them through at(), and 0
 * takes the first.
 */
const type = (label: string, text: string, index = -1) => {
  fireEvent(screen.getAllByLabelText(label).at(index)!, 'change', { nativeEvent: { text } });
  return settle();
};

// The number is how many requests to auth/logoutAll are expected: none for this device, one for
// all devices. The rest of the outcome is the same for both buttons.
it.each([
  ['THIS DEVICE', 0],
  ['ALL DEVICES', 1],
])('signs out of %s', async (button, requests) => {
  const { state } = await open(MyZorContainer);
  await press('LOG OUT');
  await press(button);
  expect(navigate).toHaveBeenLastCalledWith('Login');
  await waitFor(() => expect(state().user.profile).toBeFalsy());
  expect(backEnd.requestsTo('auth/logoutAll')).toHaveLength(requests);
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
  expect(screen.getByText('JOIN NOW')).toBeTruthy();
});

// The verification must count as a success whether the back end answers with its usual record or
// with status 200 and an empty body. An empty rule object adds nothing to the path.
it.each([
  ['a record', {}],
  ['nothing', { after: true, status: 200, body: '' }],
])('deletes the account with its code, answered with %s', async (_, answer) => {
  const { store, state } = await open(MyZorContainer);
  // A cached order under the member's number and an order in the guest slice are planted here, so
  // that the end of the test can show that both went with the account.
  await saveValueInAsyncStorage('orderCache:+61491570006', '[]');
  const order = placedOrder('o-1');
  store.dispatch(guestActions.storeGuestOrders([order]));
  await press('DELETE MY ACCOUNT');
  await press('DELETE');
  await waitFor(() => screen.getByText(/\+61491570006/));
  // The back end refuses this code. The member must stay signed in and the dialog open, because
  // the right code is then typed into the same field.
  await type('VerifyDeleteAccountModal', '999 999');
  await press('CONFIRM');
  await waitFor(() => screen.getByText('This code is not correct. Please try again.'));
  expect(state().login.isAuthSuccess).toBe(true);

  backEnd.addRule({ path: 'delete/verify', ...answer });
  await type('VerifyDeleteAccountModal', '123456');
  await press('CONFIRM');
  await waitFor(() => expect(state().user.messageToast?.title).toMatch('successfully deleted'));
  expect(state()).toMatchObject({ login: { isAuthSuccess: false }, guest: { orders: [] } });
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
  expect(await getValueFromAsyncStorage('orderCache:+61491570006')).toBeNull();
});

it('tells why no code was sent, and deletes nothing', async () => {
  const { state } = await open(MyZorContainer);
  // The code could not be sent, so the message of the back end becomes the toast, the step with
  // CONFIRM does not open and the member stays signed in.
  backEnd.addRule({ path: 'delete/trigger', status: 500, body: { message: 'Not now' } });
  await press('DELETE MY ACCOUNT');
  await press('DELETE');
  await waitFor(() => expect(state().user.messageToast?.title).toBe('Not now'));
  expect(screen.queryByText('CONFIRM')).toBeNull();
  expect(state().login.isAuthSuccess).toBe(true);
});

// Each row names the button that opens a dialog, the press that leads to its second step, and a
// text that shows the last step is open. Signing out has one step, so its middle value is
// undefined.
it.each([
  ['DELETE MY ACCOUNT', 'DELETE', 'CONFIRM'],
  ['LOG OUT', undefined, 'THIS DEVICE'],
])('closes what "%s" has opened when the member has gone', async (button, next, last) => {
  const { store, state } = await open(MyZorContainer);
  await press(button);
  if (next) await press(next);
  await waitFor(() => screen.getByText(last));
  // Signs out through the store and not through a button of the dialog, so the dialog has to
  // notice by itself that its member has gone.
  store.dispatch(authActions.logoutCurrentDevice());
  await waitFor(() => expect(screen.queryByText(last)).toBeNull());
  const fay = { username: 'fresh@example.com', password: 'Passw0rd1' };
  store.dispatch(authActions.login(fay));
  await waitFor(() => expect(state().user.profile?.id).toBeTruthy());
  // The success of sending a code is reported while another member is signed in. This member asked
  // for no deletion, so the dialog must stay closed.
  store.dispatch(userActions.deleteAccountVerificationCodeSuccess());
  await settle();
  expect(screen.queryByText(last)).toBeNull();
});

it('asks for no code that was never sent', async () => {
  backEnd.addRule({ path: 'user/mobile', status: 500, body: { message: 'No message sent' } });
  await open(UpdateMobileNumberContainer, 'mobile');
  await press('VERIFY');
  await waitFor(() => screen.getByText('No message sent'));
  // The error is closed before the check, so that the test also covers what the page shows after
  // it: no text that claims a code was sent.
  fireEvent.press(screen.getByLabelText('ErrorAlertCloseButton'));
  await settle();
  expect(screen.queryByText(/was sent to/)).toBeNull();
});

it('saves one changed detail and leaves the others as they were', async () => {
  const { state } = await open(UserProfileContainer);
  // The last field is the date of birth and field 0 the first name. 'Anna ' is sent as 'Anna', and
  // the untouched last name 'Lee' goes along in the same request.
  await type('TextInput', '');
  await type('TextInput', '01/01/1999');
  await type('TextInput', 'Anna ', 0);
  await press('SAVE');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  const [{ body }] = backEnd.requests().filter(({ method }) => method === 'PATCH');
  expect(body).toEqual({ firstName: 'Anna', lastName: 'Lee', dateOfBirth: '01/01/1999' });
  expect(state().user.messageToast?.iconType).toBe('check');
});

it.each([
  [
    'UserManagement',
    userActions.updateUserProfile({ firstName: 'Anna', lastName: 'Lee', dateOfBirth: '' }),
  ],
  ['UpdateEmail', userActions.updateUserEmail({ email: 'anna@example.com' })],
  ['ChangePassword', userActions.changeUserPassword({ oldPassword: 'a', newPassword: 'b' })],
  ['ChangePassword', userActions.setUserPassword({ password: 'b' })],
])(
  'tells what was refused once: on the page %s, or wherever the member is',
  async (page, change) => {
    // The screen draws nothing, so a toast can come only from the components that open() mounts
    // beside it.
    const { store, state } = await open(() => null);
    // The rule is set for two refusals, one for each time the change is dispatched below.
    backEnd.addRule({ path: 'user|password', status: 500, body: { message: 'Not now' }, times: 2 });
    const user = () => state().user;
    mockPageInFront = page;
    store.dispatch(change);
    await waitFor(() => expect(user().errorMessage?.message).toBe('Not now'));
    await settle();
    // Changing this variable draws nothing by itself, so an unrelated action follows. A refusal
    // that the page in front has already had must not come back as a toast once that page is gone.
    mockPageInFront = '';
    store.dispatch(userActions.setOfflineStatus(true));
    await settle();
    expect(user().messageToast).toBeNull();

    // This time no page is in front. The refusal goes to the toast, and errorMessage is emptied so
    // that a page opened later does not tell it again.
    store.dispatch(change);
    await waitFor(() => expect(user().messageToast?.title).toBe('Not now'));
    expect(user().errorMessage).toBeUndefined();
  },
);

it('replaces no password without the old one while the details are unknown', async () => {
  const { store, state } = await open(ChangePasswordContainer);
  // A profile made from the sign-in data does not say whether the account has a password. The page
  // must then ask for the old one; getByLabelText throws if that field is absent.
  const short = mapCurrentUserToUserProfile(state().login.currentUser!);
  store.dispatch(userActions.setUserProfile(short));
  await settle();
  screen.getByLabelText('Current Password');
});

it('saves nothing before the details have been loaded', async () => {
  const { store, state } = await open(UserProfileContainer);
  const changes = () => backEnd.requests().filter(({ method }) => method === 'PATCH');
  // A load that is still running could replace the short profile set below, and the test would
  // then prove nothing.
  await waitFor(() => expect(state().user.isLoading).toBe(false));
  store.dispatch(
    userActions.setUserProfile(mapCurrentUserToUserProfile(state().login.currentUser!)),
  );
  await type('TextInput', 'Anna', 0);
  await press('SAVE');
  expect(changes()).toEqual([]);

  // After the real details arrive, the name typed earlier is still there and a second press sends
  // one PATCH. The date of birth was never typed, so a value with at least one character must come
  // from the loaded profile.
  store.dispatch(userActions.getUserProfile());
  await waitFor(() => expect(state().user.profile?.id).toBeTruthy());
  await settle();
  await press('SAVE');
  await waitFor(() => expect(changes()).toHaveLength(1));
  expect(changes()[0].body).toMatchObject({ dateOfBirth: expect.stringMatching(/./) });
});

it.each([
  ['signs in again', {}, true],
  ['asks for the one-time code that the new sign-in takes', { body: { mfaToken: 'm-1' } }, false],
])('%s after a new password', async (_, answer, isSignedIn) => {
  const { state } = await open(ChangePasswordContainer);
  // Kept to be compared later: a different token after the change proves that the member was
  // signed in anew.
  const { accessToken } = state().login.currentUser!;
  // Added after open(), so that it meets the sign-in that follows the new password and not the
  // first one.
  if (!isSignedIn) backEnd.addRule({ path: 'auth/signin', ...answer });
  await type('Current Password', 'Passw0rd1');
  await type('New Password', 'Passw0rd2');
  await type('Confirm Password', 'Passw0rd2');
  await press('SAVE');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect(state().user.messageToast?.iconType).toBe('check');
  expect(state().login.isAuthSuccess).toBe(isSignedIn);
  if (isSignedIn) expect(state().login.currentUser?.accessToken).not.toBe(accessToken);
  else expect(state().login).toMatchObject({ isShowLogin: true, mfaToken: 'm-1' });
});

it('signs in with a new password whose page was left', async () => {
  // No password page is mounted, so the new sign-in must not depend on that page being open.
  const { store, state } = await open(() => null);
  const toast = () => state().user.messageToast;
  const { accessToken } = state().login.currentUser!;
  const passwords = { oldPassword: 'Passw0rd1', newPassword: 'Passw0rd2' };
  store.dispatch(userActions.changeUserPassword(passwords));
  await waitFor(() => expect(toast()?.iconType).toBe('check'));
  await waitFor(() => expect(state().login.currentUser?.accessToken).not.toBe(accessToken));
});

it('gives an account its verified number before it lets the member go', async () => {
  const { state } = await open(UpdateMobileNumberContainer, 'mobile');
  await press('CONTINUE');
  expect(navigate).toHaveBeenLastCalledWith('UpdateMobileNumber');
  // The number is not verified yet, so the back button must not leave the page. The next press on
  // CONTINUE gets the member back to the form.
  fireEvent.press(screen.getByLabelText('icon-button'));
  await settle();
  expect(goBack).not.toHaveBeenCalled();
  await press('CONTINUE');

  await press('VERIFY');
  await waitFor(() => screen.getByText(/was sent to/));
  await type('TextInput', '123456');
  await press('SUBMIT');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  await waitFor(() => expect(state().user.profile?.verifiedMobileNumber).toBe(true));
  expect(state().user.showMobileVerifyModal).toBe(false);
});

describe('notifications', () => {
  it('asks the system before it turns push messages on', async () => {
    const groups = [
      { type: 'email', status: 'Subscribed' },
      { type: 'push-notification', status: 'Unsubscribed' },
      { type: 'sms', status: 'Unsubscribed' },
    ];
    backEnd.addRule({ path: 'notification-center', body: groups });
    const { state } = await open(NotificationsContainer);
    // Loading and saving use the same path, so the method tells them apart.
    const saved = () =>
      backEnd.requests().filter(({ path, method }) => /-center/.test(path) && method === 'POST');
    await waitFor(() => expect(state().notificationsCenter.subscriptionGroups).toEqual(groups));
    fireEvent(screen.getByLabelText('Push Notifications'), 'valueChange', true);
    await settle();

    // The system refuses first: the member is pointed to the settings and nothing is posted,
    // although the switch is on.
    jest.mocked(requestNotificationPermission).mockResolvedValueOnce(false);
    await press('SAVE');
    await waitFor(() => screen.getByText('Go to Settings'));
    expect(saved()).toEqual([]);

    jest.mocked(requestNotificationPermission).mockResolvedValueOnce(true);
    await press('SAVE');
    await waitFor(() => expect(state().user.messageToast?.title).toBe('Your changes are updated'));
    // Just the changed group is sent. Push goes from Unsubscribed to Subscribed, while email and
    // sms are left out; toMatchObject also compares the length of the list.
    expect(saved()).toMatchObject([{ body: [{ ...groups[1], status: 'Subscribed' }] }]);
  });

  it('has nothing more to save after a save, though the list cannot be loaded again', async () => {
    backEnd.addRule({ path: 'notification-center', body: [] });
    const { state } = await open(NotificationsContainer);
    await waitFor(() => screen.getByText('SAVE'));
    fireEvent(screen.getByLabelText('Email'), 'valueChange', true);
    await settle();
    // Limited to GET, so the save succeeds and the loading after it fails. Going back must still
    // work at once, with no change left to save.
    backEnd.addRule({ path: 'notification-center', method: 'GET', status: 500 });
    await press('SAVE');
    await waitFor(() => expect(state().user.messageToast?.iconType).toBe('check'));
    await waitFor(() => expect(state().notificationsCenter.isLoading).toBe(false));
    fireEvent.press(screen.getByLabelText('icon-button'));
    await settle();
    expect(goBack).toHaveBeenCalled();
  });

  it('offers nothing to save while the subscriptions are unknown', async () => {
    backEnd.addRule({ path: 'notification-center', status: 500 });
    await open(NotificationsContainer);
    await waitFor(() => screen.getByText('TRY AGAIN'));
    expect(screen.queryByText('SAVE')).toBeNull();
    // A failed load offers a retry in place of SAVE, which appears once the second load has
    // succeeded.
    await press('TRY AGAIN');
    await waitFor(() => screen.getByText('SAVE'));
  });
});
