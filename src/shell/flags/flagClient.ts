import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import {
  createFlagClient,
  FeatureFlags,
  setPolyfills,
  type TrackingCallback,
} from '@zor/common/platform/featureFlags';

export const trackingCallback: TrackingCallback = (experiment, result) =>
  AnalyticsInstance?.trackEvent(Events.ExperimentViewed, {
    experiment_id: experiment.key,
    experiment_name: experiment.name || 'not found',
    variation_id: result.key,
    variation_name: result.name || 'not found',
  });

/** The one feature-flag client. */
export const gb = createFlagClient(trackingCallback);

export const hasClientKey = () => Boolean(gb.getClientKey());

/** The web page has asked for the flags before this script was there: `scripts/firstScripts.js`. */
export async function loadFlags() {
  const { flagsAnswer } = globalThis as { flagsAnswer?: Promise<Response | undefined> };
  const ask: typeof fetch = (...request) => fetch(...request);
  const askOnce: typeof fetch = async (...request) => (await flagsAnswer) ?? ask(...request);
  setPolyfills({ fetch: askOnce });
  await gb.loadFeatures();
  setPolyfills({ fetch: ask });
}

/** For code outside components; components use `useFeatureIsOn`. */
export const isDeliveryOn = () => gb.isOn(FeatureFlags.IN_APP_DELIVERY);
