/*
 * Sets the clock to a Saturday in one fixed zone and checks which opening comes next. The cases
 * cover passed openings, closed days and weekdays that a menu doesn't list, and whether today may
 * count.
 */
import { atClockTime, clockOf, formatTime } from '../../domain/time/zonedTime';
import type { MenuSection } from '../../domain/types/menu';
import { dayOfWeek, getNextAvailableOpeningDay, isDayOpen } from './nextOpeningDay';

const ZONE = 'Australia/Brisbane';
const SATURDAY = '2024-05-11';

/**
 * Each row is a weekday followed by its opening times, all ending at 23:00. A weekday alone is
 * listed but has no periods, so it is closed.
 */
const menu = (...hours: [weekday: string, ...openings: string[]][]): MenuSection => ({
  id: 1,
  title: 'Menu',
  subSections: [],
  tradingHours: hours.map(([weekday, ...openings]) => ({
    dayOfWeek: weekday,
    timePeriods: openings.map((openTime) => ({ openTime, endTime: '23:00' })),
  })),
});
const week = menu(...dayOfWeek.map((weekday): [string, string] => [weekday, '10:00']));
/**
 * Later openings stand first here: Monday must still give 11:00, not 12:00.
 */
const split = menu(['saturday', '17:00', '10:00'], ['sunday'], ['monday', '12:00', '11:00']);
const breakfast = menu(['saturday', '06:00'], ['monday', '06:00']);

afterEach(() => jest.useRealTimers());

// The menu of one day needs the full reach of seven days, from 11 to 18 May. The closed week
// searches all days in vain, while the unknown weekday ends before the search, although Monday has
// an opening.
it.each([
  ['an evening', week, '22:00', false, 'Sun 12/05 10:00'],
  ['an early morning without an opening today', week, '03:30', false, 'Sun 12/05 10:00'],
  ['the last minute of the day', week, '23:59', false, 'Sun 12/05 10:00'],
  ['the morning', week, '03:30', true, 'Sat 11/05 10:00'],
  ['between two periods', split, '15:00', true, 'Sat 11/05 17:00'],
  ['the evening before a closed day', split, '23:30', true, 'Mon 13/05 11:00'],
  ['a menu of one day', menu(['saturday', '10:00']), '22:00', false, 'Sat 18/05 10:00'],
  ['a closed week', menu(['saturday']), '12:00', true, undefined],
  ['a weekday that the menu does not know', menu(['monday', '10:00']), '12:00', true, undefined],
])('next opening on %s', (_, section, clock, today, opening) => {
  jest.useFakeTimers({ now: atClockTime(SATURDAY, clock, ZONE).toMillis() });
  const time = getNextAvailableOpeningDay({ sections: [section] }, today, ZONE);
  expect(time && formatTime(time, 'ccc dd/MM HH:mm')).toBe(opening);
});

it('finds the dinner menu after breakfast', () => {
  jest.useFakeTimers({ now: atClockTime(SATURDAY, '13:00', ZONE).toMillis() });
  // At 13:00 the openings at 06:00 and 10:00 have passed, which leaves 17:00.
  const time = getNextAvailableOpeningDay({ sections: [breakfast, split] }, true, ZONE);
  expect(time && clockOf(time)).toBe('17:00');
});

it('knows a day as open only with an opening and a closing time', () => {
  const hours = {
    openingTime: [{ day: 'monday' }, { day: 'friday' }],
    closingTime: [{ day: 'monday' }],
  };
  expect([isDayOpen(hours, 'Monday'), isDayOpen(hours, 'Friday')]).toEqual([true, false]);
});
