/** The transport's failures, reshaped into one record. */
export interface HttpError {
  fullURL: string;
  message: string;
  response: HttpErrorResponse;
  request: { baseURL: string; path: string; method: string; data?: unknown };
  /** The HTTP status, "ECONNABORTED" after a time-out, absent without an answer. */
  code?: number | string;
  status?: number | string;
  url: string;
  isTimeout: boolean;
}

export interface HttpErrorResponse {
  statusCode?: number;
  statusMessage?: string;
  data?: unknown;
}

/** The back end's error body; any field may be missing. */
export interface ServerErrorBody {
  message?: string;
  /** The kind of error, for example "InvalidMobileNumberException". */
  title?: string;
  heading?: string;
  errorMessage?: string;
}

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

/** What screens call them. */
export enum HTTPStatusCode {
  BADREQUEST = HttpStatus.BadRequest,
  UNAUTHORISED = HttpStatus.Unauthorized,
  MISDIRECTED = HttpStatus.CheckoutInProgress,
  UNEXPECTEDERROR = HttpStatus.InternalServerError,
}

/** What effect handlers store of a failure. */
export interface ApiErrorResponse extends ServerErrorBody {
  /** The HTTP status, "ECONNABORTED" after a time-out, absent without an answer. */
  statusCode?: number | string;
  isTimeout?: boolean;
}
