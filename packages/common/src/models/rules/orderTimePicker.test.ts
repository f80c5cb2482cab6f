/*
 * Covers the conversions between picker values and times, and the choice of hours and slots on
 * offer. Times are built for fixed days, so apart from the null start no expectation depends on
 * when the tests run.
 */
import { atClockTime, toZone } from '../../domain/time/zonedTime';
import {
  buildOrderTime,
  createNewTimeSetup,
  getMenuHoursForDay,
  getValidOrderSetupDays,
  getValidOrderTimeslots,
  groupAmPmTimeslots,
  orderDisplayedHours,
} from './orderTimePicker';

// Hour 12 is taken modulo 12 first: in the morning it becomes 0, in the afternoon 0 + 12 = 12.
it.each([
  [12, true, 0],
  [11, true, 11],
  [12, false, 12],
  [1, false, 13],
])('reads %i (morning: %s) as hour %i', (hour, isMorning, expected) => {
  const time = new Date(buildOrderTime(toZone(new Date(2024, 4, 6)), hour, 30, isMorning));
  expect([time.getHours(), time.getMinutes()]).toEqual([expected, 30]);
});

it('starts with the given time, or with now', () => {
  // `pickupAmPm` is true only after noon, so 12:01 is just late enough.
  expect(createNewTimeSetup(new Date(2024, 4, 6, 12, 1), true)).toMatchObject({
    pickupHour: 12,
    pickupMinute: 1,
    pickupASAP: true,
    pickupAmPm: true,
  });
  // Without a time the day is today, but hour and minute start at 0 instead of the current clock.
  expect(createNewTimeSetup(null, false)).toMatchObject({ pickupHour: 0, pickupMinute: 0 });
});

it('groups the slots by hour of the 12-hour clock', () => {
  // 00:30 belongs to hour 12 of the morning and 12:00 to hour 12 of the afternoon.
  expect(groupAmPmTimeslots(['11:45', '12:00', '12:15', '00:30', '13:45'])).toEqual({
    am: { 11: [45], 12: [30] },
    pm: { 12: [0, 15], 1: [45] },
  });
  expect(orderDisplayedHours(['1', '2', '12'])).toEqual(['12', '1', '2']);
});

it('spans the hours of all menus of the day', () => {
  const section = (openTime: string, endTime: string) => ({
    id: 1,
    title: '',
    subSections: [],
    tradingHours: [{ dayOfWeek: 'monday', enabled: true, timePeriods: [{ openTime, endTime }] }],
  });
  const sections = [section('10:00', '22:00'), section('06:00', '10:30')];
  // The earliest opening comes from the second menu and the latest end from the first.
  expect(getMenuHoursForDay(sections, 'Monday')).toEqual({
    enabled: true,
    dayOfWeek: 'monday',
    timePeriods: [{ openTime: '06:00', endTime: '22:00' }],
  });
  expect(getMenuHoursForDay(sections, 'Sunday')).toEqual({
    enabled: false,
    dayOfWeek: '',
    timePeriods: [],
  });
});

it('offers on the first day only what is still ahead', () => {
  const days = [
    { date: '2024-05-06', timeSlots: ['10:00', '12:00', '14:00'] },
    { date: '2024-05-07', timeSlots: ['10:00'] },
  ];
  const zone = 'America/Chicago';
  const now = atClockTime('2024-05-06', '12:00', zone);
  const slots = (date: string) => getValidOrderTimeslots(toZone(date), days, now, zone);
  // A slot equal to the current time still counts as ahead, so 12:00 stays and 10:00 goes. The
  // later day isn't filtered, and an unlisted day gives an empty list.
  expect(slots('2024-05-06')).toEqual(['12:00', '14:00']);
  expect(slots('2024-05-07')).toEqual(['10:00']);
  expect(slots('2024-05-08')).toEqual([]);
  expect(getValidOrderSetupDays(days).map(({ label }) => label)).toEqual([
    'Monday 06 May',
    'Tuesday 07 May',
  ]);
});
