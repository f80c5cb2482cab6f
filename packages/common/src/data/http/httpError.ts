import { isAxiosError, type AxiosError } from 'axios';

import type { HttpError } from '../../domain/types/error';
import { HttpStatus, timeoutCode } from './httpStatus';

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

const toHttpError = ({ config, message, response }: AxiosError): HttpError => {
  const fullURL = config?.url ?? '';
  const isTimeout = message.includes('timeout');
  const status = isTimeout ? timeoutCode : response?.status;
  return {
    fullURL,
    message,
    response: {
      statusCode: response?.status,
      statusMessage: response?.statusText ?? '',
      data: readBack(response?.data),
    },
    request: {
      baseURL: '',
      path: fullURL,
      method: config?.method ?? '',
      data: masked(readBack(config?.data)),
    },
    code: status,
    status,
    url: fullURL,
    isTimeout,
  };
};

/**
 * Gives every failed request one form. Only a refused session keeps the transport's own: the token
 * refresh recognises it by that and sends the request again.
 */
export const reshapeFailure = (failure: unknown): Promise<never> => {
  if (!isAxiosError(failure)) return Promise.reject(failure);
  const isRefusedSession =
    failure.response?.status === HttpStatus.Unauthorized &&
    failure.config?.headers.get('Authorization') != null;
  return Promise.reject(isRefusedSession ? failure : toHttpError(failure));
};

/**
 * A session that stays refused, as its caller gets it: without the token, and without the open
 * connection, which the state could not hold.
 */
export const plainRefusal = ({ message, config, response }: AxiosError) => ({
  message,
  config: { url: config?.url, method: config?.method },
  response: { status: response?.status, data: readBack(response?.data) },
});
