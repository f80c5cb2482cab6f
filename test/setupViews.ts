require('react-native-reanimated').setUpTests();

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The native map and web view exist only on a device.
jest.mock('react-native-webview', () => require('./webView'));
jest.mock('react-native-maps', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, Marker: View, PROVIDER_GOOGLE: 'google' };
});

// Tests press sooner than customers: those would wait for what has just opened.
jest.mock('@zor/common/ui/gesture/useHasSettled', () => ({ useHasSettled: () => true }));
