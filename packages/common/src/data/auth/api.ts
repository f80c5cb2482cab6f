import { GrantType, type LoginOTPChannel } from '../../domain/account/constants';
import type { CurrentUser } from '../../domain/types/user';
import { RuntimeConfig } from '../../platform/config';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { httpClient, HttpStatus } from '../http/httpClient';
import type { SessionTokens } from '../http/session';
import { transport } from '../http/transport';
import type {
  Credentials,
  ForgotPasswordRequest,
  LoginOTPVerification,
  ResetPasswordRequest,
} from './slice';

/** Stands in for the user while a one-time code is asked for. */
export interface OTPChallenge {
  mfaToken: string | null;
}

export interface LoginOTPCodeRequest {
  scope: 'login';
  /** Left out at first: the back end then chooses. */
  channel?: LoginOTPChannel;
  deviceId: string;
  mfaToken: string | null;
}

export const isOTPChallenge = (answer: CurrentUser | OTPChallenge): answer is OTPChallenge =>
  'mfaToken' in answer;

/** A broken answer must not sign anybody in. */
export const requireUser = (answer: CurrentUser) => {
  if (!answer?.accessToken) throw new Error('The sign-in was answered without a token.');
  return answer;
};

export const login = async (credentials: Credentials): Promise<CurrentUser | OTPChallenge> => {
  const { data } = await httpClient<CurrentUser | OTPChallenge>({
    method: 'POST',
    url: 'auth/signin',
    data: credentials,
    useFQDN: true,
  });
  return isOTPChallenge(data) ? data : requireUser(data);
};

/** Has a one-time code sent and tells where it went. */
export const getLoginOTPCode = async (request: LoginOTPCodeRequest) => {
  const { data } = await httpClient<{ channel: LoginOTPChannel; source: string }>({
    method: 'POST',
    url: 'auth/mfa/send',
    data: request,
  });
  return data;
};

export const verifyLoginOTPCode = async (request: LoginOTPVerification) => {
  const { data } = await httpClient<CurrentUser>({
    method: 'POST',
    url: 'auth/mfa/verify',
    data: request,
  });
  return requireUser(data);
};

/** Goes past the common headers, and past the refresh that it is a part of. */
export const getNewToken = async (request: { refreshToken: string; grantType: string }) => {
  const { data } = await transport<SessionTokens & { verifiedMobileNumber?: boolean }>({
    method: 'POST',
    url: `${RuntimeConfig.api.host}/auth/refreshToken`,
    headers: { 'x-zor-session-id': RuntimeConfig.sessionId },
    data: request,
    skipsTokenRefresh: true,
  });
  return data;
};

export const forgotPassword = async (request: ForgotPasswordRequest) => {
  await httpClient({ method: 'POST', url: 'auth/forgotpassword', data: request });
};

export const resetPassword = async ({ code, newPassword }: ResetPasswordRequest) => {
  await httpClient({ method: 'POST', url: 'auth/confirm', data: { code, newPassword } });
};

/** Ends a session that this device has left already, so it brings its own tokens. */
export const logoutAll = async ({ accessToken, refreshToken }: Required<SessionTokens>) => {
  const send = (token = '') =>
    httpClient({
      method: 'GET',
      url: 'auth/logoutAll',
      headers: { Authorization: token },
      skipsTokenRefresh: true,
    });
  try {
    await send(accessToken);
  } catch (failure) {
    if (buildErrorRecord(failure).statusCode !== HttpStatus.Unauthorized) throw failure;
    const renewed = await getNewToken({ refreshToken, grantType: GrantType.REFRESH });
    await send(renewed.accessToken);
  }
};
