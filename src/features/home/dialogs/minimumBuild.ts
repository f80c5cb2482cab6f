import type { MobileAppVersion } from '@zor/common/domain/types/config';

interface Build {
  platform: string;
  buildNumber: string;
  environment?: string;
}

/** Whether the remote settings ask for a newer build. Developers' builds are never too old. */
export const isBuildOutdated = (
  { platform, buildNumber, environment }: Build,
  { minAndroidBuildNumber, miniOSBuildNumber }: MobileAppVersion = {},
) => {
  const minimum = (platform === 'android' ? minAndroidBuildNumber : miniOSBuildNumber) ?? 0;
  return environment !== 'dev' && Number(buildNumber) < minimum;
};
