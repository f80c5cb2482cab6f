/*
 * Combines the app's own settings, fixed switches and the delivered values into one monitoring
 * configuration, without starting anything.
 */
import { AppSettings } from '../config';
import { defaultConfig } from '../featureFlags/flags';
import { operatingSystem } from '../operatingSystem';
import type { MonitoringConfiguration, MonitoringSettings } from './types';

export const initDatadog = (settings: MonitoringSettings): MonitoringConfiguration => {
  // Every platform but iOS reads the android record, the web included.
  const delivered = operatingSystem.name === 'ios' ? settings?.ios : settings?.android;
  // Delivered fields win one by one; a missing record spreads to nothing and leaves the defaults.
  const platform = { ...defaultConfig, ...delivered };
  return {
    clientToken: AppSettings.datadog.rumClientToken,
    env: AppSettings.datadog.env,
    applicationId: AppSettings.datadog.rumApplicationId,
    trackInteractions: true,
    trackResources: true,
    trackErrors: true,
    site: 'US1',
    sessionSamplingRate: platform.sessionSampleRate,
    longTaskThresholdMs: 100,
    nativeCrashReportEnabled: true,
    uploadFrequency: platform.uploadFrequency,
    batchSize: platform.batchSize,
  };
};
