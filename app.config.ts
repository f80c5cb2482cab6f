import type { ExpoConfig } from 'expo/config';

const region = process.env.EXPO_PUBLIC_REGION === 'US' ? 'US' : 'AU';
const launcher = './src/assets/launcher';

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

const config: ExpoConfig = {
  name: 'Tamarel',
  slug: 'zor-app',
  version: '0.1.0',
  scheme: 'dedori',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${launcher}/app_icon.png`,
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: `com.tamarel.zor.${region.toLowerCase()}`,
    supportsTablet: false,
    infoPlist: { LSApplicationQueriesSchemes: ['comgooglemaps'] },
  },
  android: {
    package: `com.tamarel.zor.${region.toLowerCase()}`,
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
  runtimeVersion: { policy: 'appVersion' },
  updates: updates(),
  web: { bundler: 'metro', output: 'single', favicon: `${launcher}/favicon.png` },
  plugins: [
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
