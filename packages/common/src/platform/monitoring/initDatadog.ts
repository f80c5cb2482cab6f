import { AppSettings } from '../config';
import { operatingSystem } from '../operatingSystem';
import type { MonitoringConfiguration, MonitoringSettings } from './types';

export const initDatadog = (settings: MonitoringSettings): MonitoringConfiguration => {
  const platform = operatingSystem.name === 'ios' ? settings.ios : settings.android;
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
