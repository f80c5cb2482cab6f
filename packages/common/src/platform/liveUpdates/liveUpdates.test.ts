/*
 * Drives the update adapter against a fake updates library and checks when it downloads and when
 * it restarts the app. The adapter keeps its progress and the ban on restarts in module variables,
 * so each test loads a fresh copy, while the fake library stays one shared object.
 */
import type { LiveUpdates } from './types';

const mockUpdates = {
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
};
jest.mock('expo-updates', () => mockUpdates);

let liveUpdates: LiveUpdates;

beforeEach(async () => {
  // Clearing forgets the calls but keeps the implementations, so an update stays available in the
  // next test.
  jest.clearAllMocks();
  jest.resetModules();
  ({ liveUpdates } = await import('.'));
});

it('restarts with a downloaded update as soon as it may', async () => {
  await liveUpdates.installUpdate(async () => false);
  expect(mockUpdates.reloadAsync).not.toHaveBeenCalled();

  // The update is already downloaded, so this call adds a restart but no second fetch.
  await liveUpdates.installUpdate(async () => true);
  expect(mockUpdates.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(mockUpdates.reloadAsync).toHaveBeenCalledTimes(1);
});

it('never restarts once that was disallowed, not even when the download was under way', async () => {
  const installing = liveUpdates.installUpdate(async () => true);
  // The install is waiting for the update check at this point; the adapter reads the ban only
  // afterwards.
  liveUpdates.disallowRestart();
  await installing;
  await liveUpdates.installUpdate(async () => true);
  expect(mockUpdates.reloadAsync).not.toHaveBeenCalled();
});

it('still downloads for the next start when it may not restart', async () => {
  liveUpdates.disallowRestart();
  await liveUpdates.installUpdate(async () => true);
  expect(mockUpdates.fetchUpdateAsync).toHaveBeenCalled();
  expect(mockUpdates.reloadAsync).not.toHaveBeenCalled();
});

it('keeps the running version when the download fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockUpdates.fetchUpdateAsync.mockRejectedValueOnce(new Error('bad signature'));
  await liveUpdates.installUpdate(async () => true);
  expect(mockUpdates.reloadAsync).not.toHaveBeenCalled();
});
