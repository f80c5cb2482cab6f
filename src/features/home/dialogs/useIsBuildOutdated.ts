import { useAppSelector } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { DeviceDetails } from '@zor/common/platform/device';
import { operatingSystem } from '@zor/common/platform/operatingSystem';

import { isBuildOutdated } from './minimumBuild';

/** The remote settings may ask for a newer build than this one. */
export function useIsBuildOutdated() {
  const required = useAppSelector((state) => state.dashboard.mobileAppConfig?.mobileAppVersion);
  const build = {
    platform: operatingSystem.name,
    buildNumber: DeviceDetails.getBuildNumber(),
    environment: AppSettings.analyticsEnv,
  };
  return isBuildOutdated(build, required);
}
