import type { Dispatch } from '@reduxjs/toolkit';
import { CanceledError, isAxiosError, type InternalAxiosRequestConfig } from 'axios';

import { GrantType } from '../../domain/account/constants';
import { RuntimeConfig } from '../../platform/config';
import { AnalyticsAction } from '../analytics/slice';
import { getNewToken } from '../auth/api';
import { authActions } from '../auth/slice';
import { CheckoutAction } from '../checkout/slice';
import { errorActions } from '../error/slice';
import { favouriteActions } from '../favourite/slice';
import { orderActions } from '../order/slice';
import { socialActions } from '../social/slice';
import { userActions } from '../user/slice';
import { plainRefusal } from './httpError';
import { HttpStatus } from './httpStatus';
import { holdTokens, rememberSession } from './session';
import { transport } from './transport';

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

const refreshSession = async (dispatch: Dispatch) => {
  const isSameSession = rememberSession();
  dispatch(authActions.loading());
  try {
    const answer = await getNewToken({
      refreshToken: RuntimeConfig.refreshToken,
      grantType: GrantType.REFRESH,
    });
    if (!isSameSession()) return;
    const { accessToken, refreshToken, verifiedMobileNumber } = answer;
    if (accessToken === undefined || refreshToken === undefined) {
      throw new Error('The token refresh was answered without tokens');
    }
    if (!accessToken || !refreshToken) {
      loseSession(dispatch);
      return;
    }
    holdTokens(answer);
    dispatch(authActions.refreshTokenSuccess({ accessToken, refreshToken }));
    dispatch(userActions.getUserProfile());
    if (!verifiedMobileNumber) {
      dispatch(socialActions.setSocialRegister(true));
      dispatch(userActions.setShowMobileVerifyModal(true));
    }
  } catch (error) {
    if (!isSameSession()) return;
    loseSession(dispatch);
    throw error;
  }
};

/**
 * Answers refused sessions with one shared token refresh. Meanwhile new requests wait; afterwards
 * each refused request is sent once more. Gives a function that takes both out again.
 */
export const registerUnauthorizedInterceptor = (dispatch: Dispatch) => {
  let refreshing: Promise<void> | undefined;

  const startRefresh = () => {
    refreshing = refreshSession(dispatch).finally(() => {
      refreshing = undefined;
    });
    return refreshing;
  };

  const waitAndAuthorise = async (request: InternalAxiosRequestConfig) => {
    if (refreshing && !request.skipsTokenRefresh) {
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
    else if (RuntimeConfig.refreshToken && !hasNewToken) await startRefresh();
    return transport.request({ ...request, skipsTokenRefresh: true });
  };

  const onRequest = transport.interceptors.request.use(waitAndAuthorise);
  const onResponse = transport.interceptors.response.use(undefined, refreshAndResend);
  return () => {
    transport.interceptors.request.eject(onRequest);
    transport.interceptors.response.eject(onResponse);
  };
};
