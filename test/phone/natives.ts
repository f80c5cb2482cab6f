/*
 * Plays the native side of a phone, so that the app's JavaScript can run on top of it in tests.
 * Each module is a proxy that looks up its members in answers, logs each call made to it and falls
 * back to a silent reply where no answer is listed. Tests steer the app by changing answers or
 * with send, and read from told what the app has asked of the phone. Storage, log and proxies are
 * shared for as long as this module lives.
 */
import { randomUUID } from 'node:crypto';

import { DeviceEventEmitter, NativeModules } from 'react-native';

type Answers = Record<string, unknown>;
/**
 * The callback takes the error first, then pairs of key and value.
 */
type Found = (error: null, entries?: [string, string | null][]) => void;

/**
 * What one test stores is there for the next, unless the app removes it.
 */
const items = new Map<string, string>();
const secrets = new Map<string, string>();
const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
/**
 * Not asked yet, rather than denied: asking is still allowed. The permission checks below go on
 * answering this even after a request was granted, unless a test changes them.
 */
const refused = async () => ({ status: 'undetermined', granted: false, canAskAgain: true });
/**
 * IntentAndroid and LinkingManager share this one object, so changing a function on it changes
 * both.
 */
const links = {
  getInitialURL: async (): Promise<string | null> => null,
  openURL: async (_address: string) => {},
};

/**
 * What a phone's native modules answer, as their own sources have it. Tests may change it. Modules
 * that aren't listed here only listen.
 */
export const answers = {
  // The system
  AlertManager: {},
  AppState: {
    // The state is given twice, as a constant at the start and through a callback, and the two use
    // different field names.
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  IntentAndroid: links,
  LinkingManager: links,
  DeviceEventManager: {},
  DevSettings: {},
  SettingsManager: { getConstants: () => ({ settings: {} }) },
  RNGestureHandlerModule: {},

  DialogManagerAndroid: { getConstants: () => ({}) },
  ExpoWebBrowser: {
    openBrowserAsync: async (_address: string) => ({ type: 'opened' }),
    openAuthSessionAsync: async (_address: string): Promise<object> => ({ type: 'cancel' }),
  },

  // Storage
  RNCAsyncStorage: {
    // Each key asked for comes back in its place, paired with null if nothing is stored. The
    // callback runs before multiGet returns.
    multiGet: (keys: string[], done: Found) =>
      done(
        null,
        keys.map((key) => [key, items.get(key) ?? null]),
      ),
    multiSet: (entries: [string, string][], done: Found) => {
      entries.forEach(([key, value]) => items.set(key, value));
      done(null);
    },
    multiRemove: (keys: string[], done: Found) => {
      keys.forEach((key) => items.delete(key));
      done(null);
    },
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    // The value comes before the key here, the reverse of the map's own order.
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },

  // The device
  ExpoApplication: { nativeApplicationVersion: '1.2.3', nativeBuildVersion: '77' },
  ExpoCrypto: { randomUUID },
  ExpoDevice: { modelId: null, modelName: 'Test Phone' },
  ExponentConstants: { manifest: { version: '1.2.3' }, executionEnvironment: 'bare', name: 'ZOR' },
  ExpoUpdates: { isEnabled: false, manifest: {}, manifestString: '', commitTime: null },
  RNCNetInfo: {
    getCurrentState: async () => ({
      type: 'wifi',
      isConnected: true,
      isInternetReachable: true,
      details: {},
    }),
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: refused,
    requestForegroundPermissionsAsync: granted,
    hasServicesEnabledAsync: async () => true,
    // No last known position, so coordinates come only from asking for the current one.
    getLastKnownPositionAsync: async () => null,
    getCurrentPositionAsync: async () => ({ coords: { latitude: -33.87, longitude: 151.21 } }),
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: refused,
    requestPermissionsAsync: granted,
  },

  // Outside services
  BrazeReactBridge: {
    initialize: () => {},
    getDeviceId: (answer: (error: null, id: string) => void) => answer(null, 'braze-device'),
  },
  RNBranch: {
    INIT_SESSION_START: 'RNBranch.initSessionStart',
    INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
    INIT_SESSION_ERROR: 'RNBranch.initSessionError',
    redeemInitSessionResult: async (): Promise<object | null> => null,
    createUniversalObject: async () => ({ ident: 'subject' }),
  },
} satisfies Record<string, Answers>;

/**
 * For these names native gives null instead of a proxy, so code that looks for an optional module
 * finds none.
 */
const absent = [
  'ExpoAppMetrics',
  'ExpoGo',
  'ExpoModulesCoreJSLogger',
  'ExpoObserve',
  'FirewallToken',
  'LogBox',
  'NativeModulesProxy',
  'NativeReactNativeFeatureFlagsCxx',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];

/**
 * Grows in the order of the calls and is never emptied, so told also returns those of earlier
 * tests in the same file.
 */
const calls: { operation: string; values: unknown[] }[] = [];

/** With which values the app has called an operation, such as "BrazeReactBridge.changeUser". */
export const told = (operation: string) =>
  calls.filter((call) => call.operation === operation).map(({ values }) => values);

/**
 * Callers use the result of some calls at once: a subscription must have remove, and a name ending
 * in "Async" must give a promise. Other calls get undefined.
 */
const silent = (name: string) => {
  if (name === 'addListener') return { remove: () => {} };
  return name.endsWith('Async') ? Promise.resolve() : undefined;
};

const createNative = (module: string) =>
  new Proxy(
    {},
    {
      get: (_, name) => {
        // With a function under "then", an awaited module would pass for a promise, and one that
        // never settles. The other two names are how modules and React elements are recognised.
        if (typeof name !== 'string' || ['then', '__esModule', '$$typeof'].includes(name)) return;
        // Looked up at each access and not when the proxy is made, so a test's later change to
        // answers still counts.
        const known: Answers = (answers as Record<string, Answers>)[module] ?? {};
        // Constants come back as they are and aren't logged, such as the event names of RNBranch.
        if (name in known && typeof known[name] !== 'function') return known[name];
        // A function is given even for a name without an answer. After changeUser('u1') on
        // BrazeReactBridge, told('BrazeReactBridge.changeUser') gives [['u1']].
        return (...values: unknown[]) => {
          calls.push({ operation: `${module}.${name}`, values });
          const answer = known[name] as ((...values: unknown[]) => unknown) | undefined;
          // The answer is called without its object, so it can't use "this".
          return answer ? answer(...values) : silent(name);
        };
      },
    },
  );

/**
 * One proxy for each name, so a module asked for twice is the same object.
 */
const natives = new Map<string, object>();

/** The stand-in for a module. Those that the build lacks are missing here, too. */
export const native = (name: string) => {
  if (absent.includes(name)) return null;
  if (!natives.has(name)) natives.set(name, createNative(name));
  return natives.get(name)!;
};

/** What React Native's own set-up for tests provides already. */
const known = NativeModules as Record<string, object | undefined>;
/**
 * The answers above go first, then what React Native provides, then a silent proxy. A name on the
 * absent list gives null only if neither of the first two has it.
 */
export const coreNative = (name: string) =>
  name in answers ? native(name) : (known[name] ?? native(name));

/** An event from the phone, for whoever listens. */
export const send = (event: string, data?: unknown) => DeviceEventEmitter.emit(event, data);
