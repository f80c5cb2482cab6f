import { call, put, select } from 'typed-redux-saga';

import { forgetSocialSignIn } from '../../platform/storage/socialSignIn';
import { deleteCurrentUserFromStorage } from '../../platform/storage/storedUser';
import { LoginRegistrationTexts } from '../../texts';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorRecord, buildErrorResponse } from '../error/buildErrorResponse';
import { isRefusal } from '../http/httpStatus';
import { dropTokens, heldTokens, saveToken } from '../http/session';
import { loyaltyActions } from '../loyalty/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { watchLatest } from '../store/safeWatcher';
import { watchSignIn } from '../store/signInWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import { userActions } from '../user/slice';
import { mapCurrentUserToUserProfile } from '../user/userMappers';
import { forgotPassword, isOTPChallenge, login, resetPassword, verifyLoginOTPCode } from './api';
import { authActions } from './slice';
import { handleClearUserData, signOutWatchers } from './signOutSaga';

const signInFailed = {
  au: LoginRegistrationTexts.AU.loginUnexpectedError,
  us: LoginRegistrationTexts.US.loginUnexpectedError,
};

/**
 * A member signs in anew after a new password, which may have ended their tokens. When that takes a
 * code or is refused they are a member no more. What they were about to order waits on the sign-in
 * page, which opens wherever they are.
 */
function* askToSignIn() {
  if (!heldTokens().refreshToken) return;
  dropTokens();
  void deleteCurrentUserFromStorage();
  yield* put(authActions.loggedUserToLogin());
}

/** Whoever leaves that page without having signed in goes on as a guest. */
export function* handleSignInGivenUp() {
  const { currentUser, isAuthSuccess } = yield* select(stateSelector(StateEnum.login));
  if (currentUser && !isAuthSuccess) yield* handleClearUserData();
}

/** Whoever has left the sign-in page goes on elsewhere: only a success still concerns them. */
function* isLoginLeft() {
  const { isLoading } = yield* select(stateSelector(StateEnum.login));
  return !isLoading && !heldTokens().refreshToken;
}

export function* handleLogin({ payload }: ReturnType<typeof authActions.login>) {
  try {
    const answer = yield* call(login, payload);
    if (isOTPChallenge(answer)) {
      if (yield* isLoginLeft()) return;
      yield* put(authActions.setRequiresOTP(answer));
      yield* askToSignIn();
    } else if (!answer.firstName && !answer.lastName && !answer.email) {
      throw new Error('The sign-in was answered without a name.');
    } else {
      yield* put(authActions.loginSuccess(answer));
    }
  } catch (failure) {
    if (yield* isLoginLeft()) return;
    const error = buildErrorResponse(failure, signInFailed);
    if (heldTokens().refreshToken && !isRefusal(error.statusCode)) {
      // Nobody knows whether the tokens have ended: the next request tells.
      yield* put(authActions.stopLoading());
      return;
    }
    yield* put(authActions.loginError(error));
    yield* askToSignIn();
  }
}

/**
 * The one beginning of a session, after a sign-in and a sign-up: what the answer tells is in place
 * before anything is asked for in the member's name.
 */
export function* handleLoginSuccess(
  action: ReturnType<typeof authActions.loginSuccess | typeof authActions.registerSuccess>,
) {
  const { payload: user } = action;
  const { profile } = yield* select(stateSelector(StateEnum.user));
  if (profile?.cardNumber && String(profile.cardNumber) !== String(user.cardNumber)) {
    // Somebody else's session was never ended. Without their data this sign-in starts again.
    yield* handleClearUserData();
    yield* put(action);
    return;
  }
  saveToken(user);
  // The window of an identity provider may still be open, for an attempt that is over.
  void forgetSocialSignIn();
  yield* put(orderActions.clearOrderResponse());
  yield* put(orderActions.clearOrderError());
  yield* put(userActions.setUserProfile(mapCurrentUserToUserProfile(user)));
  yield* put(CheckoutAction.setSavePayment(user.storeCard));
  yield* put(userActions.getUserProfile());
  yield* put(loyaltyActions.getUserLoyalty());
  yield* put(loyaltyActions.getUserRewards());
  // A guest's order would be paid without points, and missing from the member's list.
  yield* put(orderActions.setShouldUpdateOrder(true));
  if (authActions.loginSuccess.match(action) && !user.verifiedMobileNumber) {
    yield* put(socialActions.setSocialRegister(true));
    yield* put(userActions.setShowMobileVerifyModal(true));
  }
}

export const handleRegistrationSuccess = handleLoginSuccess;

export function* handleVerifyLoginOTP({ payload }: ReturnType<typeof authActions.verifyLoginOTP>) {
  yield* put(authActions.setOTPError(null));
  yield* put(authActions.setOTPSubmittedLoading(true));
  try {
    const user = yield* call(verifyLoginOTPCode, payload);
    yield* put(authActions.loginSuccess(user));
  } catch (failure) {
    yield* put(authActions.setOTPError(buildErrorRecord(failure)));
  } finally {
    yield* put(authActions.setOTPSubmittedLoading(false));
  }
}

export function* handleSetCurrentUserToState({
  payload: user,
}: ReturnType<typeof authActions.setCurrentUserToState>) {
  if (user) saveToken(user);
  else yield* put(authActions.setTokenStatus(false));
}

export function* handleForgotPassword({ payload }: ReturnType<typeof authActions.forgotPassword>) {
  try {
    yield* call(forgotPassword, payload);
    yield* put(authActions.forgotPasswordSuccess());
  } catch (failure) {
    yield* put(authActions.forgotPasswordError(buildErrorRecord(failure)));
  }
}

export function* handleResetPassword({ payload }: ReturnType<typeof authActions.resetPassword>) {
  try {
    yield* call(resetPassword, payload);
    yield* put(authActions.resetPasswordSuccess());
  } catch (failure) {
    yield* put(authActions.resetPasswordError(buildErrorRecord(failure)));
  }
}

export const watchLogin = watchSignIn(authActions.login, handleLogin, authActions.stopLoading);
export const watchSignInGivenUp = watchLatest(
  authActions.setDoesNotRequireOTP,
  handleSignInGivenUp,
);
export const watchLoginSuccess = watchLatest(authActions.loginSuccess, handleLoginSuccess);
export const watchRegistrationSuccess = watchLatest(
  authActions.registerSuccess,
  handleRegistrationSuccess,
);
export const watchSetCurrentUserToState = watchLatest(
  authActions.setCurrentUserToState,
  handleSetCurrentUserToState,
);
export const watchForgotPassword = watchLatest(authActions.forgotPassword, handleForgotPassword);
export const watchResetPassword = watchLatest(authActions.resetPassword, handleResetPassword);
export const watchVerifyLoginOTP = watchSignIn(authActions.verifyLoginOTP, handleVerifyLoginOTP);

export const authWatchers = [
  watchLogin,
  watchSignInGivenUp,
  watchLoginSuccess,
  watchRegistrationSuccess,
  ...signOutWatchers,
  watchSetCurrentUserToState,
  watchForgotPassword,
  watchResetPassword,
  watchVerifyLoginOTP,
];
