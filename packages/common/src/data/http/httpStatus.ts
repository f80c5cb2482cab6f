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
