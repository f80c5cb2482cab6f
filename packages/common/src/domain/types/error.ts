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

export enum HTTPStatusCode {
  BADREQUEST = 400,
  UNAUTHORISED = 401,
  MISDIRECTED = 421,
  UNEXPECTEDERROR = 500,
}

/** What effect handlers store of a failure. */
export interface ApiErrorResponse extends ServerErrorBody {
  /** The HTTP status, "ECONNABORTED" after a time-out, absent without an answer. */
  statusCode?: number | string;
  isTimeout?: boolean;
}
