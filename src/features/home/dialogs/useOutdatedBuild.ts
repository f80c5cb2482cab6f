import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { DeviceDetails } from '@zor/common/platform/device';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useState } from 'react';

import { isBuildOutdated } from './minimumBuild';

/** Once true it stays so, whatever settings arrive later. */
export function useOutdatedBuild() {
  const isFocused = useIsFocused();
  const required = useAppSelector((state) => state.dashboard.mobileAppConfig?.mobileAppVersion);
  const [isOutdated, setOutdated] = useState(false);
  if (!isOutdated && isFocused) {
    const build = {
      platform: operatingSystem.name,
      buildNumber: DeviceDetails.getBuildNumber(),
      environment: AppSettings.analyticsEnv,
    };
    if (isBuildOutdated(build, required)) setOutdated(true);
  }
  return isOutdated;
}
