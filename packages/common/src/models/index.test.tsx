/*
 * Checks that the exports of the models index are defined. `AnalyticsInstance` alone starts
 * undefined, so the test that installs it has to run last.
 */
import * as models from '.';

it('offers every value, whichever module is loaded first', () => {
  const { AnalyticsInstance, ...values } = models;
  expect(AnalyticsInstance).toBeUndefined();
  expect(Object.entries(values).filter(([, value]) => value === undefined)).toEqual([]);
});

it('shows the analytics object to everybody once it is installed', () => {
  const analytics = { trackEvent: jest.fn() } as never;
  models.configAnalytics(analytics);
  expect(models.AnalyticsInstance).toBe(analytics);
});
