import AsyncStorage from '@react-native-async-storage/async-storage';

import { createUuid } from '../uuid';
import { orEmpty, orEmptyLater } from './orEmpty';

const UNIQUE_ID_KEY = 'deviceId';

/** A browser has no id of its own: the first one drawn is kept. */
const storedUniqueId = async () => {
  const stored = await AsyncStorage.getItem(UNIQUE_ID_KEY);
  if (stored) return stored;
  const drawn = createUuid();
  await AsyncStorage.setItem(UNIQUE_ID_KEY, drawn);
  return drawn;
};

export const DeviceDetails = {
  getDeviceId: () => '',
  /** No number: no minimum build applies to a page, which is always the newest. */
  getBuildNumber: () => 'web',
  /** Expo writes the app's configuration into the build. */
  getVersion: () => orEmpty(() => JSON.parse(process.env.APP_MANIFEST ?? '{}').version ?? '0.1.0'),
  getSystemVersion: () => '',
  getUniqueId: () => orEmptyLater(storedUniqueId),
  getUserAgent: () => orEmptyLater(async () => navigator.userAgent),
};
