import { lazy } from 'react';

/** Builds for customers name their back end, and have no gallery. */
const load =
  process.env.EXPO_PUBLIC_BASE_URL || process.env.EXPO_PUBLIC_WEB_BASE_URL
    ? undefined
    : async () => ({ default: (await import('./Gallery')).Gallery });

export const GalleryPage =
  load && globalThis.location?.pathname.startsWith('/gallery') ? lazy(load) : undefined;
