import { Platform } from 'react-native';

const MISSING_CHUNK = /Loading (chunk \d+|module \S+) failed|Requiring unknown module/;
const RELOADED_KEY = 'reloadedForMissingChunk';

/** Whoever refuses cookies has no storage: then no mark can tell of an earlier reload. */
const isFirstReload = () => {
  try {
    if (sessionStorage.getItem(RELOADED_KEY)) return false;
    sessionStorage.setItem(RELOADED_KEY, 'true');
    return true;
  } catch {
    return false;
  }
};

/** After a new release an open page asks for files that are gone. One reload, not for ever. */
export const reloadOnMissingChunk = (error: unknown) => {
  const message = error instanceof Error ? error.message : '';
  if (Platform.OS !== 'web' || !MISSING_CHUNK.test(message)) return;
  if (navigator.onLine && isFirstReload()) location.reload();
};

/** What was loaded since proves that the reload has helped: the next release may need another. */
export const forgetMissingChunk = () => {
  if (Platform.OS !== 'web') return;
  try {
    sessionStorage.removeItem(RELOADED_KEY);
  } catch {
    // Without a storage there is no mark either.
  }
};
