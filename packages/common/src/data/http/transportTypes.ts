export interface TransportRequest {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  url: string;
  headers?: Record<string, string>;
  /** Absent values stay out. */
  queryParams?: Record<string, string | number | boolean | null | undefined>;
  /** Goes out as JSON. */
  data?: unknown;
  abortController?: AbortController;
  /** Asked right before sending: false when the session that it was made in has ended. */
  isWanted?: () => boolean;
  /** Neither waits for a token refresh nor starts one, and keeps the token that it was given. */
  skipsTokenRefresh?: boolean;
}

export interface TransportAnswer<Body> {
  status: number;
  statusText: string;
  data: Body;
}
