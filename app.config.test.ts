/*
 * Loads the app configuration under changed environment variables and checks the version it
 * reports, or its refusal to load. Each case replaces `process.env` before the module is
 * evaluated, because the module reads its settings while it loads. The hook after the test puts
 * the environment back.
 */
import type { ExpoConfig } from 'expo/config';

const addresses = {
  EXPO_PUBLIC_BASE_URL: 'https://api.test/prod',
  EXPO_PUBLIC_FIREWALLED_URL: 'https://firewall.test/prod',
  EXPO_PUBLIC_GOOGLE_PLACES_URL: 'https://places.test',
  EXPO_PUBLIC_IP_LOOKUP_URL: 'https://ip.test',
  EXPO_PUBLIC_WEB_URL: 'https://order.test',
  EXPO_PUBLIC_BRAND_SITE_URL: 'https://zor.test',
};

const versionWith = (settings: Record<string, string | undefined>) => {
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  let config: ExpoConfig | undefined;
  // A cached module would keep the version of the first call.
  jest.isolateModules(() => {
    config = jest.requireActual<{ default: ExpoConfig }>('./app.config').default;
  });
  return config?.version;
};

afterEach(() => jest.restoreAllMocks());

it('refuses a release without all its addresses, and no other build', () => {
  expect(versionWith({ APP_VERSION: '' })).toBe('0.1.0');
  expect(versionWith({ ...addresses, APP_VERSION: '1.4.0' })).toBe('1.4.0');
  // Replacements add up within a test, so an address set by the call before must be undone with
  // `undefined`. The blank one counts as lacking because values are trimmed.
  const incomplete = { ...addresses, EXPO_PUBLIC_WEB_URL: undefined, EXPO_PUBLIC_BASE_URL: ' ' };
  expect(() => versionWith({ ...incomplete, APP_VERSION: '1.4.0' })).toThrow(
    'lacks EXPO_PUBLIC_BASE_URL, EXPO_PUBLIC_WEB_URL.',
  );
});
