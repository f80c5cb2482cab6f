import {
  clockOf,
  dateOf,
  minutesBetween,
  type TimeInput,
  toZone,
  weekdayOf,
  type ZonedTime,
  type ZoneName,
} from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import type { TimePeriod, TradingDay } from '../types/restaurant';

/** "HH:mm" texts are compared as texts, so a period that ends before it opens holds no time. */
export const periodHolds = (clock: string, { openTime, endTime }: TimePeriod) =>
  openTime <= clock && clock <= endTime;

/** The weekday must match exactly: menus write it in lower case. */
export const getDayOfMenuSectionTimePeriod = (
  section: Pick<MenuSection, 'tradingHours'> | undefined,
  weekday: string,
) => section?.tradingHours?.find(({ dayOfWeek }) => dayOfWeek === weekday)?.timePeriods;

export const isSectionInForce = (section: MenuSection, time: ZonedTime) =>
  (getDayOfMenuSectionTimePeriod(section, weekdayOf(time).toLowerCase()) ?? []).some((period) =>
    periodHolds(clockOf(time), period),
  );

/** Positions of the menus to show: the first one in force, else all that have trading hours. */
export const CalculateMenuSectionEnabledByOrderTime = (
  sections: readonly MenuSection[],
  time: TimeInput,
  zone?: ZoneName,
) => {
  const zoned = toZone(time, zone);
  const inForce = sections.findIndex((section) => isSectionInForce(section, zoned));
  if (inForce >= 0) return [inForce];
  return sections.flatMap(({ tradingHours }, index) => (tradingHours?.length ? [index] : []));
};

/** Ignores the case of the weekday, so it reads the hours of menus and of restaurants. */
export const periodsOfWeekday = (hours: readonly TradingDay[] | undefined, weekday: string) =>
  hours?.find(({ dayOfWeek }) => dayOfWeek.toLowerCase() === weekday.toLowerCase())?.timePeriods ??
  [];

export const findTimePeriodsForDay = (
  sections: readonly Pick<MenuSection, 'tradingHours'>[],
  time: TimeInput,
  zone?: ZoneName,
) => {
  const weekday = weekdayOf(toZone(time, zone));
  return sections.flatMap(({ tradingHours }) => periodsOfWeekday(tradingHours, weekday));
};

export const getOpeningTimeMenuHoursForDay = (periods?: readonly TimePeriod[]) =>
  periods?.map(({ openTime }) => openTime).sort()[0];

export const getClosingTimeMenuHoursForDay = (periods?: readonly TimePeriod[]) =>
  periods
    ?.map(({ endTime }) => endTime)
    .sort()
    .at(-1);

export interface TradingHoursCheck {
  isTimeValid: boolean;
  /** The nearest opening or end of a period on the date asked for. */
  fallBackTime?: ZonedTime;
  /** Whole minutes to `fallBackTime`. */
  gap?: number;
}

/** Hour and minute of an "HH:mm" text, both 0 for any other text. */
export const timeSplitter = (clock: string) => {
  const parts = clock.split(':').map(Number);
  return parts.length === 2 ? { hour: parts[0], minute: parts[1] } : { hour: 0, minute: 0 };
};

/** The check, moved to a boundary of this period when that one is nearer to the time asked for. */
export const generateFallbackTime = (
  check: TradingHoursCheck,
  openTime: string,
  endTime: string,
  date: string,
  clock: string,
  zone?: ZoneName,
): TradingHoursCheck => {
  const at = (text: string) => toZone(date, zone).set(timeSplitter(text));
  const [opening, end, asked] = [at(openTime), at(endTime), at(clock)];
  const openGap = Math.abs(minutesBetween(asked, opening));
  const endGap = Math.abs(minutesBetween(asked, end));
  if (check.gap !== undefined && check.gap <= Math.min(openGap, endGap)) return check;
  return openGap < endGap
    ? { isTimeValid: false, fallBackTime: opening, gap: openGap }
    : { isTimeValid: false, fallBackTime: end, gap: endGap };
};

export const checkSelectedTimeWithinTradingHours = (
  time: TimeInput,
  zone: ZoneName,
  sections: readonly Pick<MenuSection, 'tradingHours'>[] = [],
): TradingHoursCheck => {
  const zoned = toZone(time, zone);
  const clock = clockOf(zoned);
  const periods = findTimePeriodsForDay(sections, zoned, zone);
  if (periods.some((period) => periodHolds(clock, period))) return { isTimeValid: true };
  return periods.reduce<TradingHoursCheck>(
    (check, { openTime, endTime }) =>
      generateFallbackTime(check, openTime, endTime, dateOf(zoned), clock, zone),
    { isTimeValid: false },
  );
};
