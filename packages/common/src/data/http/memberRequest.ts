import { httpClient, type HttpRequest } from './httpClient';
import { authorization } from './session';

/** Sends a request in the member's name and gives the answer's body. */
export const memberRequest = async <Body = unknown>(
  method: HttpRequest['method'],
  url: string,
  data?: unknown,
): Promise<Body> => {
  const answer = await httpClient<Body>({ method, url, data, headers: authorization() });
  return answer.data;
};
