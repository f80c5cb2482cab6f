import type { HttpError } from '../../domain/types/error';
import { HttpStatus, timeoutCode } from './httpStatus';
import type { TransportAnswer, TransportRequest } from './transportTypes';

const isSecret = (field: string) => /^(code|nonce|authorization)$|password|token$/i.test(field);

/** Texts that hold the JSON of a record or a list are read back, at any depth. */
const readBack = (value: unknown): unknown => {
  if (typeof value === 'string') {
    if (!/^\s*[[{]/.test(value)) return value;
    try {
      return readBack(JSON.parse(value));
    } catch {
      return value;
    }
  }
  if (Array.isArray(value)) return value.map(readBack);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, readBack(entry)]));
};

const masked = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(masked);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, isSecret(key) ? '***' : masked(entry)]),
  );
};

/** A session that the back end no longer accepts; the token refresh knows it by its `status`. */
export interface SessionRefusal {
  message: string;
  config: Pick<TransportRequest, 'url' | 'method'>;
  response: { status: HttpStatus.Unauthorized; data: unknown };
}

export const isSessionRefusal = (failure: unknown): failure is SessionRefusal =>
  (failure as Partial<SessionRefusal>)?.response?.status === HttpStatus.Unauthorized;

/** What a failed request gives: a plain record without secrets, which the state can hold. */
export const toFailure = (
  { url, method, headers, data }: TransportRequest,
  message: string,
  answer?: TransportAnswer<unknown>,
): HttpError | SessionRefusal => {
  const body = readBack(answer?.data);
  if (answer?.status === HttpStatus.Unauthorized && headers?.Authorization !== undefined) {
    return { message, config: { url, method }, response: { status: answer.status, data: body } };
  }
  const isTimeout = message.includes('timeout');
  const status = isTimeout ? timeoutCode : answer?.status;
  return {
    fullURL: url,
    message,
    response: {
      statusCode: answer?.status,
      statusMessage: answer?.statusText ?? '',
      data: body,
    },
    request: { baseURL: '', path: url, method, data: masked(readBack(data)) },
    code: status,
    status,
    url,
    isTimeout,
  };
};
