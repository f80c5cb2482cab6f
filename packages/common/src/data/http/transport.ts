import { create } from 'axios';

import { reshapeFailure } from './httpError';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Neither waits for a token refresh nor starts one. */
    skipsTokenRefresh?: boolean;
  }
}

/** In a list a missing entry leaves no hole. */
const absentNull = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== undefined) : (value ?? undefined);

/**
 * Carries every request of the app, with or without the back end's headers. The platform's own
 * cookies stay out: they would replace the firewall's. The back end writes null for "absent"; the
 * app knows only absent.
 */
export const transport = create({ withCredentials: false, parseReviver: absentNull });

// Installed before the token refresh, which must see failures in their final form.
transport.interceptors.response.use(undefined, reshapeFailure);
