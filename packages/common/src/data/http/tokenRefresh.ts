import type { Dispatch } from '@reduxjs/toolkit';

import { GrantType } from '../../domain/account/constants';
import { RuntimeConfig } from '../../platform/config';
import { AnalyticsAction } from '../analytics/slice';
import { getNewToken } from '../auth/api';
import { atSessionEnd } from '../auth/sessionEnd';
import { authActions } from '../auth/slice';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { favouriteActions } from '../favourite/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { userActions } from '../user/slice';
import { isSessionRefusal, toFailure } from './httpError';
import { getStatusCode, isRefusal } from './httpStatus';
import { rememberSession, saveToken } from './session';
import { intercept } from './transport';
import type { TransportRequest } from './transportTypes';

/** A token that was just renewed and is refused all the same will not be accepted a moment later. */
const REFRESH_PAUSE_MS = 60_000;

/** Time-out and too many requests. */
const askAgainLater = [408, 429];

/** Only a refusal proves that the session is over. A lost or failed request tells nothing. */
const isSessionOver = (failure: unknown) => {
  const { statusCode } = buildErrorRecord(failure);
  return isRefusal(statusCode) && !askAgainLater.includes(getStatusCode(statusCode));
};

/** The sign-out empties the flag that opens the sign-in screen, so that one is raised after it. */
const loseSession = (dispatch: Dispatch) => {
  dispatch(AnalyticsAction.setAuthTokenExpired(true));
  dispatch(authActions.logoutCurrentDevice());
  dispatch(authActions.loggedUserToLogin());
  dispatch(errorActions.clearError());
  dispatch(CheckoutAction.resetPayment());
  dispatch(orderActions.clearOrderError());
  dispatch(favouriteActions.resetStatus());
};

const requestTokens = async () => {
  const answer = await getNewToken({
    refreshToken: RuntimeConfig.refreshToken,
    grantType: GrantType.REFRESH,
  });
  if (!answer || typeof answer !== 'object')
    throw new Error('The refresh was answered with a page');
  return answer;
};

const refreshSession = async (dispatch: Dispatch) => {
  const isSession = rememberSession();
  const { refreshToken: sent } = RuntimeConfig;
  // The member may have signed in anew meanwhile.
  const isSameSession = () => isSession() && RuntimeConfig.refreshToken === sent;
  dispatch(authActions.loading());
  const answer = await requestTokens().catch((failure: unknown) => {
    if (!isSameSession()) return undefined;
    if (isSessionOver(failure)) loseSession(dispatch);
    else dispatch(authActions.stopLoading());
    throw failure;
  });
  if (!answer || !isSameSession()) return;

  const { accessToken, refreshToken, verifiedMobileNumber } = answer;
  if (!accessToken || !refreshToken) {
    loseSession(dispatch);
    if (accessToken === undefined || refreshToken === undefined) {
      throw new Error('The token refresh was answered without tokens');
    }
    return;
  }
  saveToken(answer);
  dispatch(authActions.refreshTokenSuccess({ accessToken, refreshToken }));
  dispatch(userActions.getUserProfile());
  if (!verifiedMobileNumber) {
    dispatch(socialActions.setSocialRegister(true));
    dispatch(userActions.setShowMobileVerifyModal(true));
  }
};

/**
 * All requests wait for a token refresh. When the member signs out meanwhile, the requests go on at once,
 * since the refresh counts no more. When the refresh itself has ended the session, the requests must fail
 * with it: its failure arrives a moment after the session's end, hence the timer.
 */
const untilSessionEnd = (refresh: Promise<void>) => {
  let stop = () => {};
  const ended = new Promise<void>((resolve) => {
    stop = atSessionEnd(() => setTimeout(resolve));
  });
  return Promise.race([refresh, ended]).finally(stop);
};

/** With the token as it stands now, if the request carries one. */
const authorised = (request: TransportRequest): TransportRequest =>
  request.headers?.Authorization === undefined
    ? request
    : { ...request, headers: { ...request.headers, Authorization: RuntimeConfig.accessToken } };

/**
 * Answers refused sessions with one shared token refresh. Meanwhile new requests wait; afterwards
 * each refused request is sent once more. Gives a function that ends this.
 */
export const registerUnauthorizedInterceptor = (dispatch: Dispatch) => {
  let refreshing: Promise<void> | undefined;

  let renewed = { accessToken: '', at: 0 };

  const startRefresh = () => {
    const { accessToken } = RuntimeConfig;
    refreshing = untilSessionEnd(refreshSession(dispatch)).finally(() => {
      refreshing = undefined;
      if (RuntimeConfig.accessToken !== accessToken) {
        renewed = { accessToken: RuntimeConfig.accessToken, at: Date.now() };
      }
    });
    return refreshing;
  };
  const wasJustRenewed = () =>
    RuntimeConfig.accessToken === renewed.accessToken && Date.now() - renewed.at < REFRESH_PAUSE_MS;

  return intercept((send) => async (request) => {
    if (request.skipsTokenRefresh) return send(request);
    await refreshing?.catch(() => {
      throw toFailure(request, 'Request call failed');
    });
    const sent = authorised(request);
    try {
      return await send(sent);
    } catch (failure) {
      if (!isSessionRefusal(failure)) throw failure;
      // A refusal that comes in after the refresh was still sent with the old token.
      const hasNewToken = sent.headers?.Authorization !== RuntimeConfig.accessToken;
      if (refreshing) await refreshing;
      else if (RuntimeConfig.refreshToken && !hasNewToken) {
        if (wasJustRenewed()) throw failure;
        await startRefresh();
      }
      return send(authorised(request));
    }
  });
};
