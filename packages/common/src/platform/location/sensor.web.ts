import type { LocationObject } from 'expo-location';

// What the app uses of the library, whose web part is a hundredth of what a browser would load first.

export type { LocationObject };

/** Browsers know only two degrees; both of these are the lower one. */
export const Accuracy = { Lowest: 1, Balanced: 3 };
export type Accuracy = number;

let lastPosition: LocationObject | null = null;
export const getLastKnownPositionAsync = async () => lastPosition;

export const getCurrentPositionAsync = (_options?: { accuracy: Accuracy }) =>
  new Promise<LocationObject>((resolve, reject) => {
    const keep = ({ coords, timestamp }: GeolocationPosition) => {
      const { latitude, longitude, altitude, accuracy, altitudeAccuracy, heading, speed } = coords;
      lastPosition = {
        coords: { latitude, longitude, altitude, accuracy, altitudeAccuracy, heading, speed },
        timestamp,
      };
      resolve(lastPosition);
    };
    navigator.geolocation.getCurrentPosition(keep, reject, { maximumAge: Infinity });
  });

const permission = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

export const getForegroundPermissionsAsync = async () => ({
  granted: (await permission()) === 'granted',
});

/** A browser asks when a position is read, and may allow it this once only. */
export const requestForegroundPermissionsAsync = async () => {
  if ((await permission()) !== 'prompt') return getForegroundPermissionsAsync();
  return getCurrentPositionAsync().then(
    () => ({ granted: true }),
    () => ({ granted: false }),
  );
};

export const hasServicesEnabledAsync = async () => 'geolocation' in navigator;
export const enableNetworkProviderAsync = async () => {};
