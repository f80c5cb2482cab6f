import { call, put } from 'typed-redux-saga';

import { clearPersistedState } from '../../platform/storage/persistedState';
import { deleteCurrentUserFromStorage } from '../../platform/storage/storedUser';
import { survey } from '../../platform/survey';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { favouriteActions } from '../favourite/slice';
import { dropTokens, heldTokens } from '../http/session';
import { loyaltyActions } from '../loyalty/slice';
import { dropCurrentOrderId } from '../order/currentOrderId';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { watchLatest } from '../store/safeWatcher';
import { userActions } from '../user/slice';
import { logoutAll } from './api';
import { forgetSession } from './sessionEnd';
import { authActions } from './slice';

export function* handleUnsetToken() {
  dropTokens();
  forgetSession();
  yield* put(authActions.setTokenStatus(false));
}

/**
 * The one way out of a session, however it ends. Each slice forgets the rest of what it knows of the
 * member with `unsetToken`, as does what is remembered outside the store.
 * It must end without a wait: after a lost session the sign-in screen is asked for right behind it,
 * and `unsetToken` would take that request back.
 */
export function* handleClearUserData() {
  yield* put(loyaltyActions.updateRedeemDollars(null));
  yield* put(userActions.clearUserProfile());
  yield* put(socialActions.clearSocialState());
  yield* put(cartActions.clearCart());
  yield* put(orderActions.setOrderResponse(null));
  yield* put(orderActions.clearOrderResponse());
  yield* put(favouriteActions.clearFavourite());
  yield* put(loyaltyActions.clearUserRewards());
  yield* put(CheckoutAction.setPaymentResponse(null));
  yield* put(authActions.unsetToken());
  yield* put(loyaltyActions.clearActiveReward());
  yield* put(loyaltyActions.setUserCoffeeLoyalty(null));
  yield* put(loyaltyActions.setUserLoyaltyToState(null));
  // The next start must neither sign the member in again nor take their order for a guest's.
  void deleteCurrentUserFromStorage();
  void dropCurrentOrderId();
  // Nor may the next survey be theirs.
  survey.reset();
  yield* call(clearPersistedState);
}

export const handleLogoutFromCurrentDevice = handleClearUserData;

export function* handleLogoutFromAllDevices() {
  const session = heldTokens();
  // Whoever goes on meanwhile must not order in the member's name.
  yield* handleClearUserData();
  try {
    yield* call(logoutAll, session);
    yield* put(authActions.logoutAllDevicesSuccess());
  } catch (failure) {
    yield* put(authActions.logoutAllDevicesError(buildErrorResponse(failure)));
  }
}

export const watchUnsetToken = watchLatest(authActions.unsetToken, handleUnsetToken);
export const watchLogoutFromCurrentDevice = watchLatest(
  authActions.logoutCurrentDevice,
  handleLogoutFromCurrentDevice,
);
export const watchLogoutFromAllDevices = watchLatest(
  authActions.logoutAllDevices,
  handleLogoutFromAllDevices,
);

export const signOutWatchers = [
  watchUnsetToken,
  watchLogoutFromCurrentDevice,
  watchLogoutFromAllDevices,
];
