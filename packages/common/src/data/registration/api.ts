/*
 * Sends the registration requests: asking for a code, checking it, and signing up with a password
 * or through a social account. Both sign-ups pass their answer through requireUser before the saga
 * gets it.
 */
import type { CurrentUser } from '../../domain/types/user';
import { requireUser } from '../auth/api';
import { httpClient } from '../http/httpClient';
import { authorization } from '../http/session';
import type {
  CodeVerification,
  RegisterSocialUserRequest,
  RegisterUserRequest,
  VerificationCodeRequest,
} from './slice';

const post = async <Body = unknown>(url: string, data: unknown, headers?: Record<string, string>) =>
  (await httpClient<Body>({ method: 'POST', url, data, headers })).data;

export const getVerificationCode = (request: VerificationCodeRequest) =>
  post('auth/verify/trigger/mobile', request);

/**
 * The isLoggedIn flag is kept out of the body; it only decides whether the request carries the
 * customer's authorization.
 */
export const verifyCode = ({ isLoggedIn, ...request }: CodeVerification) =>
  post('auth/verify', request, isLoggedIn ? authorization() : undefined);

export const registerUser = async (request: RegisterUserRequest) =>
  requireUser(await post<CurrentUser>('auth/signup', request));

export const registerSocialUser = async (request: RegisterSocialUserRequest) =>
  requireUser(await post<CurrentUser>('auth/socialsignup', request));
