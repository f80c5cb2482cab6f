/*
 * Checks when the waiting screen gives way to the app: on arrival of the flags, even during the
 * first drawing, or at the time limit. Fake timers move the clock by exact amounts.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { createFlagClient, FeatureFlagProvider, FeaturesReady } from '.';

const start = (whileDrawing?: (client: ReturnType<typeof createFlagClient>) => void) => {
  const client = createFlagClient(jest.fn());
  function Loading() {
    // A layout effect runs before ordinary effects, so flags set here arrive before any reader has
    // subscribed. The app still opens because the client is read again on subscribing.
    useLayoutEffect(() => whileDrawing?.(client), []);
    return <Text>loading</Text>;
  }
  render(
    <FeatureFlagProvider growthbook={client}>
      <FeaturesReady timeout={3000} fallback={<Loading />}>
        <Text>app</Text>
      </FeaturesReady>
    </FeatureFlagProvider>,
  );
  return client;
};
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isAppShown = () => !!screen.queryByText('app');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens when the flags arrive', () => {
  const client = start();
  wait(2000);
  expect(isAppShown()).toBe(false);
  // An empty set of flags counts as an answer too.
  act(() => void client.setFeatures({}));
  expect(isAppShown()).toBe(true);
});

it('opens for flags that arrive during the first drawing', () => {
  start((client) => void client.setFeatures({}));
  wait(0);
  expect(isAppShown()).toBe(true);
});

it('waits three seconds at most', () => {
  start();
  wait(2999);
  expect(isAppShown()).toBe(false);
  wait(1);
  expect(isAppShown()).toBe(true);
});
