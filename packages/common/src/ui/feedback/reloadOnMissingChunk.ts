import { Platform } from 'react-native';

const MISSING_CHUNK = /Loading (chunk \d+|module \S+) failed|Requiring unknown module/;
const RELOADED_KEY = 'reloadedForMissingChunk';

/** After a new release an open page asks for files that are gone. One reload, not for ever. */
export const reloadOnMissingChunk = (error: unknown) => {
  const message = error instanceof Error ? error.message : '';
  if (Platform.OS !== 'web' || !MISSING_CHUNK.test(message)) return;
  if (!navigator.onLine || sessionStorage.getItem(RELOADED_KEY)) return;
  sessionStorage.setItem(RELOADED_KEY, 'true');
  location.reload();
};

/** What was loaded since proves that the reload has helped: the next release may need another. */
export const forgetMissingChunk = () => {
  if (Platform.OS === 'web') sessionStorage.removeItem(RELOADED_KEY);
};
