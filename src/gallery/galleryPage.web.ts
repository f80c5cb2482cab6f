import { lazy } from 'react';

// Builds for customers name their back end.
const isForDevelopment = !process.env.EXPO_PUBLIC_BASE_URL;

export const GalleryPage =
  isForDevelopment && globalThis.location?.pathname.startsWith('/gallery')
    ? lazy(async () => ({ default: (await import('./Gallery')).Gallery }))
    : undefined;
