import * as Updates from 'expo-updates';

import type { LiveUpdates } from './types';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

let liveUpdates: LiveUpdates;

beforeEach(() => {
  jest.clearAllMocks();
  jest.isolateModules(() => {
    ({ liveUpdates } = require('.'));
  });
});

it('restarts with a downloaded update as soon as it may', async () => {
  await liveUpdates.installUpdate(() => false);
  expect(Updates.reloadAsync).not.toHaveBeenCalled();

  await liveUpdates.installUpdate(() => true);
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});

it('never restarts once that was disallowed, not even when the download was under way', async () => {
  const installing = liveUpdates.installUpdate(() => true);
  liveUpdates.disallowRestart();
  await installing;
  await liveUpdates.installUpdate(() => true);
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
});

it('keeps the running version when the download fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(Updates.fetchUpdateAsync).mockRejectedValueOnce(new Error('bad signature'));
  await liveUpdates.installUpdate(() => true);
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
});
