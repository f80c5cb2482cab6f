import { GrowthBook, type TrackingCallback } from '@growthbook/growthbook';

import { RuntimeConfig } from '../config';

export { setPolyfills } from '@growthbook/growthbook';
export type { TrackingCallback } from '@growthbook/growthbook';
export { FeaturesReady } from './FeaturesReady';
export {
  FeatureFlagProvider,
  IfFeatureEnabled,
  useFeatureIsOn,
  useFeatureValue,
} from './flagReaders';
export { defaultConfig, FeatureFlags } from './flags';

/** Developer mode shows the client, with the customer's contact data, to every script of the page. */
export const createFlagClient = (trackingCallback: TrackingCallback) =>
  new GrowthBook({
    apiHost: RuntimeConfig.growthBook.apiHost,
    clientKey: RuntimeConfig.growthBook.clientKey,
    enableDevMode: process.env.NODE_ENV !== 'production',
    trackingCallback,
    // Flags only: metro.config.js leaves out what would change pages from outside.
    disableVisualExperiments: true,
  });
