/*
 * Exchanges a social sign-in for a user and then either logs that user in or opens the sign-up.
 */
import { call, put } from 'typed-redux-saga';

import { authActions } from '../auth/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { watchSignIn } from '../store/signInWatcher';
import { userActions } from '../user/slice';
import { getSocialSignIn } from './api';
import { socialActions } from './slice';

export function* handleSocialSignIn({ payload }: ReturnType<typeof socialActions.getSocialSignIn>) {
  try {
    const user = yield* call(getSocialSignIn, payload);
    // Put before the decision, so loading ends and the user is stored on both routes.
    yield* put(socialActions.getSocialSignInSuccess(user));

    const { accessToken, refreshToken, verifiedMobileNumber, isExistingAccount } = user;
    // Logging in takes a verified mobile number and both tokens; if one is missing, the sign-up
    // follows.
    if (verifiedMobileNumber && accessToken && refreshToken) {
      const cardNumber = String(user.cardNumber ?? '');
      yield* put(authActions.loginSuccess({ ...user, accessToken, refreshToken, cardNumber }));
      return;
    }
    yield* put(socialActions.setSocialRegister(true));
    // An existing account that lacks just the verification is marked as such in addition.
    if (!verifiedMobileNumber && isExistingAccount) {
      yield* put(userActions.setExistingUserMobileVerify(true));
    }
  } catch (failure) {
    yield* put(socialActions.error(buildErrorResponse(failure)));
  }
}

export const watchSocialSignIn = watchSignIn(
  socialActions.getSocialSignIn,
  handleSocialSignIn,
  socialActions.stopLoading,
);

export const socialWatchers = [watchSocialSignIn];
