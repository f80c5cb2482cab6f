import * as Brightness from 'expo-brightness';

import { operatingSystem } from '../operatingSystem';

/** Lights the screen up fully. The answer gives it back the level that it had. */
export const raiseBrightness = async (): Promise<() => Promise<void>> => {
  try {
    const usual = await Brightness.getBrightnessAsync();
    await Brightness.setBrightnessAsync(1);
    // Android's app has no level of its own at first: it follows the system's again.
    return operatingSystem.name === 'android'
      ? Brightness.restoreSystemBrightnessAsync
      : () => Brightness.setBrightnessAsync(usual);
  } catch (error) {
    console.warn('The brightness could not be changed', error);
    return async () => {};
  }
};
