/*
 * Checks which sampling rate reaches the monitoring configuration.
 */
import { defaultConfig } from '../featureFlags/flags';
import { initDatadog } from './initDatadog';
import type { MonitoringSettings } from './types';

// Both cases run on a platform other than iOS, so the iOS record with 50 is ignored and the
// default of 10 stands.
it.each([
  ['its own record', { android: { ...defaultConfig, sessionSampleRate: 50 } }, 50],
  ['the defaults without one', { ios: { ...defaultConfig, sessionSampleRate: 50 } }, 10],
])('monitors a platform by %s', (_, settings, sessionSamplingRate) => {
  const configuration = initDatadog(settings as unknown as MonitoringSettings);
  expect(configuration).toMatchObject({ sessionSamplingRate, batchSize: 'SMALL' });
});
