/*
 * Checks the edges of the one-day season, and that web gets no seasonal assets even on the day.
 */
import { Platform } from 'react-native';

import { EventAssetsManager } from './EventAssetsManager';

// Puts back the clock and the replaced `Platform.OS`; otherwise later cases would start out as
// web.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Month 10 is November, counted from zero.
it.each([
  [new Date(2027, 10, 1, 23, 59), false],
  [new Date(2027, 10, 2, 0, 0), true],
  [new Date(2027, 10, 3, 0, 0), false],
])('at %s the season has come: %s', (now, hasCome) => {
  jest.useFakeTimers({ now });
  expect(!!EventAssetsManager.getEventAssets()).toBe(hasCome);
  jest.replaceProperty(Platform, 'OS', 'web');
  expect(EventAssetsManager.getEventAssets()).toBeUndefined();
});
