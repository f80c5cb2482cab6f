/*
 * Describes restaurants and their opening hours and turns the weekly hours into dated days. Those
 * days follow the restaurant's time zone, not the server's. The conversions between clock text and
 * minutes serve the menu rules, which cut periods at breakfast time.
 */
import { DateTime } from 'luxon';

export interface Period {
  openTime: string;
  endTime: string;
}

export interface Restaurant {
  id: number;
  name: string;
  address1: string;
  city: string;
  postCode: string;
  state: string;
  latitude?: number;
  longitude?: number;
  disableStoreOrder: boolean;
  /** Sells everything at every hour, whatever its tags. */
  hasAllDayMenu?: boolean;
  tags: { tag: string }[];
  timeZoneInfo: { storeTimeZone: string };
  tradingHours: { dayOfWeek: string; timePeriods: Period[] }[];
  surcharges: {
    surchargeDescription: string;
    surchargePercentage: number;
    startDateTimeTs: number;
    finishDateTimeTs: number;
  }[];
}

/**
 * Luxon counts weekdays from 1 for Monday to 7 for Sunday, hence the minus one at the lookup.
 */
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

export const hasTag = (restaurant: Restaurant, tag: string): boolean =>
  restaurant.tags.some((entry) => entry.tag.toLowerCase() === tag.toLowerCase());

export const zoneOf = (restaurant: Restaurant): string => restaurant.timeZoneInfo.storeTimeZone;

/** Today and the next six days, as days of the restaurant's own calendar. */
export function comingDays(restaurant: Restaurant, now: number) {
  // When it is 20:00 on Sunday in UTC, a restaurant in Melbourne is already in Monday.
  const today = DateTime.fromMillis(now, { zone: zoneOf(restaurant) }).startOf('day');
  return Array.from({ length: 7 }, (_, index) => {
    // Adding calendar days instead of 24 hours keeps each start at the beginning of a day when the
    // clocks change.
    const start = today.plus({ days: index });
    const dayOfWeek = WEEKDAYS[start.weekday - 1];
    // A weekday without an entry counts as closed. The names must match exactly, capital letter
    // included.
    const timePeriods =
      restaurant.tradingHours.find((hours) => hours.dayOfWeek === dayOfWeek)?.timePeriods ?? [];
    return { start, date: start.toFormat('yyyy-MM-dd'), dayOfWeek, timePeriods };
  });
}

/**
 * Expects two-digit hours: '10:30' gives 10 * 60 + 30 = 630.
 */
export const minutesOf = (time: string): number =>
  Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));

/**
 * The reverse of minutesOf: 630 gives '10:30' and 360 gives '06:00'.
 */
export const timeOf = (minutes: number): string =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** A restaurant's record as the app reads it: seven dated days, starting today. */
export const datedRestaurant = (restaurant: Restaurant, now: number) => ({
  ...restaurant,
  tradingHours: comingDays(restaurant, now).map(({ dayOfWeek, date, timePeriods }) => ({
    dayOfWeek,
    date,
    timePeriods,
  })),
});
