import { DeviceDetails } from '../device';
import { operatingSystem } from '../operatingSystem';
import { createUuid } from '../uuid';
import { getConfig } from './buildValues';

const build = getConfig();
const isWeb = !['ios', 'android'].includes(operatingSystem.name);

export const releaseNumber =
  operatingSystem.name === 'android'
    ? build.CODEPUSH_RELEASE_VERSION_ANDROID
    : build.CODEPUSH_RELEASE_VERSION_IOS;

/** What holds for this run of the app. After the start only the tokens change. */
export const RuntimeConfig = {
  api: {
    host: isWeb ? build.WEB_BASE_URL : build.BASE_URL,
    fqdn: build.FIREWALLED_URL,
    timeout: 60000,
  },
  appVersion: `${DeviceDetails.getVersion()}.${releaseNumber || '0'}`,
  sessionId: createUuid(),
  accessToken: '',
  refreshToken: '',
  /** Page size of the member's order list. */
  orderListLimit: 10,
  version: build.VERSION,
  platform: isWeb ? 'web' : operatingSystem.name,
  growthBook: isWeb
    ? { apiHost: build.WEB_GROWTHBOOK_API_HOST, clientKey: build.WEB_GROWTHBOOK_CLIENT_KEY }
    : { apiHost: build.GROWTHBOOK_API_HOST, clientKey: build.GROWTHBOOK_CLIENT_KEY },
};
