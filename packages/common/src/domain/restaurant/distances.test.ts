/*
 * Compares distances from one fixed point with known values in kilometres.
 */
import { getDistanceBetweenTwoPoints } from './distances';

const sydney = { latitude: -33.8688, longitude: 151.2093 };

// One degree of latitude is about 111.19 km; the long distance is checked to within half a
// kilometre only.
it.each([
  [sydney, 0],
  [{ ...sydney, latitude: -34.8688 }, 111.1896],
  [{ latitude: -37.8136, longitude: 144.9631 }, 713.4],
])('measures kilometres to %o', (place, kilometres) =>
  expect(getDistanceBetweenTwoPoints(sydney, place)).toBeCloseTo(
    kilometres,
    kilometres > 500 ? 0 : 3,
  ),
);
