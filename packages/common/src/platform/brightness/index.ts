import * as Brightness from 'expo-brightness';

import { appState } from '../appState';
import { operatingSystem } from '../operatingSystem';

/** How to give the screen back the level that it has now. */
const restorer = async () => {
  // Android's app follows the system's level, which not every phone lets it read.
  if (operatingSystem.name === 'android') return Brightness.restoreSystemBrightnessAsync;
  const usual = await Brightness.getBrightnessAsync();
  return () => Brightness.setBrightnessAsync(usual);
};

/**
 * Lights the screen up fully until the answer is called. Meanwhile the screen has its own level
 * whenever the app is not in front: iOS would keep the app's for the whole phone.
 */
export const keepScreenBright = (): (() => void) => {
  let restore: (() => Promise<void>) | undefined;
  let last = Promise.resolve();
  const light = (isBright: boolean) => {
    last = last
      .then(async () => {
        restore ??= await restorer();
        await (isBright ? Brightness.setBrightnessAsync(1) : restore());
      })
      .catch((error) => console.warn('The brightness could not be changed', error));
  };
  light(true);
  const unsubscribe = appState.subscribe((state) => light(state === 'active'));
  return () => {
    unsubscribe();
    light(false);
  };
};
