import type { GeoPoint, MapRegion } from '../types/restaurant';

/** A part of the world as maps take it: a centre and how many degrees are seen around it. */
export type MapArea = Omit<MapRegion, 'zoom'>;

/** Maps draw the world as a square with a side of 1, north up. */
export interface WorldPoint {
  x: number;
  y: number;
}

const TURN = 2 * Math.PI;

export const toWorld = ({ latitude, longitude }: GeoPoint): WorldPoint => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / TURN,
});

export const toGeoPoint = ({ x, y }: WorldPoint): GeoPoint => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * TURN)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

/** How wide the world is drawn, in points, when the whole area fits into a frame of that size. */
export const worldSizeFor = (area: MapArea, width: number, height: number) => {
  const { lat, long, latDelta, longDelta } = area;
  const north = toWorld({ latitude: lat + latDelta / 2, longitude: long });
  const south = toWorld({ latitude: lat - latDelta / 2, longitude: long });
  return Math.min((width * 360) / longDelta, height / (south.y - north.y));
};
