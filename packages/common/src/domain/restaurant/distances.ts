import { locales } from '../region';
import type { GeoPoint, StoreRecord } from '../types/restaurant';

const EARTH_RADIUS = 6_371_000;
const MILES_PER_METRE = 0.000621371192;

export const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres along the great circle. */
export const getDistance = (from: GeoPoint, to: GeoPoint) => {
  const latitudes = toRadians(to.latitude - from.latitude);
  const longitudes = toRadians(to.longitude - from.longitude);
  const h =
    Math.sin(latitudes / 2) ** 2 +
    Math.cos(toRadians(from.latitude)) *
      Math.cos(toRadians(to.latitude)) *
      Math.sin(longitudes / 2) ** 2;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
};

const KILOMETRES_PER_DEGREE = 60 * 1.1515 * 1.609344;

/** Kilometres in both regions. */
export const getDistanceBetweenTwoPoints = (from: GeoPoint, to: GeoPoint) => {
  if (from.latitude === to.latitude && from.longitude === to.longitude) return 0;
  const [here, there] = [toRadians(from.latitude), toRadians(to.latitude)];
  const between = toRadians(from.longitude - to.longitude);
  const cosine =
    Math.sin(here) * Math.sin(there) + Math.cos(here) * Math.cos(there) * Math.cos(between);
  return ((Math.acos(Math.min(cosine, 1)) * 180) / Math.PI) * KILOMETRES_PER_DEGREE;
};

export const getMiles = (metres: number) => metres * MILES_PER_METRE;

const withUnit = (metres: number, region: string) => {
  if (region !== locales.AU) return `${getMiles(metres).toFixed(1)} mi`;
  return metres >= 1000 ? `${(metres / 1000).toFixed(1)} km` : `${metres.toFixed(1)} m`;
};

export const getLocaleDistance = (metres: number, region: string, short?: boolean) =>
  withUnit(metres, region) + (short ? '' : ' away');

/** Measured from there; without a point, or a place of its own, a restaurant has no distance. */
export const withDistance = (
  store: StoreRecord,
  point: GeoPoint | null | undefined,
  region: string,
): StoreRecord => {
  const { latitude, longitude } = store;
  if (!point || !latitude || !longitude) {
    return { ...store, distance: undefined, distanceText: undefined, distanceTextShort: undefined };
  }
  const place = { latitude: Number(latitude), longitude: Number(longitude) };
  const distance = getDistance(point, place);
  return {
    ...store,
    distance,
    distanceText: getLocaleDistance(distance, region),
    distanceTextShort: getLocaleDistance(distance, region, true),
  };
};

/** Copies, nearest first; a restaurant without a distance comes last. */
export const sortByDistance = (
  stores: StoreRecord[],
  point: GeoPoint | null | undefined,
  region: string,
) => {
  if (!point) return stores;
  const farthest = Number.MAX_VALUE;
  return stores
    .map((store) => withDistance(store, point, region))
    .sort((a, b) => (a.distance ?? farthest) - (b.distance ?? farthest));
};

/** Whether a position's accuracy in metres is known and better than the threshold. */
export const checkIfLocationPrecise = (accuracy: number | null | undefined, threshold: number) =>
  !!accuracy && accuracy < threshold;
