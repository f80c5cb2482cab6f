/*
 * Checks the cold-food warning around its limits of distance, time and region, and for deliveries.
 * Each row builds a state with a customer placed a set distance north of the restaurant.
 */
import { initialState as order } from '@zor/common/data/order/slice';
import { initialState as restaurants } from '@zor/common/data/restaurant/slice';
import { locales, setRegion } from '@zor/common/domain/region';
import { initialState as user } from '@zor/common/data/user/slice';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import { isFoodAtRisk } from './payWarnings';

// The region is shared module state, so it is put back for the next case.
afterEach(() => setRegion(locales.AU));

const METRES_PER_DEGREE = 111_195;
const SOON = { orderASAP: true };
const DELIVERED = { ...SOON, orderCollectionType: CollectionType.DELIVERY };
/**
 * The extra half second keeps the 5-minute case from slipping under the limit while the test runs.
 */
const inMinutes = (minutes: number) => ({
  orderASAP: false,
  orderTime: Date.now() + minutes * 60_000 + 500,
});

it.each([
  ['at the limit', locales.AU, 4999, SOON, false],
  ['beyond it', locales.AU, 5001, SOON, true],
  ['within 5 miles', locales.US, 8000, SOON, false],
  ['beyond 5 miles', locales.US, 8100, SOON, true],
  ['at an unknown distance', locales.AU, undefined, SOON, false],
  ['far away from a delivery', locales.AU, 9000, DELIVERED, false],
  ['far away with 4 minutes left', locales.AU, 9000, inMinutes(4), true],
  ['far away with 5 minutes left', locales.AU, 9000, inMinutes(5), false],
  ['far away and late', locales.AU, 9000, inMinutes(-10), true],
])('warns of cold food %s', (_, region, distance, time, isAtRisk) => {
  setRegion(region);
  // A searched place may lie next to it.
  const selectedStore = { latitude: '-33.9', longitude: '151.2', distance: 9000 } as StoreRecord;
  // For 4999 metres this adds about 0.045 degrees. The record's own distance of 9000 must be
  // ignored, or that row would warn.
  const latitude = -33.9 + (distance ?? 0) / METRES_PER_DEGREE;
  const state = {
    order: { ...order, ...time },
    store: { ...restaurants, selectedStore },
    user: { ...user, location: distance ? { latitude, longitude: 151.2 } : null },
  };
  expect(isFoodAtRisk(state)).toBe(isAtRisk);
});
