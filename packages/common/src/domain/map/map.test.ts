/*
 * Checks the map arithmetic as a chain: an area becomes a camera, the camera turns places into
 * offsets in points from the middle, and the world size of a camera decides which places are
 * clustered. Tolerances appear where floating point rounding enters.
 */
import { between, cameraFor, dragged, offsetOf, zoomed } from './camera';
import { areaAround, clusterPlaces } from './clusters';
import { toGeoPoint, toWorld } from './mercator';

const sydney = { latitude: -33.8688, longitude: 151.2093 };
const bondi = { latitude: -33.8915, longitude: 151.2743 };
const perth = { latitude: -31.9523, longitude: 115.8613 };
const frame = { width: 400, height: 600 };
const city = { lat: sydney.latitude, long: sydney.longitude, latDelta: 0.05, longDelta: 0.05 };

it('finds a place again after drawing it', () => {
  const { latitude, longitude } = toGeoPoint(toWorld(sydney));
  expect(latitude).toBeCloseTo(sydney.latitude, 9);
  expect(longitude).toBeCloseTo(sydney.longitude, 9);
});

it('fits the whole area into the frame', () => {
  const camera = cameraFor(city, frame);
  // The north-east corner. The width is the tighter limit, so the corner lies half of 400 to the
  // right, while its height stays within half of 600; y is negative because it grows southwards.
  const corner = offsetOf(camera, { latitude: city.lat + 0.025, longitude: city.long + 0.025 });
  expect(corner.x).toBeCloseTo(200);
  expect(corner.y).toBeLessThan(0);
  expect(corner.y).toBeGreaterThan(-300);
});

it('keeps what is under the finger there while dragging and zooming', () => {
  const camera = cameraFor(city, frame);
  expect(offsetOf(dragged(camera, 30, -20), sydney)).toEqual({
    x: expect.closeTo(30),
    y: expect.closeTo(-20),
  });
  const at = offsetOf(camera, bondi);
  const near = zoomed(camera, 4, at);
  expect(offsetOf(near, bondi)).toEqual({ x: expect.closeTo(at.x), y: expect.closeTo(at.y) });
});

it('glides from the first view to the last', () => {
  const [from, to] = [
    cameraFor({ ...city, latDelta: 45, longDelta: 45 }, frame),
    cameraFor(city, frame),
  ];
  expect(between(from, to, 0)).toEqual(from);
  const end = between(from, to, 1);
  expect([end.x, end.y, end.size]).toEqual([to.x, to.y, to.size].map((n) => expect.closeTo(n, 6)));
});

it('gathers places that would cover each other, and shows them apart from near', () => {
  const places = [sydney, perth, bondi];
  const sizes = (worldSize: number) =>
    clusterPlaces(places, worldSize).map((cluster) => cluster.places);
  // In a world 4,000 points wide, sydney and bondi are less than one point apart and perth is
  // nearly 400 away, against a reach of 48. The merged group takes the earlier place in the list.
  expect(sizes(4_000)).toEqual([[sydney, bondi], [perth]]);
  // The distance between the two is widened 1.6 times to fill the frame's width, which puts them
  // 400 / 1.6 = 250 points apart from west to east.
  const { size } = cameraFor(areaAround([sydney, bondi]), frame);
  expect(sizes(size)).toEqual([[sydney], [perth], [bondi]]);
});

it('lets no two badges cover each other, however many places there are', () => {
  const coast = Array.from({ length: 60 }, (_, step) => ({
    latitude: -38 + step / 5,
    longitude: 145 + Math.sin(step) * 2,
  }));
  const size = 4_000;
  const points = clusterPlaces(coast, size).map(toWorld);
  const gaps = points.flatMap((one, index) =>
    points.slice(index + 1).map((other) => Math.hypot(one.x - other.x, one.y - other.y) * size),
  );
  // Math.min of an empty list is Infinity, so without this line a single cluster would pass the
  // next check.
  expect(gaps.length).toBeGreaterThan(0);
  // Just under the reach of 48, because the trip through degrees and back rounds.
  expect(Math.min(...gaps)).toBeGreaterThan(47.9);
});
