import type { SocialUser } from '../../domain/types/user';
import { httpClient } from '../http/httpClient';
import { recordAnswer } from '../http/recordAnswer';
import { rememberSession, saveToken } from '../http/session';
import type { SocialSignInRequest } from './slice';

export const getSocialSignIn = async (request: SocialSignInRequest): Promise<SocialUser> => {
  const isSameSession = rememberSession();
  const { data } = await httpClient<SocialUser>({
    method: 'POST',
    url: 'auth/socialsignin',
    data: request,
  });
  const user = recordAnswer(data);
  if (isSameSession()) saveToken(user);
  return user;
};
