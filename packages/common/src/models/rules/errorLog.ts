/*
 * Reduces an unknown thrown value to a short JSON text for a log. The first shape that fits wins:
 * a `response`, then a numeric `status`, then a text `message`, and otherwise the whole value is
 * serialised.
 */
import { removeQueriesFromUrl } from '../../domain/format/links';

export interface ErrorLog {
  code?: number | string;
  url?: string;
  message?: string;
}

interface AnyError {
  response?: { status?: number; statusCode?: number; code?: number | string; data?: unknown };
  status?: unknown;
  url?: string;
  message?: unknown;
  code?: unknown;
}

/** The parts of a failure that are worth a line in a log. */
export const getErrorLog = (error: unknown): ErrorLog => {
  // `typeof null` is "object", so null needs its own test before the destructuring below, which
  // would throw on it.
  if (typeof error !== 'object' || error === null) return { message: String(error) };
  const { response, status, url, message, code } = error as AnyError;
  try {
    if (response) {
      return {
        code: response.status ?? response.statusCode ?? response.code,
        message: JSON.stringify(response.data),
      };
    }
    if (typeof status === 'number') {
      return {
        code: status,
        url: removeQueriesFromUrl(url),
        message: message as string | undefined,
      };
    }
    if (typeof message === 'string') {
      // Only a text code is kept here; a numeric one is dropped.
      return typeof code === 'string' ? { code, message } : { message };
    }
    return { message: JSON.stringify(error) };
  } catch {
    // A body that refers to itself has no text form.
    return {};
  }
};

export const getErrorForLogging = (error: unknown) => JSON.stringify(getErrorLog(error));
