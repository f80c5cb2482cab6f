import * as Brightness from 'expo-brightness';

import { operatingSystem } from '../operatingSystem';

/** How to give the screen back the level that it has now. */
const restorer = async () => {
  // Android's app follows the system's level, which not every phone lets it read.
  if (operatingSystem.name === 'android') return Brightness.restoreSystemBrightnessAsync;
  const usual = await Brightness.getBrightnessAsync();
  return () => Brightness.setBrightnessAsync(usual);
};

/** Lights the screen up fully. The answer gives it back the level that it had. */
export const raiseBrightness = async (): Promise<() => Promise<void>> => {
  try {
    const restore = await restorer();
    await Brightness.setBrightnessAsync(1);
    return restore;
  } catch (error) {
    console.warn('The brightness could not be changed', error);
    return async () => {};
  }
};
