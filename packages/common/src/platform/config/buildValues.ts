const localServer = 'http://localhost:4010';

/**
 * Every value that a build may set. Without any, the app talks to the local back end.
 * Expo fills these in only where they are written out in full.
 */
const values = {
  VERSION: process.env.EXPO_PUBLIC_REGION || 'AU',

  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL || `${localServer}/prod`,
  WEB_BASE_URL:
    process.env.EXPO_PUBLIC_WEB_BASE_URL ||
    process.env.EXPO_PUBLIC_BASE_URL ||
    `${localServer}/prod`,
  /** The ordering host behind the web application firewall. */
  FIREWALLED_URL: process.env.EXPO_PUBLIC_FIREWALLED_URL || `${localServer}/fq/prod`,
  IP_LOOKUP_URL: process.env.EXPO_PUBLIC_IP_LOOKUP_URL || localServer,
  GOOGLE_PLACES_URL: process.env.EXPO_PUBLIC_GOOGLE_PLACES_URL || localServer,

  // Set to the empty text, a key switches the flag service off.
  GROWTHBOOK_API_HOST: process.env.EXPO_PUBLIC_GROWTHBOOK_API_HOST || localServer,
  GROWTHBOOK_CLIENT_KEY: process.env.EXPO_PUBLIC_GROWTHBOOK_CLIENT_KEY ?? 'sdk-local',
  WEB_GROWTHBOOK_API_HOST: process.env.EXPO_PUBLIC_WEB_GROWTHBOOK_API_HOST || localServer,
  WEB_GROWTHBOOK_CLIENT_KEY: process.env.EXPO_PUBLIC_WEB_GROWTHBOOK_CLIENT_KEY ?? 'sdk-local',

  /** Numbers of the over-the-air releases; the web build shares that of iOS. */
  CODEPUSH_RELEASE_VERSION_ANDROID: process.env.EXPO_PUBLIC_RELEASE_ANDROID ?? '151',
  CODEPUSH_RELEASE_VERSION_IOS: process.env.EXPO_PUBLIC_RELEASE_IOS ?? '141',

  ANALYTICS_ENV: process.env.EXPO_PUBLIC_ANALYTICS_ENV || 'prod',
  ANALYTICS_ACCOUNT: process.env.EXPO_PUBLIC_ANALYTICS_ACCOUNT || 'zor',
  ANALYTICS_PROFILE: process.env.EXPO_PUBLIC_ANALYTICS_PROFILE || 'main',
  ANALYTICS_DATA_SOURCE: process.env.EXPO_PUBLIC_ANALYTICS_DATA_SOURCE || '',
  DATADOG_APPLICATION_ID: process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID || '',
  DATADOG_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN || '',
  DATADOG_ENV: process.env.EXPO_PUBLIC_DATADOG_ENV || 'prod_australia',
  BRAZE_KEY_ANDROID: process.env.EXPO_PUBLIC_BRAZE_KEY_ANDROID || '',
  BRAZE_KEY_IOS: process.env.EXPO_PUBLIC_BRAZE_KEY_IOS || '',
  BRAZE_KEY_WEB: process.env.EXPO_PUBLIC_BRAZE_KEY_WEB || '',
  BRAZE_ENDPOINT: process.env.EXPO_PUBLIC_BRAZE_ENDPOINT || '',
  BRANCH_KEY: process.env.EXPO_PUBLIC_BRANCH_KEY || '',
  BRANCH_DOMAIN: process.env.EXPO_PUBLIC_BRANCH_DOMAIN || '',
  ITERATE_KEY: process.env.EXPO_PUBLIC_ITERATE_KEY || '',

  GOOGLE_MAPS_KEY_ANDROID: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID || '',
  GOOGLE_MAPS_KEY_IOS: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS || '',
  APPLE_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID || '',
  GOOGLE_MERCHANT_ID: process.env.EXPO_PUBLIC_GOOGLE_MERCHANT_ID || '',

  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL || 'https://example.com/order/',
  BRAND_SITE_URL: process.env.EXPO_PUBLIC_BRAND_SITE_URL || 'https://example.com/',
  GOOGLE_PLAY_STORE: process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE,
  APP_STORE: process.env.EXPO_PUBLIC_APP_STORE,

  PRECISE_LOCATION_METERS: process.env.EXPO_PUBLIC_PRECISE_LOCATION_METERS,
  ORDER_CACHE_LIMIT: process.env.EXPO_PUBLIC_ORDER_CACHE_LIMIT,
};

export type BuildValues = typeof values;

export const getConfig = (): BuildValues => values;
