import type { MapArea } from '@zor/common/domain/map/mercator';
import { locales } from '@zor/common/domain/region';
import {
  DISTANCETHRESHOLD_AU,
  DISTANCETHRESHOLD_US,
} from '@zor/common/domain/restaurant/constants';
import { getMiles } from '@zor/common/domain/restaurant/distances';
import { getInitialCoordinates, updateCenter } from '@zor/common/domain/restaurant/places';
import type { GeoPoint, StoreRecord } from '@zor/common/domain/types/restaurant';

/** Whether the nearest restaurant is so far away that the customer should know. */
export const isFarAway = (distance = 0, region: string) =>
  region === locales.AU
    ? distance > DISTANCETHRESHOLD_AU
    : getMiles(distance) > DISTANCETHRESHOLD_US;

/** The distance for the text, in the region's unit. */
export const thresholdFor = (region: string) =>
  region === locales.AU ? DISTANCETHRESHOLD_AU / 1000 : DISTANCETHRESHOLD_US;

/** Leaves some room around the restaurant at the edge. */
const MARGIN = 1.5;

const widenTo = (
  area: MapArea,
  { latitude, longitude }: Pick<StoreRecord, 'latitude' | 'longitude'>,
): MapArea => {
  if (!latitude || !longitude) return area;
  const reach = (from: number, to: string) => 2 * MARGIN * Math.abs(Number(to) - from);
  return {
    ...area,
    latDelta: Math.max(area.latDelta, reach(area.lat, latitude)),
    longDelta: Math.max(area.longDelta, reach(area.long, longitude)),
  };
};

/** What the map shows: the restaurant nearest to a searched place, the customer with the nearest
 * restaurant, or the country. */
export const mapTarget = (
  region: string,
  nearest?: Pick<StoreRecord, 'distance' | 'latitude' | 'longitude'>,
  searched?: GeoPoint | null,
  customer?: GeoPoint,
): MapArea => {
  if (searched) {
    const { distance, latitude, longitude } = nearest ?? {};
    const restaurant = distance && latitude && longitude ? ([latitude, longitude] as const) : null;
    return updateCenter(region, !!customer, [searched.latitude, searched.longitude], restaurant);
  }
  const area = getInitialCoordinates(
    region,
    !!customer,
    customer && [customer.latitude, customer.longitude],
  );
  return customer && nearest?.distance ? widenTo(area, nearest) : area;
};
