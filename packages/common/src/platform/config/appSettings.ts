import { operatingSystem } from '../operatingSystem';
import { getConfig } from './buildValues';
import { releaseNumber } from './runtimeConfig';

const build = getConfig();

/** Settings may leave the last slash out. */
const folderOf = (address: string) => address.replace(/\/?$/, '/');
const brandSiteUrl = folderOf(build.BRAND_SITE_URL);

const brazeKeys: Partial<Record<string, string>> = {
  android: build.BRAZE_KEY_ANDROID,
  ios: build.BRAZE_KEY_IOS,
};

/** The build's settings for the screens. */
export const AppSettings = {
  version: build.VERSION,
  api: { host: build.BASE_URL },
  codepushVersion: releaseNumber,
  locationConfig: { preciseLocationThresholdMeters: Number(build.PRECISE_LOCATION_METERS) || 50 },
  analyticsEnv: build.ANALYTICS_ENV,
  analyticsAccount: build.ANALYTICS_ACCOUNT,
  analyticsProfile: build.ANALYTICS_PROFILE,
  analyticsDataSource: build.ANALYTICS_DATA_SOURCE,
  googleMapsKey:
    operatingSystem.name === 'ios' ? build.GOOGLE_MAPS_KEY_IOS : build.GOOGLE_MAPS_KEY_ANDROID,
  webUrl: folderOf(build.WEB_URL),
  /** Metres in Australia, miles in the United States; minutes until the order time. */
  freshFoodConfig: { distanceAU: 5000, distanceUS: 5, time: 5 },
  brandSiteUrl,
  termsAndConditionsUrl: `${brandSiteUrl}terms-conditions/`,
  zendeskSupportFormUrl: `${brandSiteUrl}contact-us/#appenquiry`,
  privacyPolicyUrl: `${brandSiteUrl}privacy-policy/`,
  allergenStatementSiteUrl: `${brandSiteUrl}nutrition/`,
  /** Most orders kept on the device for each customer. NaN, the usual value, keeps them all. */
  orderListLimit: Number(build.ORDER_CACHE_LIMIT),
  appUrlScheme: 'dedori',
  showUpsell: true,
  iterateKey: build.ITERATE_KEY,
  appleMerchantId: build.APPLE_MERCHANT_ID,
  googleMerchantId: build.GOOGLE_MERCHANT_ID,
  googlePlayStore: build.GOOGLE_PLAY_STORE,
  appStore: build.APP_STORE,
  braze: {
    key: brazeKeys[operatingSystem.name] ?? build.BRAZE_KEY_WEB,
    endpoint: build.BRAZE_ENDPOINT,
  },
  branchKey: build.BRANCH_KEY,
  branchDomain: build.BRANCH_DOMAIN,
  datadog: {
    rumApplicationId: build.DATADOG_APPLICATION_ID,
    rumClientToken: build.DATADOG_CLIENT_TOKEN,
    env: build.DATADOG_ENV,
  },
} as const;
