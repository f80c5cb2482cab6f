/*
 * Pins down when the nearest restaurant counts as far away, and which area the map shows for each
 * mix of nearest restaurant, searched place and customer. Both functions are called directly with
 * plain values, so nothing is rendered.
 */
import { isFarAway, mapTarget } from './mapTarget';

const place = { latitude: -37.8, longitude: 145 };
const restaurant = { latitude: '-37.81', longitude: '144.96' };

// The limit itself is still near: 50,000 m passes in AU, 50,001 m doesn't. A missing distance
// counts as 0.
it.each([
  ['AU', 50_000, false],
  ['AU', 50_001, true],
  ['US', 80_467, false],
  ['US', 80_468, true],
  ['AU', undefined, false],
])('%s: a nearest restaurant %s metres away is far: %s', (region, distance, isFar) => {
  expect(isFarAway(distance, region)).toBe(isFar);
});

// The 0.6 is 2 × 1.5 × 0.2 degrees of latitude; the 0.01 of longitude gives 0.03, so 0.05 stays.
it.each([
  ['the country', undefined, undefined, undefined, { lat: -24.15, long: 133.25, latDelta: 45 }],
  ['the customer', undefined, undefined, place, { lat: -37.8, long: 145, latDelta: 0.05 }],
  [
    'the customer with a nearest restaurant out of sight',
    { latitude: '-37.6', longitude: '145.01', distance: 22_000 },
    undefined,
    place,
    { lat: -37.8, long: 145, latDelta: expect.closeTo(0.6), longDelta: 0.05 },
  ],
  [
    'the restaurant nearest to a place',
    { ...restaurant, distance: 900 },
    place,
    place,
    { lat: -37.81, long: 144.96, latDelta: 0.05 },
  ],
  ['the place, at a restaurant', { ...restaurant, distance: 0 }, place, place, { latDelta: 1 }],
  ['the place, without distances', restaurant, place, undefined, { lat: -37.8, latDelta: 1 }],
])('shows %s', (_, nearest, searched, customer, area) => {
  expect(mapTarget('AU', nearest, searched, customer)).toMatchObject(area);
});
