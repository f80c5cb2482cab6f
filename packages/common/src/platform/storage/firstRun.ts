import { Settings } from 'react-native';

import { operatingSystem } from '../operatingSystem';

const KEY = 'hasRunBefore';

/**
 * Stored secrets outlive the app on iOS: the first run after an install clears them. It counts as
 * made only afterwards, so that a run that is cut off does not leave them.
 */
export const clearOnFirstRun = async (clear: () => Promise<void>) => {
  if (operatingSystem.name !== 'ios' || Settings.get(KEY)) return;
  await clear();
  Settings.set({ [KEY]: true });
};
