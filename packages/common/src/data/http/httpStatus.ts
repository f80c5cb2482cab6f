import { HttpStatus } from '../../domain/types/error';

export { HttpStatus };

export const timeoutCode = 'ECONNABORTED';
export const canceledCode = 'canceled';

/** The status of a stored error as a number; 0 without one, NaN for a code such as "ECONNABORTED". */
export const getStatusCode = (statusCode?: number | string | null): number =>
  typeof statusCode === 'number' ? statusCode : statusCode ? parseInt(statusCode, 10) : 0;

/** The back end has understood the request and will not do it; any other failure leaves that open. */
export const isRefusal = (statusCode?: number | string | null): boolean => {
  const status = getStatusCode(statusCode);
  return status >= HttpStatus.BadRequest && status < HttpStatus.InternalServerError;
};
