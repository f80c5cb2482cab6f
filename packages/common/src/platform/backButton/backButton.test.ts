/*
 * Checks that a press is answered once: the listener asks again during the same popstate event and
 * hears false, while a new event counts as a new press.
 */
import { isBackTaken, subscribeToBackButton } from './index.web';

it('asks once for each press, also when its taker leaves a screen', () => {
  const answers: boolean[] = [];
  const stop = subscribeToBackButton(() => void answers.push(isBackTaken()));
  const press = () => {
    Object.assign(globalThis, { window: { event: new Event('popstate') } });
    return isBackTaken();
  };
  expect([press(), press()]).toEqual([true, true]);
  expect(answers).toEqual([false, false]);
  stop();
  expect(press()).toBe(false);
});
