/**
 * Checks the location adapter against a fake of the location library: how precise a reading is,
 * how a quick reading ends, and what comes back when the device refuses or fails. Each test starts
 * from a device that allows everything and remembers no position, then changes just the answers it
 * needs.
 */
const mockLocation = {
  Accuracy: { Lowest: 1, Balanced: 3 },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
  enableNetworkProviderAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
};
jest.mock('expo-location', () => mockLocation);

type Adapter = typeof import('.');
let enableLocationServices: Adapter['enableLocationServices'];
let readPosition: Adapter['readPosition'];
let requestLocationPermission: Adapter['requestLocationPermission'];
// Loaded here and not by a static import, which would run before `mockLocation` has its value and
// make the mock factory fail.
beforeAll(async () => {
  ({ enableLocationServices, readPosition, requestLocationPermission } = await import('.'));
});

const at = (accuracy: number | null) => ({ coords: { latitude: 1, longitude: 2, accuracy } });

beforeEach(() => {
  // Resetting also removes the implementations, so the defaults have to be set again after it.
  jest.resetAllMocks();
  mockLocation.getForegroundPermissionsAsync.mockResolvedValue({ granted: true });
  mockLocation.requestForegroundPermissionsAsync.mockResolvedValue({ granted: true });
  mockLocation.hasServicesEnabledAsync.mockResolvedValue(true);
  mockLocation.getLastKnownPositionAsync.mockResolvedValue(null);
});
afterEach(() => jest.useRealTimers());

// Accuracy is a radius of error, so smaller is better: 49 passes, 50 already fails, and an unknown
// accuracy does not count as precise.
it.each([
  [49, true],
  [50, false],
  [null, false],
])('a position with an accuracy of %s metres is precise: %s', async (accuracy, isPrecise) => {
  mockLocation.getCurrentPositionAsync.mockResolvedValue(at(accuracy));
  expect(await readPosition(true)).toEqual({ position: at(accuracy), isPrecise });
});

it('prefers the last known position when it must be quick', async () => {
  mockLocation.getLastKnownPositionAsync.mockResolvedValue(at(10));
  expect(await readPosition(false)).toEqual({ position: at(10), isPrecise: true });
  expect(mockLocation.getCurrentPositionAsync).not.toHaveBeenCalled();
});

it('gives up a quick reading after three seconds', async () => {
  jest.useFakeTimers();
  // This reading never settles, so only the time limit can end the race. The result is still a
  // reading, merely without a position.
  mockLocation.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  const reading = readPosition(false);
  // The async form lets the awaited checks finish first, so the limit's timer starts at 0 and
  // fires at 3000.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await reading).toEqual({ position: undefined, isPrecise: false });
});

it('reads nothing without permission, without services or when the device fails', async () => {
  mockLocation.getForegroundPermissionsAsync.mockResolvedValueOnce({ granted: false });
  expect(await readPosition(true)).toBeUndefined();
  mockLocation.hasServicesEnabledAsync.mockResolvedValueOnce(false);
  expect(await readPosition(true)).toBeUndefined();
  // This failure stays for both calls below. The second reports no permission although it was
  // granted, because any error ends in the same answer.
  mockLocation.getCurrentPositionAsync.mockRejectedValue(new Error('No fix'));
  expect(await readPosition(true)).toBeUndefined();
  expect(await requestLocationPermission()).toEqual({ permissionGranted: false });
});

it.each([
  ['declined', () => mockLocation.enableNetworkProviderAsync.mockRejectedValue(new Error()), false],
  ['without effect', () => mockLocation.hasServicesEnabledAsync.mockResolvedValue(false), false],
  ['accepted', () => {}, true],
])('switching the services on is %s', async (_, answer, isOn) => {
  answer();
  // The first check finds the services off, so each case goes on to ask; the second check gets the
  // lasting answer, which is true unless the case changed it.
  mockLocation.hasServicesEnabledAsync.mockResolvedValueOnce(false);
  expect(await enableLocationServices()).toBe(isOn);
  expect(mockLocation.enableNetworkProviderAsync).toHaveBeenCalledTimes(1);
});
