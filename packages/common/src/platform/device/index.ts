/*
 * Reads facts about the phone and the installed app through wrappers that turn null, undefined or
 * a thrown error into an empty text, so callers handle no errors.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';

import { operatingSystem } from '../operatingSystem';
import { orEmpty, orEmptyLater } from './orEmpty';

export const DeviceDetails = {
  getDeviceId: () => orEmpty(() => Device.modelId ?? Device.modelName),
  getBuildNumber: () => orEmpty(() => Application.nativeBuildVersion),
  getVersion: () => orEmpty(() => Application.nativeApplicationVersion),
  getSystemVersion: () => orEmpty(() => Device.osVersion),
  // One reading gives a promise and the other a plain text; the async function makes both a
  // promise.
  getUniqueId: () =>
    orEmptyLater(async () =>
      operatingSystem.name === 'ios'
        ? Application.getIosIdForVendorAsync()
        : Application.getAndroidId(),
    ),
  getUserAgent: () => orEmptyLater(() => Constants.getWebViewUserAgentAsync()),
};
