import { checkIfLocationPrecise } from '../../domain/restaurant/distances';
import { AppSettings } from '../config';
import * as Location from './sensor';

export type UserPosition = Location.LocationObject;

/** How long a quick reading may take when the device remembers no position: milliseconds. */
const QUICK_LIMIT = 3000;

export const checkLocationPermission = async () => {
  try {
    return (await Location.getForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
};

export const enableLocationServices = async () => {
  try {
    if (await Location.hasServicesEnabledAsync()) return true;
    await Location.enableNetworkProviderAsync();
    // Only Android can switch them on; elsewhere the request succeeds and changes nothing.
    return await Location.hasServicesEnabledAsync();
  } catch {
    return false;
  }
};

const currentPosition = (accuracy: Location.Accuracy) =>
  Location.getCurrentPositionAsync({ accuracy });

/** Only asks; `requestLocationPermission` also waits for a position. */
export const askLocationPermission = async () => {
  try {
    return (await Location.requestForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
};

export const requestLocationPermission = async (): Promise<{
  permissionGranted: boolean;
  userLocation?: UserPosition;
}> => {
  try {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    if (!granted || !(await Location.hasServicesEnabledAsync())) {
      return { permissionGranted: granted };
    }
    return {
      permissionGranted: true,
      userLocation: await currentPosition(Location.Accuracy.Balanced),
    };
  } catch {
    return { permissionGranted: false };
  }
};

const quickPosition = async (): Promise<UserPosition | undefined> => {
  const known = await Location.getLastKnownPositionAsync();
  if (known) return known;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, QUICK_LIMIT, undefined);
  });
  try {
    return await Promise.race([currentPosition(Location.Accuracy.Lowest), limit]);
  } finally {
    clearTimeout(timer);
  }
};

export interface PositionReading {
  position?: UserPosition;
  isPrecise: boolean;
}

/** Nothing when the position may not or could not be read; a reading can still lack a position. */
export const readPosition = async (precise: boolean): Promise<PositionReading | undefined> => {
  try {
    if (!(await checkLocationPermission()) || !(await Location.hasServicesEnabledAsync())) {
      return undefined;
    }
    const position = precise
      ? await currentPosition(Location.Accuracy.Balanced)
      : await quickPosition();
    const threshold = AppSettings.locationConfig.preciseLocationThresholdMeters;
    return { position, isPrecise: checkIfLocationPrecise(position?.coords.accuracy, threshold) };
  } catch {
    return undefined;
  }
};
