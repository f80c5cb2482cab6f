import { atClockTime } from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import type { TradingDay } from '../types/restaurant';
import {
  checkStoreOpenHours,
  convert24To12Hour,
  getMenuTimePeriodsForDay,
  getSelectedDayWorkingHours,
  getSurchargesTextArray,
} from './openingHours';

const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const MONDAY = '2024-05-06';
const TUESDAY = '2024-05-07';
const SUNDAY = '2024-05-12';

const day = (dayOfWeek: string, ...periods: string[]): TradingDay => ({
  dayOfWeek,
  timePeriods: periods.map((period) => {
    const [openTime, endTime] = period.split('-');
    return { openTime, endTime };
  }),
});
const everyDay = (...periods: string[]) => WEEK.map((name) => day(name, ...periods));

const usual = everyDay('07:00-22:00');
const split = everyDay('11:00-14:00', '17:00-21:00');
const midweek = [
  day('Monday', '10:00-22:00'),
  day('Tuesday'),
  day('Wednesday', '12:00-22:00', '10:00-11:00'),
  day('Sunday', '10:00-22:00'),
];

const late = [day('Monday', '10:00-23:59'), day('Tuesday', '00:00-02:00', '10:00-22:00')];

const closed = { isOpen: false, closingSoon: false, openingSoon: false };
const open = { isOpen: true, closingSoon: false, openingSoon: false };

describe.each(['Australia/Perth', 'America/New_York'])(
  'the status of a restaurant in %s',
  (zone) => {
    it.each([
      [usual, MONDAY, '12:00', { ...open, tradingTimeInfo: 'Closes 10:00pm' }],
      [usual, MONDAY, '21:45', { ...open, tradingTimeInfo: 'Closes 10:00pm' }],
      [usual, MONDAY, '21:50', { ...open, tradingTimeInfo: 'Closes 10:00pm', closingSoon: true }],
      [
        usual,
        MONDAY,
        '06:50',
        { ...closed, tradingTimeInfo: 'Opens Monday 7:00am', openingSoon: true },
      ],
      [usual, MONDAY, '06:40', { ...closed, tradingTimeInfo: 'Opens Monday 7:00am' }],
      [usual, MONDAY, '22:30', { ...closed, tradingTimeInfo: 'Opens Tuesday 7:00am' }],
      [everyDay('00:00-23:59'), MONDAY, '23:50', { ...open, tradingTimeInfo: 'Open 24 Hours' }],
      [split, MONDAY, '15:00', { ...closed, tradingTimeInfo: 'Opens Monday 5:00pm' }],
      [split, MONDAY, '13:50', { ...open, tradingTimeInfo: 'Closes 2:00pm', closingSoon: true }],
      [split, MONDAY, '18:00', { ...open, tradingTimeInfo: 'Closes 9:00pm' }],
      [late, MONDAY, '23:50', { ...open, tradingTimeInfo: 'Closes 2:00am' }],
      [late, TUESDAY, '01:00', { ...open, tradingTimeInfo: 'Closes 2:00am' }],
      [midweek, MONDAY, '22:30', { ...closed, tradingTimeInfo: 'Opens Wednesday 10:00am' }],
      [midweek, SUNDAY, '22:30', { ...closed, tradingTimeInfo: 'Opens Monday 10:00am' }],
      [
        midweek.slice(0, 1),
        MONDAY,
        '22:30',
        { ...closed, tradingTimeInfo: 'Opens Monday 10:00am' },
      ],
      [[day('Monday')], MONDAY, '12:00', closed],
      [[], MONDAY, '12:00', closed],
    ])('case %# on %s', (hours, date, clock, status) =>
      expect(checkStoreOpenHours(hours, zone, atClockTime(date, clock, zone))).toEqual(status),
    );
  },
);

describe('the menu of the day', () => {
  const sections: MenuSection[] = [
    {
      id: 1,
      title: '',
      subSections: [],
      tradingHours: [day('monday', '10:00-14:00', '17:00-21:00')],
    },
  ];

  it.each([
    ['09:00', false, true],
    ['12:00', true, true],
    ['15:00', false, true],
    ['20:00', true, true],
    ['21:30', false, false],
  ])('at %s: open %s, opens later %s', (clock, isMenuOpen, willMenuOpenForToday) =>
    expect(
      getMenuTimePeriodsForDay(
        sections,
        'America/Denver',
        atClockTime(MONDAY, clock, 'America/Denver'),
      ),
    ).toMatchObject({ isMenuOpen, willMenuOpenForToday }),
  );

  it('is not ruled out on a weekday without hours', () =>
    expect(
      getMenuTimePeriodsForDay(sections, 'America/Denver', atClockTime(SUNDAY, '12:00', 'utc')),
    ).toMatchObject({ isMenuOpen: false, willMenuOpenForToday: true }));
});

it('falls back to the first day when a day has no hours', () => {
  expect(getSelectedDayWorkingHours(midweek, 'Wednesday')).toEqual(['10:00', '22:00']);
  expect(getSelectedDayWorkingHours(midweek, 'Tuesday')).toEqual(['10:00', '22:00']);
  expect(getSelectedDayWorkingHours([day('Monday')], 'Friday')).toEqual([undefined, undefined]);
});

it.each([
  ['00:30', '12:30am'],
  ['09:00', '9:00am'],
  ['12:30', '12:30pm'],
  ['13:05', '1:05pm'],
])('writes %s as %s', (clock, text) => expect(convert24To12Hour(clock)).toBe(text));

it('applies surcharges to the second, both ends included', () => {
  const surcharges = [
    { surchargeDescription: 'Holiday', startDateTimeTs: 100, finishDateTimeTs: 200 },
    { surchargeDescription: 'Always', finishDateTimeTs: 9_999_999_999 },
  ];
  const inForce = (time?: number) => getSurchargesTextArray(time, surcharges);
  expect(inForce(100_000)).toEqual(['Holiday', 'Always']);
  expect(inForce(200_999)).toEqual(['Holiday', 'Always']);
  expect(inForce(201_000)).toEqual(['Always']);
  expect(inForce()).toEqual(['Always']);
  expect(getSurchargesTextArray(100_000)).toEqual([]);
});
