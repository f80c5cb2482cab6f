import type { GeoPoint } from '../types/restaurant';
import { type MapArea, toGeoPoint, toWorld, type WorldPoint } from './mercator';

export interface Cluster<Place> extends GeoPoint {
  places: Place[];
}

/** Points on the screen within which places would cover each other. */
const REACH = 48;
const ROOM_AROUND = 1.6;
const SMALLEST_AREA = 0.01;

const middleOf = (points: readonly WorldPoint[]) =>
  toGeoPoint({
    x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
    y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
  });

/** Gathers the places that would cover each other on a map whose world is that wide. */
export const clusterPlaces = <Place extends GeoPoint>(
  places: readonly Place[],
  worldSize: number,
): Cluster<Place>[] => {
  const reach = REACH / worldSize;
  const groups: { first: WorldPoint; points: WorldPoint[]; places: Place[] }[] = [];
  for (const place of places) {
    const point = toWorld(place);
    const near = groups.find(
      ({ first }) => Math.hypot(first.x - point.x, first.y - point.y) < reach,
    );
    if (near) {
      near.points.push(point);
      near.places.push(place);
    } else {
      groups.push({ first: point, points: [point], places: [place] });
    }
  }
  return groups.map(({ points, places: members }) => ({ ...middleOf(points), places: members }));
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
