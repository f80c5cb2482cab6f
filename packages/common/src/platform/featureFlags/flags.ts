/*
 * Names the remote flags in one place and holds the monitoring settings used as a fallback. The
 * texts are the keys sent to the flag client, so changing one reads a different flag.
 */
import type { PlatformMonitoringSettings } from '../monitoring/types';

export const FeatureFlags = {
  UPSELL_AB_TEST: 'upsell-ab-test',
  COFFEE_LOYALTY: 'coffee-loyalty',
  IN_APP_DELIVERY: 'in-app-delivery',
  VOUCHERS_PHASE2_ALPHA: 'vouchers-phase-2-alpha',
  PROMOS_WALLET_ALPHA: 'promos-wallet-alpha',
  DD_SETTINGS: 'dd-sample-size-threshold',
  THREE_D_SECURE: '3d-secure',
} as const;

/** How much is monitored until the flag service says otherwise. */
export const defaultConfig: PlatformMonitoringSettings = {
  sessionSampleRate: 10,
  sessionReplaySampleRate: 20,
  uploadFrequency: 'FREQUENT',
  batchSize: 'SMALL',
};
