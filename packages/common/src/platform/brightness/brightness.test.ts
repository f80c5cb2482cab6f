/*
 * Follows the screen's level through a mocked brightness library that stores it in a variable. The
 * test lights the screen, sends the app to the background and back, then stops, reading the level
 * after each step.
 */
import * as Brightness from 'expo-brightness';

import { appState, type AppState } from '../appState';
import { operatingSystem } from '../operatingSystem';
import { keepScreenBright } from '.';

jest.mock('expo-brightness', () => ({
  getBrightnessAsync: jest.fn(),
  setBrightnessAsync: jest.fn(),
}));

it('gives the screen its own level back whenever the app is not in front', async () => {
  // On iOS the level of 0.4 is read before the first change and put back later; Android would
  // restore the system's level instead.
  jest.replaceProperty(operatingSystem, 'name', 'ios');
  let level = 0.4;
  jest.mocked(Brightness.getBrightnessAsync).mockImplementation(async () => level);
  jest.mocked(Brightness.setBrightnessAsync).mockImplementation(async (value) => {
    level = value;
  });
  let turn: (state: AppState) => void = () => {};
  const unsubscribe = jest.fn();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    turn = listener;
    return unsubscribe;
  });
  const levelAfter = async (act: () => void) => {
    act();
    // The changes run one after another in a promise chain, which has to finish before the level
    // is read.
    await new Promise(setImmediate);
    return level;
  };

  let stop = () => {};
  expect(await levelAfter(() => (stop = keepScreenBright()))).toBe(1);
  expect(await levelAfter(() => turn('background'))).toBe(0.4);
  expect(await levelAfter(() => turn('active'))).toBe(1);
  expect(await levelAfter(() => stop())).toBe(0.4);
  expect(unsubscribe).toHaveBeenCalled();
});
