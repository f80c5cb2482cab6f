import { lazy } from 'react';

/** Builds for customers name their back end, and have no panel. */
const load =
  process.env.EXPO_PUBLIC_BASE_URL || process.env.EXPO_PUBLIC_WEB_BASE_URL
    ? undefined
    : async () => ({ default: (await import('./Panel')).Panel });

/** The app started at /dev has it at its side. */
export const DevelopmentPanel =
  load && globalThis.location?.pathname.startsWith('/dev') ? lazy(load) : undefined;
