import { locales } from '../region';
import type { MapRegion, StoreRecord } from '../types/restaurant';

type Point = readonly [latitude: number, longitude: number];

/** What a map region is centred on. */
export const StoreSearchResult = { REGION: 'REGION', STORE: 'STORE' } as const;
export type StoreSearchResult = (typeof StoreSearchResult)[keyof typeof StoreSearchResult];

export const DEFAULT_USER_DELTA = 0.05;
export const DEFAULT_USER_ZOOM = 15;
export const DEFAULT_REGION_DELTA = 1;
export const DEFAULT_REGION_ZOOM = 10;

export interface RegionMapDefaults {
  center: Point;
  boundingBox: { SW: Point; NE: Point };
  latDelta: number;
  longDelta: number;
  zoom: number;
}

export const auDefault: RegionMapDefaults = {
  center: [-24.15, 133.25],
  boundingBox: { SW: [-43.470883, 111.2049213], NE: [-9.776762, 153.5682003] },
  latDelta: 45,
  longDelta: 45,
  zoom: 4.5,
};

export const usDefault: RegionMapDefaults = {
  center: [35.8, -95.55],
  boundingBox: { SW: [19.758308, -128.07766], NE: [50.171184, -63.258328] },
  latDelta: 60,
  longDelta: 60,
  zoom: 4,
};

export const getDefaultCoordinates = (region: string) =>
  region === locales.AU ? auDefault : usDefault;

const regionAround = ([lat, long]: Point, delta: number, zoom: number): MapRegion => ({
  lat,
  long,
  latDelta: delta,
  longDelta: delta,
  zoom,
});

/** Where a map opens: around the point, or the whole country when there is none to centre on. */
export const getInitialCoordinates = (
  region: string,
  isUserLocationKnown: boolean,
  point?: Point | null,
  centredOn?: StoreSearchResult,
): MapRegion => {
  if (point && centredOn === StoreSearchResult.REGION) {
    return regionAround(point, DEFAULT_REGION_DELTA, DEFAULT_REGION_ZOOM);
  }
  if (point && (centredOn === StoreSearchResult.STORE || isUserLocationKnown)) {
    return regionAround(point, DEFAULT_USER_DELTA, DEFAULT_USER_ZOOM);
  }
  const { center, latDelta, longDelta, zoom } = getDefaultCoordinates(region);
  return { lat: center[0], long: center[1], latDelta, longDelta, zoom };
};

/** The map's new region after a search: around the restaurant chosen, else around the place. */
export const updateCenter = (
  region: string,
  isUserLocationKnown: boolean,
  searched: Point,
  restaurant?: readonly [latitude: string, longitude: string] | null,
) =>
  restaurant
    ? getInitialCoordinates(
        region,
        isUserLocationKnown,
        [Number(restaurant[0]), Number(restaurant[1])],
        StoreSearchResult.STORE,
      )
    : getInitialCoordinates(region, isUserLocationKnown, searched, StoreSearchResult.REGION);

/** One line: "12 George St, NSW" */
export const getAddress = ({
  address1,
  address2,
  state,
}: Partial<Pick<StoreRecord, 'address1' | 'address2' | 'state'>>) => {
  const lines = [address1, address2].map((line) => line?.replace('.', '')).filter(Boolean);
  return [...lines, state ?? '']
    .join(', ')
    .replace(/\s*,(\s*,)*/g, ',')
    .replace(/,\s*$/, '');
};
