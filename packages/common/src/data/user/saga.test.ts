/*
 * Runs the user sagas and the slice in a real store against a local back end, from the dispatched
 * action to the resulting state. Each test begins with a fresh store in which a member has signed
 * in and the profile has loaded. It then dispatches actions, adds rules where the back end should
 * answer differently, and waits for the state to settle before it looks.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { RuntimeConfig } from '../../platform/config';
import { authActions } from '../auth/slice';
import { CheckoutAction } from '../checkout/slice';
import { createAppStore, type AppStore } from '../store/store';
import { userActions } from './slice';

const backEnd = startLocalBackEnd();
let store: AppStore;

const user = () => store.getState().user;
/**
 * Checks both flags because the deletion requests have one of their own. It works right after a
 * dispatch, since the reducer raises the flag before dispatch returns.
 */
const finished = () => until(() => !user().isLoading && !user().isDeleteUserLoading);

beforeEach(async () => {
  store = createAppStore();
  store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  // Waiting for the end of the loading as well keeps the first profile load from mixing with the
  // requests of a test.
  await until(() => !!user().profile?.id && !user().isLoading);
});

const change = { firstName: 'Anna', lastName: 'Lee', dateOfBirth: '31/12/1990' };

it('changes the profile and reads it again', async () => {
  store.dispatch(userActions.updateUserProfile(change));
  await until(() => user().profile?.firstName === 'Anna');
  expect(user()).toMatchObject({ isUpdateUserSuccess: true });
  expect(store.getState().analytics.updateUserAccountState).toEqual(change);
});

it('knows what was changed, though the profile cannot be loaded again', async () => {
  // Only GET fails, so the changes of the profile and the e-mail still get their normal answers.
  backEnd.addRule({ method: 'GET', path: '/prod/user$', status: 500, times: 9 });
  store.dispatch(userActions.updateUserProfile(change));
  await until(() => user().isUpdateUserSuccess && !user().isLoading);
  store.dispatch(userActions.updateUserEmail({ email: 'anna@example.com' }));
  await until(() => user().isEmailUpdated);
  // With every reload failing, these values can only come from the success actions that write into
  // the loaded profile.
  expect(user().profile).toMatchObject({ ...change, email: 'anna@example.com' });
});

it('accepts changed terms for nobody but the member who has read them', async () => {
  // The delay keeps the acceptance waiting while one member signs out and the next signs in.
  backEnd.addRule({ path: '/json', delayMs: 100 });
  store.dispatch(userActions.postTermsAndConditions({}));
  store.dispatch(authActions.logoutCurrentDevice());
  store.dispatch(authActions.login({ username: 'fresh@example.com', password: 'Passw0rd1' }));
  await until(() => store.getState().login.isAuthSuccess);
  // Without this wait, an acceptance sent late would go unnoticed by the check below.
  await allAnswered();
  expect(backEnd.requestsTo('usertermsandconditions')).toEqual([]);
});

it('leaves the switch for saving payment details to the member', async () => {
  const isSaved = () => store.getState().checkout.isSavePayment;
  const before = isSaved();
  store.dispatch(CheckoutAction.toggleSavePayment());
  // The reload hands the server's storeCard to the checkout slice again, which must not undo the
  // toggle.
  store.dispatch(userActions.getUserProfile());
  await finished();
  expect(isSaved()).toBe(!before);
});

it('reports neither success nor error for a change answered without content', async () => {
  // A 204 throws nothing, so it reaches the saga's own status check, which puts the error action
  // without a payload.
  backEnd.addRule({ method: 'PATCH', path: 'user', status: 204 });
  store.dispatch(userActions.updateUserProfile(change));
  await finished();
  expect(user()).toMatchObject({ isUpdateUserSuccess: false, errorMessage: undefined });
});

it('keeps the profile when it comes back as nonsense', async () => {
  const { profile } = user();
  backEnd.addRule({ path: 'user', body: '<html>' });
  store.dispatch(userActions.getUserProfile());
  await finished();
  expect(user().profile).toEqual(profile);
  // An unchanged profile alone would not show that the answer was refused; the error does.
  expect(user().errorMessage).toMatchObject({ heading: expect.any(String) });
});

it('tells why a password was not changed', async () => {
  const passwords = { oldPassword: 'wrong', newPassword: 'Passw0rd2' };
  store.dispatch(userActions.changeUserPassword(passwords));
  await finished();
  expect(user()).toMatchObject({ isPasswordUpdated: false, errorMessage: { statusCode: 400 } });
  // The failed request had the new password in its body, and the error slice must not pick it up.
  expect(JSON.stringify(store.getState().error)).not.toContain('Passw0rd2');
});

it('signs out once the deletion of the account is confirmed', async () => {
  store.dispatch(userActions.deleteAccountVerificationCode());
  await finished();
  expect(user().isAccountVerificationCodeSent).toBe(true);
  store.dispatch(userActions.verifyDeleteAccountCode({ code: 123456 }));
  await finished();
  // The answer outlasts the reset at the sign-out, while the profile becomes undefined rather than
  // null.
  expect(user()).toMatchObject({ isAccountDeleted: { deleted: true }, profile: undefined });
  expect(store.getState().login.isAuthSuccess).toBe(false);
  expect(RuntimeConfig).toMatchObject({ accessToken: '', refreshToken: '' });
});
