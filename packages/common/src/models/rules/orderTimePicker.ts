import {
  getClosingTimeMenuHoursForDay,
  getOpeningTimeMenuHoursForDay,
  periodsOfWeekday,
  timeSplitter,
} from '../../domain/menu/menuHours';
import { getRegion, locales } from '../../domain/region';
import {
  atClockTime,
  clockOf,
  dateOf,
  formatTime,
  type TimeInput,
  toZone,
  type ZonedTime,
  type ZoneName,
} from '../../domain/time/zonedTime';
import type { MenuSection } from '../../domain/types/menu';
import type { OrderTimesDay, TimePeriod } from '../../domain/types/restaurant';

/** What a day, hour and minute picker starts with. */
export const createNewTimeSetup = (time: TimeInput | null | undefined, pickupASAP: boolean) => {
  const pickupDay = toZone(time || Date.now());
  const { hour, minute } = timeSplitter(time ? clockOf(pickupDay) : '00:00');
  return {
    pickupDay,
    pickupHour: hour,
    pickupMinute: minute,
    pickupASAP,
    pickupAmPm: pickupDay > atClockTime(dateOf(pickupDay), '12:00'),
  };
};

/** From the parts of a 12-hour clock to epoch milliseconds. */
export const buildOrderTime = (day: ZonedTime, hour: number, minute: number, isMorning: boolean) =>
  toZone(day)
    .set({ hour: (hour % 12) + (isMorning ? 0 : 12), minute })
    .toMillis();

/** One period from the first opening to the last end of all menus on that weekday. */
export const getMenuHoursForDay = (sections: readonly MenuSection[], weekday: string) => {
  const dayOfWeek = weekday.toLowerCase();
  const withHours = sections.filter(({ tradingHours }) => tradingHours?.length);
  const periods = withHours.flatMap(({ tradingHours }) => periodsOfWeekday(tradingHours, weekday));
  const openTime = getOpeningTimeMenuHoursForDay(periods);
  const endTime = getClosingTimeMenuHoursForDay(periods);
  const first = withHours[0]?.tradingHours?.find((day) => day.dayOfWeek === dayOfWeek);
  const timePeriods: TimePeriod[] = openTime && endTime ? [{ openTime, endTime }] : [];
  return {
    enabled: first?.enabled ?? false,
    timePeriods,
    dayOfWeek: first?.dayOfWeek ?? '',
  };
};

export const getValidOrderSetupDays = (days: readonly OrderTimesDay[]) =>
  days.map(({ date, timeSlots }) => {
    const value = atClockTime(date, timeSlots[0]);
    const pattern = getRegion() === locales.US ? 'cccc, MMMM dd' : 'cccc dd MMMM';
    return { label: formatTime(value, pattern), value };
  });

/** The day's slots; on the first listed day only those that are still ahead. */
export const getValidOrderTimeslots = (
  day: ZonedTime,
  days: readonly OrderTimesDay[],
  currentTime: TimeInput,
  zone?: ZoneName,
) => {
  const date = dateOf(day);
  const slots = days.find((listed) => listed.date === date)?.timeSlots ?? [];
  if (!zone || date !== days[0]?.date) return slots;
  const clock = clockOf(toZone(currentTime, zone));
  return slots.filter((slot) => slot >= clock);
};

/** Minutes of the slots by hour of the 12-hour clock. */
export const groupAmPmTimeslots = (slots: readonly string[]) => {
  const groups: Record<'am' | 'pm', Record<number, number[]>> = { am: {}, pm: {} };
  for (const slot of slots) {
    const { hour, minute } = timeSplitter(slot);
    const half = groups[hour < 12 ? 'am' : 'pm'];
    (half[hour % 12 || 12] ??= []).push(minute);
  }
  return groups;
};

/** On a 12-hour clock, 12 comes before 1. */
export const orderDisplayedHours = (hours: readonly string[]) =>
  hours.includes('12') ? ['12', ...hours.filter((hour) => hour !== '12')] : [...hours];

export const is24Hours = (openTime: string, endTime: string) =>
  openTime === '00:01' && endTime === '23:59';
