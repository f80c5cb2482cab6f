import type { LocationObject } from 'expo-location';

// What the app uses of the library, whose web part is a hundredth of what a browser would load first.

export type { LocationObject };

/** Browsers know only two degrees; both of these are the lower one. */
export const Accuracy = { Lowest: 1, Balanced: 3 };
export type Accuracy = number;

/** How long a customer stays at about the same place. */
const CURRENT_MS = 60_000;

let lastPosition: LocationObject | null = null;
export const getLastKnownPositionAsync = async () => lastPosition;

export const getCurrentPositionAsync = ({ accuracy }: { accuracy: Accuracy }) =>
  new Promise<LocationObject>((resolve, reject) => {
    const keep = ({ coords, timestamp }: GeolocationPosition) => {
      const { latitude, longitude, altitude, accuracy, altitudeAccuracy, heading, speed } = coords;
      lastPosition = {
        coords: { latitude, longitude, altitude, accuracy, altitudeAccuracy, heading, speed },
        timestamp,
      };
      resolve(lastPosition);
    };
    // Whoever wants it quickly takes what the browser remembers.
    const maximumAge = accuracy === Accuracy.Lowest ? Infinity : CURRENT_MS;
    navigator.geolocation.getCurrentPosition(keep, reject, { maximumAge });
  });

const permission = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

/** Some browsers answer "prompt" for ever, also after the customer has allowed it. */
export const getForegroundPermissionsAsync = async () => {
  const state = await permission();
  return { granted: state === 'granted' || (state === 'prompt' && !!lastPosition) };
};

/** A browser asks when a position is read, and may allow it this once only. */
export const requestForegroundPermissionsAsync = async () => {
  if ((await permission()) !== 'prompt') return getForegroundPermissionsAsync();
  return getCurrentPositionAsync({ accuracy: Accuracy.Lowest }).then(
    () => ({ granted: true }),
    () => ({ granted: false }),
  );
};

export const hasServicesEnabledAsync = async () => 'geolocation' in navigator;
export const enableNetworkProviderAsync = async () => {};
