/*
 * Carries out what the user slice asks for: each handler serves one action, calls the matching API
 * function and puts the success or failure action that settles the state. Some successes lead on
 * to further actions, such as loading the profile again, signing in with the new password or
 * signing out. Each watcher cancels an earlier run of the same action and drops a run still under
 * way when the token is unset, so a late answer does not reach the next member's state.
 */
import { call, put, select } from 'typed-redux-saga';

import { AnalyticsAction } from '../analytics/slice';
import { authActions } from '../auth/slice';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { reportFailure } from '../error/reportFailure';
import { HttpStatus } from '../http/httpStatus';
import { watchLatest, whileSignedIn } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { userActions } from './slice';
import { formatUserDataPayload } from './userMappers';

export function* handleUserProfile() {
  try {
    const user = yield* call(api.getUserData);
    // Comes before setUserProfile, which ends the loading: whoever waits for that finds the
    // checkout already informed.
    yield* put(CheckoutAction.setSavePayment(user.storeCard));
    yield* put(userActions.setUserProfile(user));
  } catch (failure) {
    yield* reportFailure(failure, userActions.setUserProfileError);
  }
}

export function* handleUpdateUserProfile({
  payload,
}: ReturnType<typeof userActions.updateUserProfile>) {
  try {
    // The server and analytics get the formatted change. The success action carries the payload as
    // entered, because the slice copies it straight into the profile.
    const change = formatUserDataPayload(payload);
    const status = yield* call(api.updateUserData, change);
    // Catches answers such as 204, which do not throw. The error action without a payload ends the
    // loading and marks the details as refused, and neither analytics nor the profile is touched.
    if (status !== HttpStatus.Ok) {
      yield* put(userActions.updateUserProfileError(undefined));
      return;
    }
    yield* put(AnalyticsAction.setUpdateUserAccountToState(change));
    // Must precede the reload: it lowers the loading flag and copies the change into the profile,
    // then getUserProfile raises the flag again. If the reload fails, the copied change remains.
    yield* put(userActions.updateUserProfileSuccess(payload));
    yield* put(userActions.getUserProfile());
  } catch (failure) {
    yield* reportFailure(failure, userActions.updateUserProfileError);
  }
}

/** The old tokens may have ended with the old password. */
function* signInAnew(password: string) {
  // An empty user name falls through to the e-mail too, because of || in place of ??.
  const { profile } = yield* select(stateSelector(StateEnum.user));
  const username = profile?.userName || profile?.email || '';
  yield* put(authActions.login({ username, password }));
}

export function* handleSetUserPassword({
  payload,
}: ReturnType<typeof userActions.setUserPassword>) {
  try {
    const answer = yield* call(api.setUserPassword, payload);
    // Put before the new sign-in, so isPasswordUpdated depends on the server's answer to the
    // change and not on how the sign-in turns out.
    yield* put(userActions.changeUserPasswordSuccess(answer));
    yield* signInAnew(payload.password);
  } catch (failure) {
    yield* reportFailure(failure, userActions.changeUserPasswordFailure);
  }
}

/**
 * Differs from handleSetUserPassword in sending the old password along; both share the success and
 * failure actions and the sign-in that follows.
 */
export function* handleUpdateUserPassword({
  payload,
}: ReturnType<typeof userActions.changeUserPassword>) {
  try {
    const answer = yield* call(api.updateUserPassword, payload);
    yield* put(userActions.changeUserPasswordSuccess(answer));
    yield* signInAnew(payload.newPassword);
  } catch (failure) {
    yield* reportFailure(failure, userActions.changeUserPasswordFailure);
  }
}

export function* handlePostTermsAndConditions({
  payload,
}: ReturnType<typeof userActions.postTermsAndConditions>) {
  try {
    const answer = yield* call(api.postTermsAndConditions, payload);
    yield* put(userActions.postTermsAndConditionsSuccess(answer));
  } catch (failure) {
    // The failure travels as thrown, without being built into an error response, which is why the
    // slice types it as unknown.
    yield* put(userActions.postTermsAndConditionsError(failure));
  }
}

export function* handleGetMobileVerificationCode({
  payload,
}: ReturnType<typeof userActions.getMobileVerificationCode>) {
  try {
    yield* call(api.getMobileVerificationCode, payload);
    yield* put(userActions.getMobileVerificationCodeSuccess());
  } catch (failure) {
    yield* put(userActions.getMobileVerificationFailed(buildErrorResponse(failure)));
  }
}

export function* handleUpdateUserEmail({
  payload,
}: ReturnType<typeof userActions.updateUserEmail>) {
  try {
    const answer = yield* call(api.updateUserEmail, payload);
    yield* put(AnalyticsAction.setUpdateUserAccountToState({ email: answer.email }));
    // An answer does not yet mean a change: the slice counts the e-mail as updated only if
    // recordUpdated is 1.
    yield* put(userActions.updateUserEmailSuccess(answer));
  } catch (failure) {
    yield* reportFailure(failure, userActions.updateUserEmailFailed);
  }
}

export function* handleDeleteAccountVerificationCode() {
  try {
    yield* call(api.requestDeleteAccountCode);
    yield* put(userActions.deleteAccountVerificationCodeSuccess());
  } catch (failure) {
    yield* reportFailure(failure, userActions.deleteAccountVerificationCodeFailed);
  }
}

export function* handleVerifyDeleteAccountCode({
  payload,
}: ReturnType<typeof userActions.verifyDeleteAccountCode>) {
  try {
    // An answer with a body is stored as it is, for example { deleted: true }; an empty one is
    // replaced by true, so the stored result is truthy either way.
    const answer = yield* call(api.verifyDeleteAccountCode, payload);
    // Whatever the answer says: the account is gone.
    yield* put(userActions.verifyDeleteAccountCodeSuccess(answer || true));
    // The result has to be stored before the sign-out, because the slice's reset carries over the
    // isAccountDeleted it finds.
    yield* put(authActions.logoutCurrentDevice());
    // This is the action whileSignedIn races against, so it ends this very run. A step added after
    // it would not be carried out.
    yield* put(authActions.unsetToken());
  } catch (failure) {
    yield* reportFailure(failure, userActions.verifyDeleteAccountFailed);
  }
}

export function* handleVerifyEmailAddress() {
  try {
    yield* call(api.verifyEmailAddress);
    yield* put(userActions.verifyEmailAddressSuccess());
  } catch (failure) {
    yield* put(userActions.verifyEmailAddressError(buildErrorResponse(failure)));
  }
}

/**
 * Also serves the reload that handleUpdateUserProfile asks for. With several requests in a row,
 * only the last one's answer is stored.
 */
export const watchUserProfile = watchLatest(
  userActions.getUserProfile,
  whileSignedIn(handleUserProfile),
);
export const watchUpdateUserProfile = watchLatest(
  userActions.updateUserProfile,
  whileSignedIn(handleUpdateUserProfile),
);
/**
 * Setting and changing a password are separate actions, so a run of one does not cancel a run of
 * the other, though both settle the same flags.
 */
export const watchSetUserPassword = watchLatest(
  userActions.setUserPassword,
  whileSignedIn(handleSetUserPassword),
);
export const watchUpdateUserPassword = watchLatest(
  userActions.changeUserPassword,
  whileSignedIn(handleUpdateUserPassword),
);
/**
 * Dropping the run does not stop the API function, which is a plain promise and goes on after its
 * wait for the address. That is why it remembers the session itself.
 */
export const watchPostTermsAndConditions = watchLatest(
  userActions.postTermsAndConditions,
  whileSignedIn(handlePostTermsAndConditions),
);
export const watchGetMobileVerificationCode = watchLatest(
  userActions.getMobileVerificationCode,
  whileSignedIn(handleGetMobileVerificationCode),
);
export const watchUpdateUserEmail = watchLatest(
  userActions.updateUserEmail,
  whileSignedIn(handleUpdateUserEmail),
);
export const watchDeleteAccountVerificationCode = watchLatest(
  userActions.deleteAccountVerificationCode,
  whileSignedIn(handleDeleteAccountVerificationCode),
);
export const watchVerifyDeleteAccountCode = watchLatest(
  userActions.verifyDeleteAccountCode,
  whileSignedIn(handleVerifyDeleteAccountCode),
);
export const watchVerifyEmailAddress = watchLatest(
  userActions.verifyEmailAddress,
  whileSignedIn(handleVerifyEmailAddress),
);

/**
 * A new watcher has to be added here too; declaring it above starts nothing.
 */
export const userWatchers = [
  watchUserProfile,
  watchUpdateUserProfile,
  watchSetUserPassword,
  watchUpdateUserPassword,
  watchPostTermsAndConditions,
  watchGetMobileVerificationCode,
  watchUpdateUserEmail,
  watchDeleteAccountVerificationCode,
  watchVerifyDeleteAccountCode,
  watchVerifyEmailAddress,
];
