export enum HttpStatus {
  Ok = 200,
  Created = 201,
  Accepted = 202,
  NoContent = 204,
  BadRequest = 400,
  Unauthorized = 401,
  Forbidden = 403,
  NotFound = 404,
  Conflict = 409,
  CheckoutInProgress = 421,
  InternalServerError = 500,
}

export const timeoutCode = 'ECONNABORTED';
export const canceledCode = 'canceled';

/** The status of a stored error as a number; 0 without one, NaN for a code such as "ECONNABORTED". */
export const getStatusCode = (statusCode?: number | string | null): number =>
  typeof statusCode === 'number' ? statusCode : statusCode ? parseInt(statusCode, 10) : 0;
