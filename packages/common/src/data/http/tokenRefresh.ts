import type { Dispatch } from '@reduxjs/toolkit';
import { CanceledError, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

import { GrantType } from '../../domain/account/constants';
import { RuntimeConfig } from '../../platform/config';
import { AnalyticsAction } from '../analytics/slice';
import { getNewToken } from '../auth/api';
import { authActions } from '../auth/slice';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { favouriteActions } from '../favourite/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { userActions } from '../user/slice';
import { plainRefusal } from './httpError';
import { getStatusCode, HttpStatus, isRefusal } from './httpStatus';
import { rememberSession, saveToken } from './session';
import { transport } from './transport';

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
  const isSameSession = rememberSession();
  dispatch(authActions.loading());
  const answer = await requestTokens().catch((failure: unknown) => {
    if (!isSameSession()) return undefined;
    if (isSessionOver(failure)) loseSession(dispatch);
    else dispatch(authActions.refreshTokenFailed());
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
 * Answers refused sessions with one shared token refresh. Meanwhile new requests wait; afterwards
 * each refused request is sent once more. Gives a function that takes both out again.
 */
export const registerUnauthorizedInterceptor = (dispatch: Dispatch) => {
  let refreshing: Promise<void> | undefined;

  let renewed = { accessToken: '', at: 0 };

  const startRefresh = () => {
    const { accessToken } = RuntimeConfig;
    refreshing = refreshSession(dispatch).finally(() => {
      refreshing = undefined;
      if (RuntimeConfig.accessToken !== accessToken) {
        renewed = { accessToken: RuntimeConfig.accessToken, at: Date.now() };
      }
    });
    return refreshing;
  };
  const wasJustRenewed = () =>
    RuntimeConfig.accessToken === renewed.accessToken && Date.now() - renewed.at < REFRESH_PAUSE_MS;

  const waitAndAuthorise = async (request: InternalAxiosRequestConfig) => {
    if (request.skipsTokenRefresh) return request;
    if (refreshing) {
      await refreshing.catch(() => {
        throw new CanceledError('Request call failed');
      });
    }
    if (request.headers.get('Authorization') != null) {
      request.headers.set('Authorization', RuntimeConfig.accessToken);
    }
    return request;
  };

  const refreshAndResend = async (failure: unknown) => {
    const isRefused = isAxiosError(failure) && failure.response?.status === HttpStatus.Unauthorized;
    if (!isRefused || !failure.config) throw failure;
    const request = failure.config;
    if (request.skipsTokenRefresh) throw plainRefusal(failure);

    // A refusal that comes in after the refresh was still sent with the old token.
    const hasNewToken = request.headers.get('Authorization') !== RuntimeConfig.accessToken;
    if (refreshing) await refreshing;
    else if (RuntimeConfig.refreshToken && !hasNewToken) {
      if (wasJustRenewed()) throw plainRefusal(failure);
      await startRefresh();
    }
    request.headers.set('Authorization', RuntimeConfig.accessToken);
    return transport.request({ ...request, skipsTokenRefresh: true });
  };

  const onRequest = transport.interceptors.request.use(waitAndAuthorise);
  const onResponse = transport.interceptors.response.use(undefined, refreshAndResend);
  return () => {
    transport.interceptors.request.eject(onRequest);
    transport.interceptors.response.eject(onResponse);
  };
};
