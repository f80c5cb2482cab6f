/*
 * Checks which menus are in force at a given moment and where a time outside the trading hours is
 * moved. Moments are built from a date and a clock time in a named zone, so the results do not
 * depend on the zone of the machine.
 */
import { atClockTime, clockOf, dateOf } from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import {
  CalculateMenuSectionEnabledByOrderTime,
  checkSelectedTimeWithinTradingHours,
  findTimePeriodsForDay,
} from './menuHours';

const SYDNEY = 'Australia/Sydney';
const MONDAY = '2024-05-06';

const section = (dayOfWeek: string, ...periods: string[]): MenuSection => ({
  id: 1,
  title: 'Menu',
  subSections: [],
  tradingHours: [
    {
      dayOfWeek,
      timePeriods: periods.map((period) => {
        // A period such as "06:00-10:30" is cut at the hyphen into its opening and end.
        const [openTime, endTime] = period.split('-');
        return { openTime, endTime };
      }),
    },
  ],
});

const breakfast = section('monday', '06:00-10:30');
const lunch = section('monday', '10:00-22:00');
/**
 * Having no trading hours, this menu is left out even when no menu is in force and the others are
 * all listed.
 */
const closed: MenuSection = { ...lunch, tradingHours: undefined };

describe('menus in force', () => {
  // Both menus hold 10:15, and the first one wins. The end counts as open, so breakfast lasts
  // through 10:30 and lunch takes over at 10:31. At 23:00 neither holds.
  it.each([
    ['10:15', [0]],
    ['10:30', [0]],
    ['10:31', [1]],
    ['23:00', [0, 1]],
  ])('on Monday at %s', (clock, positions) =>
    expect(
      CalculateMenuSectionEnabledByOrderTime(
        [breakfast, lunch, closed],
        atClockTime(MONDAY, clock, SYDNEY),
        SYDNEY,
      ),
    ).toEqual(positions),
  );

  it("takes the weekday of the restaurant's zone", () => {
    // This moment is Sunday 20:00 in Los Angeles but Monday 13:00 in Sydney.
    const sundayEvening = Date.parse('2024-05-06T03:00:00Z');
    const sections = [lunch, section('sunday', '10:00-22:00')];
    const inForce = (zone: string) =>
      CalculateMenuSectionEnabledByOrderTime(sections, sundayEvening, zone);
    expect(inForce('America/Los_Angeles')).toEqual([1]);
    expect(inForce(SYDNEY)).toEqual([0]);
  });

  it('knows a capitalised weekday only when reading the periods of a day', () => {
    const capital = section('Monday', '10:00-22:00');
    const noon = atClockTime(MONDAY, '12:00', SYDNEY);
    // The menu check compares the weekday exactly, so "Monday" does not match and the second menu
    // is chosen.
    expect(CalculateMenuSectionEnabledByOrderTime([capital, lunch], noon, SYDNEY)).toEqual([1]);
    expect(findTimePeriodsForDay([capital], noon, SYDNEY)).toHaveLength(1);
  });
});

describe('a picked time', () => {
  const split = ['10:30-14:00', '17:00-21:00'];

  // At 15:45 the end at 14:00 is 105 minutes away and the opening at 17:00 only 75. At 12:00 both
  // boundaries are 120 away, and the earlier period keeps its place. The period 22:00-02:00 holds
  // no time, and its end is taken on the same date, so 22:00 is nearer.
  it.each([
    ['09:00', split, '10:30', 90],
    ['15:45', split, '17:00', 75],
    ['12:00', ['08:00-10:00', '14:00-16:00'], '10:00', 120],
    ['23:00', ['22:00-02:00'], '22:00', 60],
  ])('%s outside %j moves to %s', (clock, periods, fallBack, gap) => {
    const time = atClockTime('2024-05-13', clock, SYDNEY);
    const check = checkSelectedTimeWithinTradingHours(time, SYDNEY, [
      section('monday', ...periods),
    ]);
    expect(check).toMatchObject({ isTimeValid: false, gap });
    expect(dateOf(check.fallBackTime!)).toBe('2024-05-13');
    expect(clockOf(check.fallBackTime!)).toBe(fallBack);
  });

  it('is valid on the last minute of a period, and has no way out on a closed day', () => {
    const check = (date: string) =>
      checkSelectedTimeWithinTradingHours(atClockTime(date, '22:00', SYDNEY), SYDNEY, [lunch]);
    // Lunch ends at 22:00 and still holds that minute. The next day is a Tuesday without periods,
    // so neither a fallback time nor a gap is given.
    expect(check(MONDAY)).toEqual({ isTimeValid: true });
    expect(check('2024-05-07')).toEqual({ isTimeValid: false });
  });
});
