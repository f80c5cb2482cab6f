import type { GeoPoint } from '../types/restaurant';
import { type MapArea, toGeoPoint, toWorld, type WorldPoint } from './mercator';

export interface Cluster<Place> extends GeoPoint {
  places: Place[];
}

/** Points on the screen within which places would cover each other. */
const REACH = 48;
const ROOM_AROUND = 1.6;
const SMALLEST_AREA = 0.01;

interface Group<Place> extends WorldPoint {
  places: Place[];
}

/** It stands in the middle of all places. */
const merge = <Place>(one: Group<Place>, other: Group<Place>): Group<Place> => {
  const places = [...one.places, ...other.places];
  const share = other.places.length / places.length;
  return {
    x: one.x + (other.x - one.x) * share,
    y: one.y + (other.y - one.y) * share,
    places,
  };
};

/** Gathers the places that would cover each other on a map whose world is that wide. */
export const clusterPlaces = <Place extends GeoPoint>(
  places: readonly Place[],
  worldSize: number,
): Cluster<Place>[] => {
  const reach = REACH / worldSize;
  const groups: Group<Place>[] = [];
  for (const place of places) {
    let group: Group<Place> = { ...toWorld(place), places: [place] };
    let position = groups.length;
    const findNear = () =>
      groups.findIndex(({ x, y }) => Math.hypot(x - group.x, y - group.y) < reach);
    // A group that grows moves, and may come to cover another one.
    for (let near = findNear(); near >= 0; near = findNear()) {
      const [found] = groups.splice(near, 1);
      group = merge(found, group);
      position = Math.min(position, near);
    }
    groups.splice(position, 0, group);
  }
  return groups.map((group) => ({ ...toGeoPoint(group), places: group.places }));
};

/** The area that shows all the places, with some room around them. */
export const areaAround = (places: readonly GeoPoint[]): MapArea => {
  const span = (values: number[]) => {
    const [low, high] = [Math.min(...values), Math.max(...values)];
    return [(low + high) / 2, Math.max((high - low) * ROOM_AROUND, SMALLEST_AREA)];
  };
  const [lat, latDelta] = span(places.map(({ latitude }) => latitude));
  const [long, longDelta] = span(places.map(({ longitude }) => longitude));
  return { lat, long, latDelta, longDelta };
};
