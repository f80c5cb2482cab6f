import type { Analytics } from './facade';

/** Absent until the app has installed it. Read it at the time of the call, never keep a copy. */
export let AnalyticsInstance: Analytics | undefined;

export const configAnalytics = (analytics: Analytics) => {
  AnalyticsInstance = analytics;
};
