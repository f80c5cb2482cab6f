/*
 * Runs a single saga without a store and checks the clock difference it works out from the back
 * end's timestamp. The request is replaced by a function that gives a fixed answer, and the
 * actions are caught by a mock.
 */
import { runSaga } from 'redux-saga';
import type { OrderTimeSlotsResponse } from '../../domain/types/restaurant';
import { handleGetStoreOrderTimeslotsAndOffset } from './saga';
import { storeActions } from './slice';

const MINUTE = 60_000;
const now = Date.parse('2027-03-01T12:00:00+11:00');

// The device's clock stands still, so the differences can be compared to the millisecond.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// The difference is back end time minus device time: 40 minutes for the slow device, minus 1440
// for the fast one. A timestamp in seconds would look decades old, so it counts as none and gives
// 0.
it.each<[string, number | undefined, number]>([
  ['a device that is slow', now + 40 * MINUTE, 40 * MINUTE],
  ['a device that is a day fast', now - 24 * 60 * MINUTE, -24 * 60 * MINUTE],
  ['a timestamp in seconds', now / 1000, 0],
  ['no timestamp', undefined, 0],
])('sets the clock by the back end for %s', async (_, timestamp, clockAhead) => {
  const answer = {
    orderTimes: [],
    orderTotal: 0,
    timeZoneInfo: { storeTimeZone: 'Australia/Sydney' },
    timestamp,
  };
  const dispatch = jest.fn();
  await runSaga(
    { dispatch },
    handleGetStoreOrderTimeslotsAndOffset,
    async () => answer as unknown as OrderTimeSlotsResponse,
    storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }),
  ).toPromise();
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: expect.objectContaining({ clockAhead }) }),
  );
});
