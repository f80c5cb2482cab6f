/*
 * Carries out the registration requests and turns each answer or failure into actions for the
 * registration, user, social and auth states. The handlers catch their own failures, so a failed
 * request ends as an error in the state. The watchers at the end tie each handler to its action
 * and stop it when the form is cleared; the two sign-ups go through the watcher for sign-ins,
 * since they end with a user signed in.
 */
import { call, put } from 'typed-redux-saga';

import { authActions } from '../auth/slice';
import { buildErrorResponse, getErrorBody } from '../error/buildErrorResponse';
import { RegistrationDetailsAction } from '../registrationDetails/slice';
import { socialActions } from '../social/slice';
import { until, watchLatest, whileSignedIn } from '../store/safeWatcher';
import { watchSignIn } from '../store/signInWatcher';
import { userActions } from '../user/slice';
import { formatUserDataPayload } from '../user/userMappers';
import { getVerificationCode, registerSocialUser, registerUser, verifyCode } from './api';
import { RegistrationAction } from './slice';

export function* handleGetVerificationCode({
  payload,
}: ReturnType<typeof RegistrationAction.getVerificationCode>) {
  try {
    const answer = yield* call(getVerificationCode, payload);
    yield* put(RegistrationAction.getVerificationCodeSuccess(answer));
  } catch (failure) {
    yield* put(RegistrationAction.getVerificationCodeError(buildErrorResponse(failure)));
  }
}

export function* handleVerifyCode({ payload }: ReturnType<typeof RegistrationAction.verifyCode>) {
  try {
    const answer = yield* call(verifyCode, payload);
    yield* put(RegistrationAction.verifyCodeSuccess(answer));
    // Only a customer who is signed in has a number to replace. In a sign-up the number travels
    // with the registration request instead.
    if (payload.isLoggedIn) {
      yield* put(userActions.setVerifiedMobileNumber(payload.mobileNumber));
    }
    yield* put(userActions.setShowMobileVerifyModal(false));
  } catch (failure) {
    // Both error fields get the same body, and a later successful check clears both. Only the
    // second action marks the code itself as wrong.
    const error = getErrorBody(failure);
    yield* put(RegistrationAction.registerError(error));
    yield* put(RegistrationAction.verifyCodeError(error));
  }
}

export function* handleRegisterUser({
  payload,
}: ReturnType<typeof RegistrationAction.registerUser>) {
  try {
    const user = yield* call(registerUser, formatUserDataPayload(payload));
    // The typed details, password included, are dropped only after the sign-up succeeded, so a
    // failed attempt leaves the form filled in.
    yield* put(RegistrationDetailsAction.clearUserDetails());
    yield* put(authActions.clearError());
    yield* put(authActions.registerSuccess(user));
  } catch (failure) {
    yield* put(RegistrationAction.registerError(buildErrorResponse(failure)));
  }
}

export function* handleRegisterSocialUser({
  payload,
}: ReturnType<typeof RegistrationAction.registerSocialUser>) {
  try {
    const user = yield* call(registerSocialUser, payload);
    // Loading and the social sign-up are ended first, so that neither is still open when the user
    // counts as registered.
    yield* put(RegistrationAction.registerSocialUserSuccess());
    yield* put(socialActions.setSocialRegister(false));
    yield* put(authActions.registerSuccess(user));
  } catch (failure) {
    yield* put(RegistrationAction.registerError(buildErrorResponse(failure)));
  }
}

// The answer to a form that was left must not go on in the next one.
const formIsLeft = RegistrationAction.clearRegistration;

export const watchGetVerificationCode = watchLatest(
  RegistrationAction.getVerificationCode,
  until(formIsLeft, handleGetVerificationCode),
);
/**
 * The answer can write a number into the user's state, so the check is also bound by whileSignedIn
 * and not just by the form.
 */
export const watchVerifyCode = watchLatest(
  RegistrationAction.verifyCode,
  until(formIsLeft, whileSignedIn(handleVerifyCode)),
);
/**
 * The form's clearing is handed over as an argument here, as watchSignIn does the stopping itself.
 */
export const watchRegisterUser = watchSignIn(
  RegistrationAction.registerUser,
  handleRegisterUser,
  formIsLeft,
);
export const watchRegisterSocialUser = watchSignIn(
  RegistrationAction.registerSocialUser,
  handleRegisterSocialUser,
  formIsLeft,
);

export const registrationWatchers = [
  watchGetVerificationCode,
  watchVerifyCode,
  watchRegisterUser,
  watchRegisterSocialUser,
];
