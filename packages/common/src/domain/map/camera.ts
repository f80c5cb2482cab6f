import type { GeoPoint } from '../types/restaurant';
import { type MapArea, toWorld, type WorldPoint, worldSizeFor } from './mercator';

export interface Frame {
  width: number;
  height: number;
}

/** What a map shows: the point in its middle, and how many points wide the whole world is drawn. */
export interface Camera extends WorldPoint {
  size: number;
}

const TILE = 256;
const [SMALLEST, LARGEST] = [TILE * 2 ** 3, TILE * 2 ** 20];

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

const held = ({ x, y, size }: Camera): Camera => ({
  x: within(x, 0, 1),
  y: within(y, 0, 1),
  size: within(size, SMALLEST, LARGEST),
});

export const cameraFor = (area: MapArea, { width, height }: Frame): Camera =>
  held({
    ...toWorld({ latitude: area.lat, longitude: area.long }),
    size: worldSizeFor(area, width, height),
  });

/** As map providers count: each level doubles the size. */
export const zoomLevelOf = ({ size }: Camera) => Math.log2(size / TILE);

/** Points from the middle of the map. */
export const offsetOf = (camera: Camera, place: GeoPoint): WorldPoint => {
  const { x, y } = toWorld(place);
  return { x: (x - camera.x) * camera.size, y: (y - camera.y) * camera.size };
};

/** The map follows a finger that moved by so many points. */
export const dragged = (camera: Camera, right: number, down: number): Camera =>
  held({ ...camera, x: camera.x - right / camera.size, y: camera.y - down / camera.size });

/** What lies at the offset from the middle stays there. */
export const zoomed = (camera: Camera, factor: number, at: WorldPoint = { x: 0, y: 0 }): Camera => {
  const size = within(camera.size * factor, SMALLEST, LARGEST);
  const shift = 1 / camera.size - 1 / size;
  return held({ x: camera.x + at.x * shift, y: camera.y + at.y * shift, size });
};

/** The view after a part (0 to 1) of the way; nothing seems to jump while the size changes. */
export const between = (from: Camera, to: Camera, part: number): Camera => {
  const size = from.size * (to.size / from.size) ** part;
  const isZoom = Math.abs(Math.log(to.size / from.size)) > 0.01;
  const way = isZoom ? (1 / size - 1 / from.size) / (1 / to.size - 1 / from.size) : part;
  return { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way, size };
};
