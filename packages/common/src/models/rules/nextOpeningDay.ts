import { clockOf, nowInZone, weekdayOf, type ZoneName } from '../../domain/time/zonedTime';
import type { MenuStructure } from '../../domain/types/menu';
import {
  findTimePeriodsForDay,
  getDayOfMenuSectionTimePeriod,
  getOpeningTimeMenuHoursForDay,
  timeSplitter,
} from '../../domain/menu/menuHours';

/** Menus write weekdays like this; the index is the weekday's number. */
export const dayOfWeek = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

interface OpeningDays {
  openingTime: { day: string }[];
  closingTime: { day: string }[];
}

export const isDayOpen = ({ openingTime, closingTime }: OpeningDays, weekday: string) =>
  [openingTime, closingTime].every((times) =>
    times.some(({ day }) => day === weekday.toLowerCase()),
  );

/**
 * When the next menu opens: today only when asked for, else within the seven days to come. A
 * restaurant whose menus don't know today's weekday gives no time.
 */
export const getNextAvailableOpeningDay = (
  { sections }: Pick<MenuStructure, 'sections'>,
  willOpenToday: boolean,
  zone: ZoneName,
) => {
  const now = nowInZone(zone);
  const today = weekdayOf(now).toLowerCase();
  if (!sections.some((section) => getDayOfMenuSectionTimePeriod(section, today))) return undefined;

  for (let days = willOpenToday ? 0 : 1; days <= 7; days += 1) {
    const date = now.plusDays(days);
    const periods = findTimePeriodsForDay(sections, date, zone).filter(
      ({ openTime }) => days > 0 || openTime > clockOf(now),
    );
    const opening = getOpeningTimeMenuHoursForDay(periods);
    if (opening) return date.set(timeSplitter(opening));
  }
  return undefined;
};
