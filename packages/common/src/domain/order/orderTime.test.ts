/*
 * Checks the time rules of an order and the labels written from them, mostly at their edges: the
 * last minute of a menu, slots around midnight, days that differ between zones. Times are given as
 * clock readings on one Monday and turned into epoch milliseconds, and setNow stops the clock at
 * such a reading. The cleanup after each test brings back the real clock and the AU region,
 * because both would otherwise carry over into the next test.
 */
import { setRegion } from '../region';
import { atClockTime, clockOf, dateOf, toZone } from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import {
  createOrderTypeDropdownItems,
  displayOrderType,
  formatDeliveryDuration,
  getFormattedOrderTime,
  getTimeFromDate,
} from './orderLabels';
import {
  getEffectiveMenuForOrderTime,
  getNextAvailableTime,
  getTimeZoneOffset,
  hasNoAvailablePickupSlotsToday,
  hasOrderShiftedToNextPeriod,
  isOrderASAP,
  isOrderTimeAvailable,
  shouldConfirmOrderTime,
} from './orderTime';

const SYDNEY = 'Australia/Sydney';
/**
 * Has to be a Monday, as the sample hours are set for that day and the labels expect "Tue" for the
 * day after.
 */
const MONDAY = '2024-05-06';
const at = (clock: string, date = MONDAY, zone = SYDNEY) =>
  atClockTime(date, clock, zone).toMillis();
const setNow = (clock: string, zone = SYDNEY) =>
  jest.useFakeTimers({ now: at(clock, MONDAY, zone) });

afterEach(() => {
  jest.useRealTimers();
  setRegion('AU');
});

/**
 * Two periods with a gap between them, so that the same menu can end and come back later in the
 * day.
 */
const breakfast: MenuSection = {
  id: 1,
  title: 'Breakfast',
  subSections: [],
  tradingHours: [
    {
      dayOfWeek: 'monday',
      timePeriods: [
        { openTime: '06:00', endTime: '10:30' },
        { openTime: '17:00', endTime: '20:00' },
      ],
    },
  ],
};

describe('menu periods', () => {
  // The closing minute still belongs to the period: at 10:30 the menu is in force, a minute later
  // it is not.
  it.each([
    ['10:30', 1],
    ['10:31', 0],
  ])('at %s %i menus are in force', (clock, count) =>
    expect(getEffectiveMenuForOrderTime(at(clock), [breakfast], SYDNEY)).toHaveLength(count),
  );

  const day = (openTime: string, endTime: string) => [
    { dayOfWeek: 'monday', timePeriods: [{ openTime, endTime }] },
  ];
  // Opens in the minute in which breakfast ends, so at 10:30 both menus are in force.
  const lunch = { ...breakfast, title: 'Lunch', tradingHours: day('10:30', '17:00') };
  // A menu is lost only when another one takes its place. At 10:30 breakfast is still there beside
  // lunch, and at 18:00 it is back. At 22:00 nothing is in force, so a move to that time replaces
  // no menu and a move from it has none to lose.
  it.each([
    ['07:00', '10:30', false],
    ['10:00', '11:00', true],
    ['12:00', '18:00', true],
    ['10:00', '18:00', false],
    ['10:00', '22:00', false],
    ['22:00', '07:00', false],
  ])('moving from %s to %s loses the menu: %s', (from, to, isLost) =>
    expect(hasOrderShiftedToNextPeriod([breakfast, lunch], at(from), at(to), SYDNEY)).toBe(isLost),
  );
});

describe('the next orderable time', () => {
  const days = [
    { date: MONDAY, timeSlots: ['12:00', '12:15', '23:58'] },
    { date: '2024-05-07', timeSlots: ['00:00', '09:00'] },
  ];
  // Reads the result back on the zone's clock, so that a case can name the expected day and
  // minute.
  const next = (orderTime: number | null, zone = SYDNEY) => {
    const time = toZone(getNextAvailableTime(orderTime, days, zone), zone);
    return `${dateOf(time)} ${clockOf(time)}`;
  };

  // An order needs four minutes. At 11:58 the earliest time is 12:02 and the 12:00 slot is gone,
  // while at 11:56 it is just reached. At 23:57 the earliest is 00:01 the next day, which rules
  // out the 00:00 slot as well. A time behind the last slot comes back unchanged, and without an
  // order time the result is simply four minutes from now.
  it.each([
    ['11:58', at('12:00'), '2024-05-06 12:15'],
    ['11:56', at('12:00'), '2024-05-06 12:00'],
    ['11:00', at('12:10'), '2024-05-06 12:15'],
    ['12:20', at('12:15'), '2024-05-06 23:58'],
    // The earliest possible time is already tomorrow.
    ['23:57', at('23:58'), '2024-05-07 09:00'],
    ['12:10', at('18:00', '2024-05-05'), '2024-05-06 12:15'],
    ['12:00', at('18:00', '2024-05-07'), '2024-05-07 18:00'],
    ['12:00', null, '2024-05-06 12:04'],
  ])('at %s (case %#)', (now, orderTime, expected) => {
    // Must come before the call, which reads the current time by default.
    setNow(now);
    expect(next(orderTime)).toBe(expected);
  });

  it('leaves the time alone without slots or zone', () => {
    // Long past on the real clock that runs here, yet it is returned as it stands: without a slot
    // to choose, the time is not moved up to the present.
    const time = at('12:00');
    expect(getNextAvailableTime(time, [], SYDNEY)).toBe(time);
    expect(getNextAvailableTime(time, days, undefined)).toBe(time);
  });

  // The span between the first and last slot counts, not the slots themselves, so 12:07 is on
  // offer and 23:59 is not. A day without slots offers nothing.
  it.each([
    [at('12:00'), true],
    [at('12:07'), true],
    [at('23:58'), true],
    [at('23:59'), false],
    [at('00:05', '2024-05-07'), true],
    [at('12:00', '2024-05-08'), false],
    [null, false],
  ])('%s is on offer: %s', (time, available) =>
    expect(
      isOrderTimeAvailable(time, [...days, { date: '2024-05-08', timeSlots: [] }], SYDNEY),
    ).toBe(available),
  );
});

it('asks to confirm the set-up after 15 minutes', () => {
  setNow('12:00');
  const ago = (ms: number) => shouldConfirmOrderTime(Date.now() - ms);
  // 900,000 ms are 15 minutes, and the limit itself already asks. So does a missing start time.
  expect([shouldConfirmOrderTime(null), ago(899_999), ago(900_000)]).toEqual([true, false, true]);
});

it('calls a pickup less than five minutes after the order "as soon as possible"', () => {
  const ordered = '2024-05-06T12:00:00+10:00';
  // Whole minutes are compared: 4:59 counts as 4, which is within the lead time. The next pickup
  // is 12:05 on the same clock, so 5 minutes and too late.
  expect(isOrderASAP('2024-05-06T12:04:59+10:00', ordered)).toBe(true);
  expect(isOrderASAP('2024-05-06T02:05:00Z', ordered)).toBe(false);
});

it("compares days in the restaurant's zone", () => {
  // In UTC it is already 7 May at this moment, but in the restaurant's zone still the 6th.
  setNow('22:00', 'America/Los_Angeles');
  const noneToday = (date: string, always = false) =>
    hasNoAvailablePickupSlotsToday(
      at('23:00', date, 'America/Los_Angeles'),
      always,
      'America/Los_Angeles',
    );
  expect(noneToday(MONDAY)).toBe(false);
  expect(noneToday('2024-05-07')).toBe(true);
  expect(noneToday('2024-05-07', true)).toBe(false);
  expect(hasNoAvailablePickupSlotsToday(null, false, SYDNEY)).toBe(false);
});

it('takes the offset of the time asked for', () => {
  expect(getTimeZoneOffset(at('12:00'), SYDNEY)).toBe(600);
  // January is daylight saving time in Sydney, 11 hours from UTC instead of 10.
  expect(getTimeZoneOffset(at('12:00', '2024-01-06'), SYDNEY)).toBe(660);
});

describe('labels', () => {
  it('names the day only when it is not today', () => {
    setNow('23:00');
    expect(getFormattedOrderTime(at('23:30'), SYDNEY)).toBe('11:30 pm');
    expect(getFormattedOrderTime(at('00:30', '2024-05-07'), SYDNEY)).toBe('Tue 07/05 - 12:30 am');
    setRegion('US');
    expect(getFormattedOrderTime(at('00:30', '2024-05-07'), SYDNEY)).toBe('Tue 05/07 - 12:30 am');
  });

  // Intl formatting can put a narrow no-break space before the marker; it looks the same, but
  // would fail this comparison.
  it('writes the clock with a plain blank before the marker', () =>
    expect(getTimeFromDate(new Date(2024, 4, 6, 9, 5))).toBe('09:05 AM'));

  it('offers table service in an open restaurant only', () => {
    const labels = (hasTables: boolean, isOpen: boolean) =>
      createOrderTypeDropdownItems('AU', hasTables, 'ios', isOpen).map(({ label }) => label);
    expect(labels(true, true)).toEqual(['Pickup', 'Table Service']);
    expect(labels(true, false)).toEqual(['Pickup']);
    expect(displayOrderType('DRIVETHRU', 'US')).toBe('Pickup');
  });

  // A missing bound is dropped along with its dash.
  it.each([
    [{ min: 20, max: 30 }, '20 - 30 mins'],
    [{ max: 30 }, '30 mins'],
    [null, undefined],
  ])('writes the delivery time %j', (duration, text) =>
    expect(formatDeliveryDuration(duration)).toBe(text),
  );
});
