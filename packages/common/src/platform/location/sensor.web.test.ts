import { Accuracy } from './sensor.web';

type Sensor = typeof import('./sensor.web');
let sensor: Sensor;
let now: number;
let place: number;
let remembered: { place: number; at: number } | undefined;
let permission: PermissionState;

const geolocation = {
  getCurrentPosition(
    succeed: PositionCallback,
    fail: PositionErrorCallback,
    { maximumAge = 0 }: PositionOptions,
  ) {
    if (permission === 'denied') return fail({ code: 1 } as GeolocationPositionError);
    // A position read at 0 is too old at 61000 when 60000 is allowed, while an endless maximum age
    // accepts it.
    if (!remembered || now - remembered.at > maximumAge) remembered = { place, at: now };
    succeed({ coords: { latitude: remembered.place }, timestamp: now } as GeolocationPosition);
  },
};

beforeEach(async () => {
  jest.resetModules();
  // The state is looked up at each query, so a test can change it halfway.
  const permissions = { query: async () => ({ state: permission }) };
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { geolocation, permissions },
  });
  [now, place, remembered, permission] = [0, 1, undefined, 'prompt'];
  sensor = await import('./sensor.web');
});

it('follows the customer, but takes what is remembered when it must be quick', async () => {
  const read = async (accuracy: number) =>
    (await sensor.getCurrentPositionAsync({ accuracy })).coords.latitude;
  expect(await read(Accuracy.Balanced)).toBe(1);
  [now, place] = [61_000, 2];
  expect(await read(Accuracy.Lowest)).toBe(1);
  expect(await read(Accuracy.Balanced)).toBe(2);
});

it('takes a position that was read for allowed, whatever the browser goes on answering', async () => {
  expect(await sensor.getForegroundPermissionsAsync()).toEqual({ granted: false });
  expect(await sensor.requestForegroundPermissionsAsync()).toEqual({ granted: true });
  expect(await sensor.getForegroundPermissionsAsync()).toEqual({ granted: true });
  // A clear refusal wins over the remembered position, which counts only while the browser answers
  // "prompt".
  permission = 'denied';
  expect(await sensor.getForegroundPermissionsAsync()).toEqual({ granted: false });
});
