import { RuntimeConfig } from '../../platform/config';
import { httpClient, type HttpRequest } from './httpClient';
import { authorization } from './session';

/** Sends a request that guests make too: in the member's name only while one is signed in. */
export const customerRequest = async <Body = unknown>(
  request: Omit<HttpRequest, 'headers'>,
): Promise<Body> => {
  const headers = RuntimeConfig.accessToken ? authorization() : undefined;
  return (await httpClient<Body>({ ...request, headers })).data;
};
