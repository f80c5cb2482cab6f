import { RuntimeConfig } from './runtimeConfig';

export interface VersionAndPlatformData {
  clientPlatformType: string;
  clientVersion: string;
}

/** Travels in the body of every order. */
export const getVersionAndPlatformData = (): VersionAndPlatformData => ({
  clientPlatformType: RuntimeConfig.platform,
  clientVersion: RuntimeConfig.appVersion,
});
