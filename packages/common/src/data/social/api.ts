/*
 * Posts a social sign-in to the back end and returns the user it answers with, after passing the
 * answer through recordAnswer.
 */
import type { SocialUser } from '../../domain/types/user';
import { httpClient } from '../http/httpClient';
import { recordAnswer } from '../http/recordAnswer';
import type { SocialSignInRequest } from './slice';

export const getSocialSignIn = async (request: SocialSignInRequest): Promise<SocialUser> => {
  const { data } = await httpClient<SocialUser>({
    method: 'POST',
    url: 'auth/socialsignin',
    data: request,
  });
  return recordAnswer(data);
};
