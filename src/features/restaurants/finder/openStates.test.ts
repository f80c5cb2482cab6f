/*
 * Checks which state sections start open, and that a searched place adds one without closing
 * others. The order of the list matters, because its first restaurant stands for the nearest.
 */
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import { openingStates, withNearestOpen } from './openStates';

/**
 * Builds records with nothing but `state`, the one field that the tested functions read.
 */
const stores = (...states: string[]) => states.map((state) => ({ state }) as StoreRecord);

it.each([
  ['no location, two states', stores('NSW', 'VIC'), false, []],
  ['no location, one state', stores('NSW', 'NSW'), false, ['NSW']],
  ['a location', stores('VIC', 'NSW'), true, ['VIC']],
  ['nothing left by the filter', stores(), true, []],
])('opens at first, with %s: %#', (_, list, hasLocation, open) => {
  const states = [...new Set(list.map(({ state }) => state))];
  expect([...openingStates(list, states, hasLocation)]).toEqual(open);
});

it('opens the state nearest to a searched place beside what the customer opened', () => {
  expect([...withNearestOpen(new Set(['WA']), stores('VIC', 'WA'))]).toEqual(['WA', 'VIC']);
});
