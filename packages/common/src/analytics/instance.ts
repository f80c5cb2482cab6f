import { storageFailures } from '../platform/storage';
import { Events } from './events';
import type { Analytics } from './facade';

/** Absent until the app has installed it. Read it at the time of the call, never keep a copy. */
export let AnalyticsInstance: Analytics | undefined;

export const configAnalytics = (analytics: Analytics) => {
  AnalyticsInstance = analytics;
};

storageFailures.subscribe(({ store, operation, error }) =>
  store === 'plain'
    ? AnalyticsInstance?.trackEvent(Events.AsyncStorageError, { error_type: operation, error })
    : AnalyticsInstance?.trackEvent(Events.LoginKeychainError, {
        error_type: operation,
        error: error instanceof Error ? error.message : String(error),
      }),
);
