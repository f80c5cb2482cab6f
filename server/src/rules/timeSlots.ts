import { DateTime } from 'luxon';
import { comingDays, minutesOf, timeOf, zoneOf, type Restaurant } from './openingHours';

const SLOT_MINUTES = 15;

/** Larger orders take the kitchen longer. */
export const preparationMinutes = (prepMinutes: number, basketValue: number): number =>
  prepMinutes + 5 * Math.floor(Math.max(0, basketValue) / 50);

/** Opening times of the coming days; hours that go on past midnight are one stretch. */
function openStretches(restaurant: Restaurant, now: number) {
  const stretches: { from: DateTime; to: DateTime }[] = [];
  for (const { start, timePeriods } of comingDays(restaurant, now)) {
    for (const { openTime, endTime } of timePeriods) {
      const [from, to] = [openTime, endTime].map((time) =>
        start.set({ hour: Number(time.slice(0, 2)), minute: Number(time.slice(3, 5)) }),
      );
      const last = stretches.at(-1);
      if (last && from.diff(last.to).as('minutes') <= 1) last.to = to;
      else stretches.push({ from, to });
    }
  }
  return stretches;
}

/** When an order placed now can be picked up at the earliest. */
export function asapTime(
  restaurant: Restaurant,
  now: number,
  preparation: number,
): DateTime | undefined {
  if (restaurant.disableStoreOrder) return undefined;
  const minute = DateTime.fromMillis(now, { zone: zoneOf(restaurant) }).startOf('minute');
  for (const { from, to } of openStretches(restaurant, now)) {
    const ready = DateTime.max(from, minute).plus({ minutes: preparation });
    if (ready <= to) return ready;
  }
  return undefined;
}

interface TimeSlots {
  orderTimes: { date: string; timeSlots: string[] }[];
  /** The wall clock of the restaurant; missing when nothing can be ordered. */
  asapTime?: string;
  orderOffset: number[];
  orderTotal: number;
  timeZoneInfo: Restaurant['timeZoneInfo'];
  timestamp: number;
}

export function timeSlots(
  restaurant: Restaurant,
  now: number,
  prepMinutes: number,
  basketValue: number,
): TimeSlots {
  const preparation = preparationMinutes(prepMinutes, basketValue);
  const asap = asapTime(restaurant, now, preparation);
  const answer = {
    orderOffset: [preparation],
    orderTotal: basketValue,
    timeZoneInfo: restaurant.timeZoneInfo,
    timestamp: Math.floor(now / 60_000) * 60_000,
  };
  if (!asap) return { ...answer, orderTimes: [] };

  const asapDate = asap.toFormat('yyyy-MM-dd');
  const orderTimes = comingDays(restaurant, now)
    .filter(({ date }) => date >= asapDate)
    .map(({ start, date, timePeriods }) => {
      const earliest = date === asapDate ? asap.hour * 60 + asap.minute : -1;
      const quarters = timePeriods.flatMap(({ openTime, endTime }) => {
        const first = Math.ceil(minutesOf(openTime) / SLOT_MINUTES) * SLOT_MINUTES;
        const count = Math.floor((minutesOf(endTime) - first) / SLOT_MINUTES) + 1;
        return Array.from({ length: Math.max(0, count) }, (_, i) => first + i * SLOT_MINUTES);
      });
      // Where the clocks skip an hour, a time in it becomes a later one.
      const isOnClock = (minutes: number) => {
        const hour = Math.floor(minutes / 60);
        return start.set({ hour }).hour === hour;
      };
      const later = quarters.filter((minutes) => minutes > earliest && isOnClock(minutes));
      return { date, timeSlots: (earliest < 0 ? later : [earliest, ...later]).map(timeOf) };
    })
    .filter((day) => day.timeSlots.length > 0);
  return { ...answer, orderTimes, asapTime: asap.toFormat("yyyy-MM-dd'T'HH:mm") };
}
