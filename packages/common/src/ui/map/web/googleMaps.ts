/*
 * Loads the Google Maps script on first demand and hands each caller the same promise of its
 * classes. The types declare just the few parts of the library that are used.
 */
import { AppSettings } from '../../../platform/config';

export interface GoogleMap {
  moveCamera(camera: { center: { lat: number; lng: number }; zoom: number }): void;
}

interface GoogleMaps {
  Map: new (element: HTMLElement, options: Record<string, unknown>) => GoogleMap;
}

declare global {
  interface Window {
    google?: { maps: GoogleMaps };
    onGoogleMapsReady?: () => void;
  }
}

let loading: Promise<GoogleMaps> | undefined;

const loadScript = () =>
  new Promise<GoogleMaps>((resolve, reject) => {
    // Set before the script is added, since the script calls this global name once it is ready.
    window.onGoogleMapsReady = () =>
      window.google ? resolve(window.google.maps) : reject(new Error('The maps did not start'));
    const script = document.createElement('script');
    const key = encodeURIComponent(AppSettings.googleMapsKey);
    script.src = `https://maps.googleapis.com/maps/api/js?key=${key}&loading=async&callback=onGoogleMapsReady`;
    script.onerror = () => reject(new Error('The maps could not be loaded'));
    document.head.append(script);
  });

/** Loads the provider's script once; after a failure the next map tries again. */
export const loadGoogleMaps = () => {
  // Waiting callers share one result; a failure empties the variable before it reaches them.
  loading ??= loadScript().catch((error: unknown) => {
    loading = undefined;
    throw error;
  });
  return loading;
};
