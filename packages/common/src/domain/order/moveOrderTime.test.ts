/*
 * Runs moveOrderTime through a table of clock times, collection types and setups. An expected
 * undefined means that the time stays; otherwise the order moves to the earliest time with the
 * given flags.
 */
import type { StoreRecord } from '../types/restaurant';
import { CollectionType } from './constants';
import { moveOrderTime } from './moveOrderTime';

const { PICK_UP, TABLE_SERVICE, DELIVERY } = CollectionType;
/**
 * The fixed offset is Sydney's in March, so the machine's own zone does not matter.
 */
const at = (clock: string, day = '01') => Date.parse(`2027-03-${day}T${clock}:00+11:00`);
const restaurant = { timeZoneInfo: { storeTimeZone: 'Australia/Sydney' } } as StoreRecord;

afterEach(() => jest.useRealTimers());

const asap = (orderTime?: number) => ({ orderASAP: true, orderTime });
const later = (orderTime: number) => ({ orderASAP: false, orderTime });
const silent = { isTold: false, isTableLost: false };
const told = { isTold: true, isTableLost: false };

// At 22:00 a pickup moves from 22:10 to 06:15, far beyond the 15 minutes that are announced. From
// 23:59 to 00:10 is also another day, but only 11 minutes. In the last row the kitchen is open,
// yet the table is lost because its time was 08:00.
it.each([
  ['12:00', PICK_UP, asap(at('12:15')), at('12:16'), silent],
  ['12:00', PICK_UP, asap(), at('12:16'), silent],
  ['12:00', PICK_UP, asap(at('12:15')), null, undefined],
  ['12:00', PICK_UP, asap(at('12:15')), at('12:15'), undefined],
  ['12:40', PICK_UP, asap(at('12:55')), at('12:15'), undefined],
  ['12:00', PICK_UP, later(at('18:00')), at('12:15'), undefined],
  ['17:50', PICK_UP, later(at('18:00')), at('18:05'), silent],
  ['22:00', PICK_UP, asap(at('22:10')), at('06:15', '02'), told],
  ['23:55', PICK_UP, asap(at('23:59')), at('00:10', '02'), silent],
  ['23:45', DELIVERY, asap(), at('00:05', '02'), silent],
  ['22:00', DELIVERY, asap(at('22:10')), at('06:15', '02'), told],
  ['23:45', TABLE_SERVICE, asap(), at('00:02', '02'), silent],
  ['12:40', TABLE_SERVICE, asap(at('12:15')), at('12:55'), silent],
  [
    '22:00',
    TABLE_SERVICE,
    asap(at('22:10')),
    at('06:15', '02'),
    { isTold: true, isTableLost: true },
  ],
  ['12:00', TABLE_SERVICE, asap(at('08:00')), at('12:15'), { isTold: false, isTableLost: true }],
])('at %s, %s %j with the earliest time %s: %j', (clock, type, setup, earliest, expected) => {
  const now = at(clock);
  // The device's own clock makes no difference.
  jest.useFakeTimers({ now: at('12:00', '09') });
  const moved = moveOrderTime({ orderCollectionType: type, ...setup, restaurant }, earliest, now);
  // The && keeps undefined as it is instead of spreading it into an object.
  expect(moved).toEqual(expected && { ...expected, orderTime: earliest });
});
