import { get, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';

import { NativeModules, UIManager } from 'react-native';

import { coreNative, native } from './natives';

// React Native's and Expo's own set-up for tests replace these as a whole.
jest.mock('expo-modules-core', () => jest.requireActual('expo-modules-core'));
jest.mock('react-native/Libraries/AppState/AppState', () =>
  jest.requireActual('react-native/Libraries/AppState/AppState'),
);
jest.mock('react-native/Libraries/Linking/Linking', () =>
  jest.requireActual('react-native/Libraries/Linking/Linking'),
);

Object.assign(globalThis, { __turboModuleProxy: coreNative });
delete NativeModules.NativeUnimoduleProxy;
for (const name of ['RNBranch', 'RNBranchEventEmitter']) NativeModules[name] = native(name);
Object.assign((globalThis as unknown as { expo: object }).expo, {
  modules: new Proxy({}, { get: (_, name: string) => native(name) }),
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
});
jest.mocked(UIManager.getViewManagerConfig).mockReturnValue({} as never);

/** The part of it that asks for the feature flags. */
const fetch = async (address: string) => {
  const answer = await new Promise<IncomingMessage>((resolve, reject) =>
    get(address, resolve).on('error', reject),
  );
  const body = await text(answer);
  const { statusCode: status = 0, headers } = answer;
  return {
    ok: status === 200,
    status,
    headers: new Map(Object.entries(headers)),
    json: async () => JSON.parse(body),
  };
};
Object.assign(globalThis, { fetch });

// With their keys the outside services are connected.
Object.assign(process.env, {
  // One test goes on where the one before it has stopped.
  RNTL_SKIP_AUTO_CLEANUP: 'true',
  EXPO_PUBLIC_BRAZE_KEY_ANDROID: 'key',
  EXPO_PUBLIC_BRAZE_KEY_IOS: 'key',
  EXPO_PUBLIC_BRAZE_ENDPOINT: 'braze.test',
  EXPO_PUBLIC_BRANCH_KEY: 'key',
});
