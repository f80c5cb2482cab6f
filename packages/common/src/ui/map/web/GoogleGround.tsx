import { useEffect, useRef, useState } from 'react';

import { type Camera, zoomLevelOf } from '../../../domain/map/camera';
import { toGeoPoint } from '../../../domain/map/mercator';
import { mapStyle } from '../mapStyle';
import { type GoogleMap, loadGoogleMaps } from './googleMaps';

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

  useEffect(() => {
    const { latitude, longitude } = toGeoPoint(camera);
    map?.moveCamera({ center: { lat: latitude, lng: longitude }, zoom: zoomLevelOf(camera) });
  }, [map, camera]);

  return (
    <div
      ref={element}
      inert
      style={{ position: 'absolute', inset: 0, visibility: map ? 'visible' : 'hidden' }}
    />
  );
};
