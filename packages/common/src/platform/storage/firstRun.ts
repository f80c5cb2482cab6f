import { Platform, Settings } from 'react-native';

const KEY = 'hasRunBefore';

/** True once for each install, and only where stored secrets outlive the app. */
export const isFirstRunAfterInstall = async () => {
  if (Platform.OS !== 'ios' || Settings.get(KEY)) return false;
  Settings.set({ [KEY]: true });
  return true;
};
