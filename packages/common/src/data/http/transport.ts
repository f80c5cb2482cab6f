import { create } from 'axios';

import { absentNull } from '../../domain/absentNull';
import { reshapeFailure } from './httpError';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Neither waits for a token refresh nor starts one, and keeps the token that it was given. */
    skipsTokenRefresh?: boolean;
  }
}

/**
 * Carries every request of the app, with or without the back end's headers. The platform's own
 * cookies stay out: they would replace the firewall's.
 */
export const transport = create({ withCredentials: false, parseReviver: absentNull });

// Installed before the token refresh, which must see failures in their final form.
transport.interceptors.response.use(undefined, reshapeFailure);
