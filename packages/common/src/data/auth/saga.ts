import { call, put } from 'typed-redux-saga';

import { clearPersistedState } from '../../platform/storage/persistedState';
import { LoginRegistrationTexts } from '../../texts';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorRecord, buildErrorResponse } from '../error/buildErrorResponse';
import { favouriteActions } from '../favourite/slice';
import { dropTokens, holdTokens } from '../http/session';
import { loyaltyActions } from '../loyalty/slice';
import { notificationsCenterActions } from '../notificationsCenter/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { watchLatest, whileSignedIn } from '../store/safeWatcher';
import { userActions } from '../user/slice';
import { mapCurrentUserToUserProfile } from '../user/userMappers';
import {
  forgotPassword,
  isOTPChallenge,
  login,
  logoutAll,
  resetPassword,
  verifyLoginOTPCode,
} from './api';
import { authActions } from './slice';

const signInFailed = {
  au: LoginRegistrationTexts.AU.loginUnexpectedError,
  us: LoginRegistrationTexts.US.loginUnexpectedError,
};

function* askForMobileNumber(verifiedMobileNumber: boolean | undefined) {
  if (verifiedMobileNumber) return;
  yield* put(socialActions.setSocialRegister(true));
  yield* put(userActions.setShowMobileVerifyModal(true));
}

/** Nobody is signed in after a failure, so no later request may carry a token either. */
function* refuseLogin(failure: unknown) {
  dropTokens();
  yield* put(authActions.loginError(buildErrorResponse(failure, signInFailed)));
}

export function* handleLogin({ payload }: ReturnType<typeof authActions.login>) {
  try {
    const answer = yield* call(login, payload);
    if (isOTPChallenge(answer)) {
      yield* put(authActions.setRequiresOTP({ mfaToken: answer.mfaToken }));
    } else if (!answer.firstName && !answer.lastName && !answer.email) {
      yield* refuseLogin(undefined);
    } else {
      yield* put(authActions.loginSuccess(answer));
      yield* askForMobileNumber(answer.verifiedMobileNumber);
    }
  } catch (failure) {
    yield* refuseLogin(failure);
  }
}

/** A guest's order would be paid without points, and missing from the member's list. */
function* orderInMembersName() {
  yield* put(orderActions.clearOrderResponse());
  yield* put(orderActions.clearOrderError());
  yield* put(orderActions.setShouldUpdateOrder(true));
}

export function* handleLoginSuccess({
  payload: user,
}: ReturnType<typeof authActions.loginSuccess>) {
  holdTokens(user);
  yield* put(userActions.setUserProfile(mapCurrentUserToUserProfile(user)));
  yield* put(CheckoutAction.setSavePayment(user.storeCard));
  yield* put(userActions.getUserProfile());
  yield* put(loyaltyActions.getUserLoyalty());
  yield* put(loyaltyActions.getUserRewards());
  yield* orderInMembersName();
}

export function* handleVerifyLoginOTP({ payload }: ReturnType<typeof authActions.verifyLoginOTP>) {
  yield* put(authActions.setOTPError(null));
  yield* put(authActions.setOTPSubmittedLoading(true));
  try {
    const user = yield* call(verifyLoginOTPCode, payload);
    yield* put(authActions.loginSuccess(user));
    yield* put(authActions.setDoesNotRequireOTP());
    yield* askForMobileNumber(user.verifiedMobileNumber);
  } catch (failure) {
    yield* put(authActions.setOTPError(buildErrorRecord(failure)));
  } finally {
    yield* put(authActions.setOTPSubmittedLoading(false));
  }
}

export function* handleRegistrationSuccess({
  payload: user,
}: ReturnType<typeof authActions.registerSuccess>) {
  // The profile is asked for at once, so the tokens cannot wait for the app to pass them on.
  holdTokens(user);
  yield* put(userActions.getUserProfile());
  yield* orderInMembersName();
}

export function* handleUnsetToken() {
  dropTokens();
  yield* put(authActions.setTokenStatus(false));
}

export function* handleSetCurrentUserToState({
  payload: user,
}: ReturnType<typeof authActions.setCurrentUserToState>) {
  if (user) holdTokens(user);
  else yield* put(authActions.setTokenStatus(false));
}

/**
 * Takes the member out of every slice. It must end without a wait: after a lost session the
 * sign-in screen is asked for right behind it, and `unsetToken` would take that request back.
 */
export function* handleClearUserData() {
  yield* put(loyaltyActions.updateRedeemDollars(null));
  yield* put(userActions.clearUserProfile());
  // After the profile: while there is one, the empty list would go into the member's order cache.
  yield* put(
    orderActions.setCurrentOrRecentOrders({
      currentOrRecentOrders: [],
      clearCurrentAndRecentOrders: true,
    }),
  );
  yield* put(socialActions.clearSocialState());
  yield* put(cartActions.clearCart());
  yield* put(orderActions.setOrderResponse(null));
  yield* put(orderActions.clearOrderResponse());
  yield* put(favouriteActions.clearFavourite());
  yield* put(notificationsCenterActions.clear());
  yield* put(loyaltyActions.clearUserRewards());
  yield* put(CheckoutAction.setPaymentResponse(null));
  yield* put(authActions.unsetToken());
  yield* put(loyaltyActions.clearActiveReward());
  yield* put(loyaltyActions.setUserCoffeeLoyalty(null));
  yield* put(loyaltyActions.setUserLoyaltyToState(null));
  yield* call(clearPersistedState);
}

export const handleLogoutFromCurrentDevice = handleClearUserData;

export function* handleLogoutFromAllDevices() {
  try {
    yield* call(logoutAll);
    yield* put(authActions.logoutAllDevicesSuccess());
    yield* handleClearUserData();
  } catch (failure) {
    // The app shows the member as signed out either way, so this device must be.
    yield* handleClearUserData();
    yield* put(authActions.logoutAllDevicesError(buildErrorResponse(failure)));
  }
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

export const watchLogin = watchLatest(authActions.login, whileSignedIn(handleLogin));
export const watchLoginSuccess = watchLatest(authActions.loginSuccess, handleLoginSuccess);
export const watchRegistrationSuccess = watchLatest(
  authActions.registerSuccess,
  handleRegistrationSuccess,
);
export const watchUnsetToken = watchLatest(authActions.unsetToken, handleUnsetToken);
export const watchSetCurrentUserToState = watchLatest(
  authActions.setCurrentUserToState,
  handleSetCurrentUserToState,
);
export const watchLogoutFromCurrentDevice = watchLatest(
  authActions.logoutCurrentDevice,
  handleLogoutFromCurrentDevice,
);
export const watchLogoutFromAllDevices = watchLatest(
  authActions.logoutAllDevices,
  handleLogoutFromAllDevices,
);
export const watchForgotPassword = watchLatest(authActions.forgotPassword, handleForgotPassword);
export const watchResetPassword = watchLatest(authActions.resetPassword, handleResetPassword);
export const watchVerifyLoginOTP = watchLatest(
  authActions.verifyLoginOTP,
  whileSignedIn(handleVerifyLoginOTP),
);

export const authWatchers = [
  watchLogin,
  watchLoginSuccess,
  watchRegistrationSuccess,
  watchUnsetToken,
  watchSetCurrentUserToState,
  watchLogoutFromCurrentDevice,
  watchLogoutFromAllDevices,
  watchForgotPassword,
  watchResetPassword,
  watchVerifyLoginOTP,
];
