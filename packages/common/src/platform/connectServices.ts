import { attribution, awaitLinks } from './attribution';
import { AppSettings } from './config';
import { engagement } from './engagement';
import { monitoring } from './monitoring';
import { tagManagement } from './tagManagement';

/** Outside services for which the build has a key; all others stay silent and are never loaded. */
export function connectServices() {
  // On iPhones the engagement service opens the link of a tapped message as soon as it starts.
  awaitLinks();
  const { datadog, braze, branchKey, analyticsDataSource } = AppSettings;
  if (datadog.rumApplicationId && datadog.rumClientToken) {
    monitoring.connectLater(async () => (await import('./monitoring/vendor')).datadog);
  }
  if (analyticsDataSource) {
    tagManagement.connectLater(async () => (await import('./tagManagement/vendor')).tealium);
  }
  if (braze.key && braze.endpoint) {
    engagement.connectLater(async () =>
      (await import('./engagement/vendor')).startBraze(braze.key, braze.endpoint),
    );
  }
  if (branchKey) {
    attribution.connectLater(async () =>
      (await import('./attribution/vendor')).startBranch(branchKey),
    );
  }
}
