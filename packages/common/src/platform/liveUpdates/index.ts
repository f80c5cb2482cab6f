import * as Updates from 'expo-updates';

import { markReload } from './reloadMark';
import type { LiveUpdates } from './types';

let isRestartAllowed = true;
let isDownloaded = false;

const download = async () => {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
  return isAvailable;
};

export const liveUpdates: LiveUpdates = {
  installUpdate: async (mayRestart) => {
    if (!Updates.isEnabled) return;
    try {
      isDownloaded ||= await download();
      if (!isDownloaded || !isRestartAllowed || !(await mayRestart())) return;
      await markReload();
      // Disallowed while the customer's state was read: the next start runs the update.
      if (isRestartAllowed) await Updates.reloadAsync();
    } catch (error) {
      // Offline, or an unsigned update: the running version stays.
      console.warn('The app could not be updated', error);
    }
  },
  disallowRestart: () => {
    isRestartAllowed = false;
  },
};
