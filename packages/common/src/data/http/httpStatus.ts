export { HttpStatus } from '../../domain/types/error';

export const timeoutCode = 'ECONNABORTED';
export const canceledCode = 'canceled';

/** The status of a stored error as a number; 0 without one, NaN for a code such as "ECONNABORTED". */
export const getStatusCode = (statusCode?: number | string | null): number =>
  typeof statusCode === 'number' ? statusCode : statusCode ? parseInt(statusCode, 10) : 0;
