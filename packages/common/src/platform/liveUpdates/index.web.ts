import { silently } from '../recorder';
import type { LiveUpdates } from './types';

/** Loading the page is the update. */
export const liveUpdates: LiveUpdates = {
  installUpdate: async () => {},
  disallowRestart: silently,
};
