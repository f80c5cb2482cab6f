import { defaultConfig, FeatureFlags, useFeatureValue } from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { initDatadog } from '@zor/common/platform/monitoring/initDatadog';
import { type PropsWithChildren, useState } from 'react';

const defaultSettings = { ios: defaultConfig, android: defaultConfig };

/** Starts monitoring with the settings that the flag service has given by now, before its children report. */
export function DatadogContainer({ children }: PropsWithChildren) {
  const settings = useFeatureValue(FeatureFlags.DD_SETTINGS, defaultSettings);
  useState(() => monitoring.initialise(initDatadog(settings)));
  return children;
}
