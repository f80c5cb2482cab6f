/*
 * Lays the Google map under the pins and keeps it on our camera. On mounting, the component waits
 * for the shared script, builds a map in its element and stores it in state; from then on an
 * effect passes on each new camera. If loading fails, the state stays empty, the element stays
 * hidden and the drawn ground remains in view.
 */
import { useEffect, useRef, useState } from 'react';

import { type Camera, zoomLevelOf } from '../../../domain/map/camera';
import { toGeoPoint } from '../../../domain/map/mercator';
import { AppSettings } from '../../../platform/config';
import { mapStyle } from '../mapStyle';

interface GoogleMap {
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

/**
 * Shared by every map on the page, so that maps mounted together wait for one script.
 */
let loading: Promise<GoogleMaps> | undefined;

const loadScript = () =>
  new Promise<GoogleMaps>((resolve, reject) => {
    // Has to be set before the script is added, under the very name given as callback in the
    // address.
    window.onGoogleMapsReady = () =>
      window.google ? resolve(window.google.maps) : reject(new Error('The maps did not start'));
    const script = document.createElement('script');
    const key = encodeURIComponent(AppSettings.googleMapsKey);
    script.src = `https://maps.googleapis.com/maps/api/js?key=${key}&loading=async&callback=onGoogleMapsReady`;
    script.onerror = () => reject(new Error('The maps could not be loaded'));
    document.head.append(script);
  });

/** Loads the provider's script once; after a failure the next map tries again. */
const loadGoogleMaps = () => {
  // The stored promise is the one after the catch. Clearing it allows another try, and throwing
  // again lets those already waiting see the failure.
  loading ??= loadScript().catch((error: unknown) => {
    loading = undefined;
    throw error;
  });
  return loading;
};

/**
 * Input is turned off because useGestures moves the camera. Fractional zoom is needed since our
 * zoom is not held to whole levels; rounding would shift the streets under the pins.
 */
const options = {
  styles: mapStyle,
  disableDefaultUI: true,
  clickableIcons: false,
  keyboardShortcuts: false,
  gestureHandling: 'none',
  isFractionalZoomEnabled: true,
};

/** The provider's map, moved by ours. It stays invisible until it can be shown. */
export const GoogleGround = ({ camera }: { camera: Camera }) => {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<GoogleMap>();

  useEffect(() => {
    // The script may arrive after the component has gone; then no map is built.
    let isGone = false;
    loadGoogleMaps().then(
      ({ Map }) => {
        if (!isGone && element.current) setMap(new Map(element.current, options));
      },
      (error: unknown) => console.warn('The drawn map stays', error),
    );
    return () => {
      isGone = true;
    };
  }, []);

  // Also runs when the map arrives. The options name no centre or zoom, so this first call places
  // it.
  useEffect(() => {
    const { latitude, longitude } = toGeoPoint(camera);
    map?.moveCamera({ center: { lat: latitude, lng: longitude }, zoom: zoomLevelOf(camera) });
  }, [map, camera]);

  // Hidden by visibility, the element keeps its size for the map to be built in. Being inert, it
  // takes neither focus nor presses.
  return (
    <div
      ref={element}
      inert
      style={{ position: 'absolute', inset: 0, visibility: map ? 'visible' : 'hidden' }}
    />
  );
};
