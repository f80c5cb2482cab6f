import { defaultConfig, FeatureFlags, useFeatureValue } from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { initDatadog } from '@zor/common/platform/monitoring/initDatadog';
import { type PropsWithChildren, useEffect } from 'react';

const defaultSettings = { ios: defaultConfig, android: defaultConfig };

/** Starts monitoring with the settings that the flag service has given by now. */
export function DatadogContainer({ children }: PropsWithChildren) {
  const settings = useFeatureValue(FeatureFlags.DD_SETTINGS, defaultSettings);
  useEffect(() => monitoring.initialise(initDatadog(settings)), [settings]);
  return children;
}
