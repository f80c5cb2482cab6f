/*
 * Compares the running build with the version the app config in the store asks for, and latches
 * the answer for the home screen. The live result is recomputed on each render; the latch takes
 * over the first true that arrives while the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { DeviceDetails } from '@zor/common/platform/device';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useState } from 'react';

import { isBuildOutdated } from './minimumBuild';

export function useIsBuildOutdated() {
  const required = useAppSelector((state) => state.dashboard.mobileAppConfig?.mobileAppVersion);
  const build = {
    platform: operatingSystem.name,
    buildNumber: DeviceDetails.getBuildNumber(),
    environment: AppSettings.analyticsEnv,
  };
  return isBuildOutdated(build, required);
}

/** Once true on the home screen it stays so, whatever settings arrive later. */
export function useOutdatedBuild() {
  const isFocused = useIsFocused();
  const isOutdatedNow = useIsBuildOutdated();
  const [isOutdated, setOutdated] = useState(false);
  // Setting state while rendering makes React render again at once; the !isOutdated guard keeps
  // that from looping.
  if (!isOutdated && isFocused && isOutdatedNow) setOutdated(true);
  return isOutdated;
}
