import { readFileSync } from 'node:fs';

import { load } from '@expo/env';
import type { ExpoConfig } from 'expo/config';

// Some of Expo's commands read this file before `.env.local`, and never again.
load(__dirname, { silent: true });

const region = process.env.EXPO_PUBLIC_REGION === 'US' ? 'US' : 'AU';
const launcher = './src/assets/launcher';
const scheme = 'dedori';

/** Part of the build, they are there before the first text; Android can only then slant them. */
const fontWeights = {
  'Dazo-Bold': 700,
  'Dazo-BoldItalic': 700,
  'Montserrat-Regular': 400,
  'Montserrat-Medium': 500,
  'Montserrat-SemiBold': 600,
  'Montserrat-Bold': 700,
};
const fontPath = (name: string) => `./src/assets/fonts/${name}.ttf`;

/** Phones run only updates that were signed with the private key of the build's certificate. */
function updates(): ExpoConfig['updates'] {
  const url = process.env.UPDATES_URL;
  const codeSigningCertificate = process.env.UPDATES_CERTIFICATE;
  if (!url) return { enabled: false };
  if (!url.startsWith('https://') || !codeSigningCertificate) {
    throw new Error('Updates need an HTTPS address and the path of a certificate.');
  }
  return {
    url,
    // The app asks for them itself, at moments when a restart does no harm.
    checkAutomatically: 'NEVER',
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

/** A release that lacks one would lead its customers to their own device, or to an example. */
const neededAddresses = [
  'EXPO_PUBLIC_BASE_URL',
  'EXPO_PUBLIC_FIREWALLED_URL',
  'EXPO_PUBLIC_GOOGLE_PLACES_URL',
  'EXPO_PUBLIC_IP_LOOKUP_URL',
  'EXPO_PUBLIC_WEB_URL',
  'EXPO_PUBLIC_BRAND_SITE_URL',
];
const missing = neededAddresses.filter((name) => !process.env[name]?.trim());
if (process.env.APP_VERSION && missing.length) {
  throw new Error(
    `A build with APP_VERSION is a release, and this one lacks ${missing.join(', ')}.`,
  );
}

/** Stores refuse a second upload with the same number. */
const version = process.env.APP_VERSION || '0.1.0';
const buildNumber = process.env.BUILD_NUMBER || '1';

/** Links that the attribution service makes open the app. */
const linkDomain = process.env.EXPO_PUBLIC_BRANCH_DOMAIN;
const linkHosts = linkDomain ? [linkDomain, linkDomain.replace('.', '-alternate.')] : [];
const branchKey = process.env.EXPO_PUBLIC_BRANCH_KEY;

/** Android receives push messages through the Firebase project that this file describes. */
const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;
const firebase = googleServicesFile && {
  enableFirebaseCloudMessaging: true,
  firebaseCloudMessagingSenderId: JSON.parse(readFileSync(googleServicesFile, 'utf8')).project_info
    .project_number,
};

const config: ExpoConfig = {
  name: 'Tamarel',
  slug: 'zor-app',
  version,
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${launcher}/app_icon.png`,
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: `com.tamarel.zor.${region.toLowerCase()}`,
    buildNumber,
    supportsTablet: false,
    // Only the system's own: the store asks at each upload otherwise.
    config: { usesNonExemptEncryption: false },
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    // The engagement service opens a message's link only if it may ask for our own scheme.
    infoPlist: { LSApplicationQueriesSchemes: ['comgooglemaps', scheme] },
  },
  android: {
    package: `com.tamarel.zor.${region.toLowerCase()}`,
    versionCode: Number(buildNumber),
    googleServicesFile,
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
    // Libraries and the project's template ask for more than the app uses.
    blockedPermissions: [
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_SETTINGS',
    ].map((name) => `android.permission.${name}`),
    adaptiveIcon: {
      foregroundImage: `${launcher}/adaptive_foreground.png`,
      monochromeImage: `${launcher}/adaptive_monochrome.png`,
      backgroundColor: '#ffd204',
    },
  },
  // An update with other native parts must not reach this build.
  runtimeVersion: { policy: 'fingerprint' },
  updates: updates(),
  web: { bundler: 'metro', output: 'single', favicon: `${launcher}/favicon.png` },
  plugins: [
    [
      './scripts/nativeProjects',
      { leftOut: branchKey ? [] : ['@config-plugins/react-native-branch'] },
    ],
    // iOS 27 ends an app without scenes at its start.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-font',
      {
        ios: { fonts: Object.keys(fontWeights).map(fontPath) },
        android: {
          fonts: Object.entries(fontWeights).map(([fontFamily, weight]) => ({
            fontFamily,
            fontDefinitions: [{ path: fontPath(fontFamily), weight }],
          })),
        },
      },
    ],
    [
      '@braze/expo-plugin',
      {
        enableBrazeIosPush: true,
        // A message's link of the attribution service would else open the browser.
        iosForwardUniversalLinks: true,
        androidHandlePushDeepLinksAutomatically: true,
        androidNotificationSmallIcon: '@drawable/notification_icon',
        androidNotificationAccentColor: '#171717',
        ...firebase,
      },
    ],
    ...(branchKey
      ? [['@config-plugins/react-native-branch', { apiKey: branchKey }] as [string, object]]
      : []),
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: `${launcher}/splash_icon.png`, backgroundColor: '#ffd204', imageWidth: 200 },
    ],
    ['expo-notifications', { icon: `${launcher}/notification_icon.png`, color: '#171717' }],
    [
      'react-native-maps',
      {
        iosGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS,
        // Without any key Android's maps end the app; with a wrong one they stay empty.
        androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID || 'none',
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Find the restaurants near you.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Scan the code on your table.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
  ],
  experiments: { tsconfigPaths: true },
};

export default config;
