/*
 * Sends the member's requests about the profile, password, mobile number, e-mail, terms and
 * account deletion. Most go through memberRequest. The profile change and the acceptance of the
 * terms call httpClient themselves: the first hands back the response status, the second has to
 * remember the session before it waits for anything.
 */
import type { ServerUserRecord } from '../../domain/types/user';
import { getIP, httpClient } from '../http/httpClient';
import { memberRequest } from '../http/memberRequest';
import { recordAnswer } from '../http/recordAnswer';
import { authorization, rememberSession } from '../http/session';
import type { UserProfileChange } from './slice';

export const getUserData = async () =>
  recordAnswer(await memberRequest<ServerUserRecord>('GET', 'user'), 'id');

/** Gives the status: only 200 means that the change was made. */
export const updateUserData = async (change: UserProfileChange) => {
  // A 204 resolves just as a 200 does, so the caller has to compare the status and cannot rely on
  // a thrown error.
  const { status } = await httpClient({
    method: 'PATCH',
    url: 'user',
    data: change,
    headers: authorization(),
  });
  return status;
};

export const updateUserPassword = (passwords: { oldPassword: string; newPassword: string }) =>
  memberRequest('PUT', 'auth/password', passwords);

export const setUserPassword = (request: { password: string }) =>
  memberRequest('PUT', 'auth/setsigninpassword', request);

/** Has a code sent to the new number, which the server takes once the code is confirmed. */
export const getMobileVerificationCode = (request: { mobile: string }) =>
  memberRequest('PATCH', 'user/mobile', request);

export const updateUserEmail = (request: { email: string }) =>
  memberRequest<{ email: string; recordUpdated: number }>('PATCH', 'user/email', request);

export const requestDeleteAccountCode = () => memberRequest('DELETE', 'user/delete/trigger');

export const verifyDeleteAccountCode = (request: { code: number }) =>
  memberRequest('POST', 'user/delete/verify', request);

export const verifyEmailAddress = () => memberRequest('GET', 'auth/verify/trigger/email/resend');

/** The acceptance is recorded together with the device's public address. */
export const postTermsAndConditions = async (acceptance: Record<string, never>) => {
  // Must come before the wait for the address. If the member signs out meanwhile and somebody else
  // signs in, the acceptance must not be sent in the name of the new member.
  const isWanted = rememberSession();
  const ipAddress = await getIP();
  const { data } = await httpClient({
    method: 'POST',
    url: 'usertermsandconditions',
    data: { ...acceptance, ipAddress },
    headers: authorization(),
    isWanted,
  });
  return data;
};
