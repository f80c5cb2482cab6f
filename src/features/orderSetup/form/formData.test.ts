/*
 * Checks how a customer's choices and a restaurant's offer combine into the set-up that the form
 * hands over, and which later times are offered. The helpers build an offer from seeded
 * restaurants, a sample menu and fixed slots, with the clock faked to a moment in Sydney. Expected
 * times are built from clock times in the restaurant's zone, so the results do not depend on the
 * zone of the machine.
 */
import { initialState } from '@zor/common/data/restaurant/slice';
import { CollectionType, TableServiceType } from '@zor/common/domain/order/constants';
import { storesMapper } from '@zor/common/domain/restaurant/restaurants';
import { atClockTime, clockOf, toZone } from '@zor/common/domain/time/zonedTime';
import { ConvertMenuStructure } from '@zor/common/domain/menu/convertMenu';

import seed from '../../../../server/src/seed/restaurants.json';
import { sampleMenu } from '../../../../test/sampleMenu';
import { type FormChoices, orderSetupFormData } from './formData';
import { offerOf } from './formOffer';
import { laterTimes, nearestClock } from './laterTimes';
import { choicesAt } from './startChoices';

const ZONE = 'Australia/Sydney';
const MONDAY = '2027-03-01';
const TUESDAY = '2027-03-02';
const at = (clock: string, date = MONDAY) => atClockTime(date, clock, ZONE).toMillis();

const restaurants = storesMapper(seed.AU as never);
/**
 * The two differ in what they serve: the airport restaurant has neither a drive-through nor
 * tables, so those types turn into a pickup there.
 */
const [airport, store] = [8, 9].map((id) =>
  restaurants.find((restaurant) => restaurant.id === id)!,
);
const menu = ConvertMenuStructure(sampleMenu());

/** The restaurant's offer at that time of Monday. */
const offerAt = (now: string, asapTime: number | null, clockAhead = 0) => {
  // The device clock is set apart from the back end's by clockAhead, so that the offer is still
  // made for the given time: at 12:00 with minus 40 minutes, the device reads 12:40.
  jest.useFakeTimers({ now: at(now) - clockAhead });
  const slots = {
    ...initialState.storeOrderTimeSlots,
    storeId: 9,
    clockAhead,
    storeOrderTimes: [
      { date: MONDAY, timeSlots: ['12:17', '12:30', '12:45'] },
      { date: TUESDAY, timeSlots: ['06:15', '06:30'] },
    ],
    storeOrderOffset: [15],
    storeAsapTime: asapTime,
    storeTimeZoneInfo: { storeTimeZone: ZONE },
  };
  return offerOf(store, slots, menu);
};
/**
 * A function, not a value, because building the offer also fakes the clock, which has to happen
 * inside each test.
 */
const noon = () => offerAt('12:00', at('12:17'));
/**
 * The earliest possible time falls on the next day, so as soon as possible is not available
 * although slots for later are.
 */
const night = () => offerAt('23:00', at('06:15', TUESDAY));

afterEach(() => jest.useRealTimers());

const { PICK_UP, TABLE_SERVICE, DRIVE_THRU } = CollectionType;
const asap = { orderCollectionType: PICK_UP, orderASAP: true, pickupTime: null };
const later = { ...asap, orderASAP: false };
const table = { tableNumber: '12', tableInit: TableServiceType.MANUAL };

// Each row gives a name, an offer, the choices and the fields expected, where undefined means that
// nothing can be handed over yet. Scheduled times move forward to a slot: 12:31 becomes 12:45, and
// 20:00 becomes 06:15 on Tuesday. A time that has passed is first raised to the earliest possible
// one, so 11:00 gives 12:17. A confirmed table 12 with 13 in the field yields nothing until both
// agree.
it.each<[string, () => ReturnType<typeof noon>, FormChoices, object | undefined]>([
  ['as soon as possible', noon, asap, { orderASAP: true, orderTime: at('12:17') }],
  [
    'a drive-through stays one',
    noon,
    { ...asap, orderCollectionType: DRIVE_THRU },
    { orderCollectionType: DRIVE_THRU },
  ],
  [
    'a drive-through elsewhere is a pickup',
    () => ({ ...noon(), restaurant: airport }),
    { ...asap, orderCollectionType: DRIVE_THRU },
    { orderCollectionType: PICK_UP },
  ],
  [
    'a table that is gone by closing time',
    () => offerAt('21:50', at('06:15', TUESDAY)),
    { ...asap, ...table, orderCollectionType: TABLE_SERVICE },
    undefined,
  ],
  ['not possible today', night, asap, undefined],
  ['no order times', () => offerAt('12:00', null), asap, undefined],
  ['no time chosen yet', noon, later, undefined],
  ['between two slots', noon, { ...later, pickupTime: at('12:31') }, { orderTime: at('12:45') }],
  [
    'a time that has passed',
    noon,
    { ...later, pickupTime: at('11:00') },
    { orderTime: at('12:17') },
  ],
  [
    'after the last slot',
    noon,
    { ...later, pickupTime: at('20:00') },
    { orderTime: at('06:15', TUESDAY) },
  ],
  [
    'a table',
    noon,
    { ...asap, ...table, orderCollectionType: TABLE_SERVICE },
    { ...table, orderCollectionType: TABLE_SERVICE, orderTime: at('12:17') },
  ],
  ['a table without number', noon, { ...asap, orderCollectionType: TABLE_SERVICE }, undefined],
  [
    'a table whose number is being corrected',
    noon,
    { ...asap, ...table, typedTable: '13', orderCollectionType: TABLE_SERVICE },
    undefined,
  ],
  [
    'a pickup where no tables are served',
    () => ({ ...noon(), restaurant: airport }),
    { ...asap, orderCollectionType: TABLE_SERVICE },
    { orderCollectionType: PICK_UP },
  ],
  [
    'a table that came with its own code',
    () => ({ ...noon(), restaurant: airport }),
    { ...asap, ...table, orderCollectionType: TABLE_SERVICE },
    { orderCollectionType: TABLE_SERVICE, tableNumber: '12' },
  ],
  [
    'a table at night',
    night,
    { ...later, ...table, orderCollectionType: TABLE_SERVICE, pickupTime: at('06:30', TUESDAY) },
    { orderCollectionType: PICK_UP, orderTime: at('06:30', TUESDAY) },
  ],
])('hands over %s', (_, offer, choices, expected) => {
  const data = orderSetupFormData(choices, offer());
  // Only the listed fields are compared, so a row names just what it is about. An incomplete
  // set-up needs its own branch, as there is no object to match.
  if (expected) expect(data).toMatchObject(expected);
  else expect(data).toBeUndefined();
});

// The second case puts the device on the next date, which would shift today and the six-day limit
// if the device clock were used anywhere.
it.each([40, 24 * 60])('offers the same on a device that is %i minutes fast', (minutes) => {
  const handOver = (offer: ReturnType<typeof noon>) => [
    offer.asapTime,
    offer.tableTime,
    laterTimes(offer),
    orderSetupFormData({ ...later, pickupTime: at('12:20') }, offer),
  ];
  const expected = handOver(noon());
  expect(handOver(offerAt('12:00', at('12:17'), -minutes * 60_000))).toEqual(expected);
});

it('can schedule before the first time is known', () => {
  // Order times exist when there is an earliest time or something to schedule. The initial state
  // has neither, while the second offer lacks only the earliest time.
  const unknown = offerOf(store, { ...initialState.storeOrderTimeSlots }, menu);
  expect([unknown.hasOrderTimes, offerAt('12:00', null).hasOrderTimes]).toEqual([false, true]);
});

it('takes the type along to another restaurant, and a time that the customer chose', () => {
  const perth = restaurants.find(({ id }) => id === 18)!;
  const chosen = { ...later, ...table, restaurant: store, pickupTime: at('12:15', TUESDAY) };
  // For the same restaurant the very same object comes back, table number included.
  expect(choicesAt(store, chosen)).toBe(chosen);
  // The clock time is kept, not the instant: 12:15 in Sydney becomes 12:15 in Perth. The table
  // number belongs to the old restaurant and is dropped.
  expect(choicesAt(perth, chosen)).toEqual({
    restaurant: perth,
    orderCollectionType: PICK_UP,
    orderASAP: false,
    pickupTime: atClockTime(TUESDAY, '12:15', 'Australia/Perth').toMillis(),
  });
  // A time that the customer did not choose is not carried over, so the choice starts again from
  // as soon as possible.
  const moved = choicesAt(perth, { ...chosen, isTimeMoved: true });
  expect(moved).toEqual({ ...asap, restaurant: perth });
});

it('offers times for later from the earliest possible one, within the hours of the menu', () => {
  // With 12:20 as the earliest time, 03:00 and 12:17 drop out. The 9th lies beyond six days from
  // the 1st, and a day left without times is not listed at all.
  const offer = offerAt('12:00', at('12:20'));
  const [monday] = offer.storeOrderTimes;
  const days = laterTimes({
    ...offer,
    storeOrderTimes: [
      { ...monday, timeSlots: ['03:00', ...monday.timeSlots] },
      { date: '2027-03-09', timeSlots: ['12:00'] },
    ],
  });
  const clocks = days.map(({ label, times }) => [
    label,
    ...times.map((time) => clockOf(toZone(time, ZONE))),
  ]);
  expect(clocks).toEqual([['Mon Mar 01', '12:30', '12:45']]);
});

it('turns to the nearest time that another day offers', () => {
  const offered = [at('06:15', TUESDAY), at('12:15', TUESDAY), at('12:45', TUESDAY)];
  // The wanted clock time is placed on the date of each offered time before measuring, so the day
  // between them does not count. From 22:00 it is 9:15 hours to 12:45 but 9:45 to 12:15; from
  // 08:00 it is 1:45 to 06:15 and 4:15 to 12:15.
  expect(nearestClock(at('12:45'), offered, ZONE)).toBe(offered[2]);
  expect(nearestClock(at('22:00'), offered, ZONE)).toBe(offered[2]);
  expect(nearestClock(at('08:00'), offered, ZONE)).toBe(offered[0]);
});

it('lists no time twice on the night when the clocks skip an hour', () => {
  jest.useFakeTimers({ now: at('20:00', '2027-10-02') });
  // Hours that span the whole Sunday keep the menu from filtering out the night slots, which
  // leaves the clock change as the only thing under test.
  const sunday = { dayOfWeek: 'sunday', timePeriods: [{ openTime: '00:00', endTime: '23:59' }] };
  const [{ times }] = laterTimes({
    storeOrderTimes: [{ date: '2027-10-03', timeSlots: ['01:45', '02:00', '03:00'] }],
    storeAsapTime: null,
    menu: { ...menu, sections: [{ ...menu.sections[0], tradingHours: [sunday] }] },
    zone: ZONE,
    now: Date.now(),
  });
  // At 02:00 the clocks go to 03:00, so the slots 02:00 and 03:00 are the same instant and appear
  // once.
  expect(times).toEqual([at('01:45', '2027-10-03'), at('03:00', '2027-10-03')]);
});
