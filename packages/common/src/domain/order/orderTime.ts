import { isSectionInForce } from '../menu/menuHours';
import {
  atClockTime,
  clockOf,
  dateOf,
  formatTime,
  minutesBetween,
  nowInZone,
  type TimeInput,
  toZone,
  type ZoneName,
} from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import type { OrderTimesDay } from '../types/restaurant';
import { DEFAULT_TIMEZONE, DELAYED_ORDER_SECONDS } from './constants';

/** An order can be ready this many minutes from now; up to this many count as "as soon as possible". */
const LEAD_MINUTES = 4;

export const convertTimeToTimezone = (time: TimeInput, zone?: ZoneName) => toZone(time, zone);

/** Minutes from UTC, east positive. */
export const getTimeZoneOffset = (time: TimeInput, zone?: ZoneName) => toZone(time, zone).offset;

/** The zone's offset now: "+10:00" */
export const getStoreUTC = (zone?: ZoneName) =>
  formatTime(nowInZone(zone || DEFAULT_TIMEZONE), 'ZZ');

export const getEffectiveMenuForOrderTime = (
  time: TimeInput | null | undefined,
  sections: readonly MenuSection[] | undefined,
  zone?: ZoneName,
) =>
  time ? (sections ?? []).filter((section) => isSectionInForce(section, toZone(time, zone))) : [];

/** Whether another menu is in force at the new time, so that the previous one's dishes are lost. */
export const hasOrderShiftedToNextPeriod = (
  sections: readonly MenuSection[] | undefined,
  previousTime: TimeInput,
  newTime: TimeInput,
  zone?: ZoneName,
) => {
  const [previous] = getEffectiveMenuForOrderTime(previousTime, sections, zone);
  const inForce = getEffectiveMenuForOrderTime(newTime, sections, zone);
  return !!previous && inForce.length > 0 && !inForce.includes(previous);
};

/** After a while the customer confirms the set-up of the order again. */
export const shouldConfirmOrderTime = (initialTime?: number | null, now = Date.now()) =>
  !initialTime || now - initialTime >= DELAYED_ORDER_SECONDS;

/** Whether the order time lies between the first and the last slot of its day. */
export const isOrderTimeAvailable = (
  orderTime: number | null | undefined,
  days: readonly OrderTimesDay[],
  zone: ZoneName,
) => {
  if (!orderTime) return false;
  const time = toZone(orderTime, zone);
  const clock = clockOf(time);
  return days.some(
    ({ date, timeSlots }) =>
      date === dateOf(time) && timeSlots[0] <= clock && clock <= timeSlots[timeSlots.length - 1],
  );
};

/** The first slot from the order time on that can still be made; epoch milliseconds. */
export const getNextAvailableTime = (
  orderTime: number | null | undefined,
  days: readonly OrderTimesDay[],
  zone: ZoneName,
  now = Date.now(),
) => {
  const soonest = now + LEAD_MINUTES * 60_000;
  if (!orderTime) return soonest;
  if (!zone) return orderTime;

  const time = toZone(Math.max(orderTime, soonest), zone);
  const isLate = (date: string, slot: string) =>
    `${date} ${slot}` < `${dateOf(time)} ${clockOf(time)}`;
  for (const { date, timeSlots } of days) {
    const slot = timeSlots.find((candidate) => !isLate(date, candidate));
    if (slot) return atClockTime(date, slot, zone).toMillis();
  }
  return orderTime;
};

const SHORT_WAIT = 2 * 60 * 60_000;

/** So far ahead that nobody waits for it, whatever the date. */
export const isHoursAhead = (time: number, now = Date.now()) => time - now > SHORT_WAIT;

export const isOrderASAP = (pickupTime: TimeInput, submissionTime: TimeInput) =>
  minutesBetween(submissionTime, pickupTime) <= LEAD_MINUTES;

export const hasNoAvailablePickupSlotsToday = (
  asapTime: TimeInput | null | undefined,
  isAsapAlwaysEnabled: boolean,
  zone?: ZoneName,
  now = Date.now(),
) =>
  !isAsapAlwaysEnabled &&
  !!asapTime &&
  dateOf(toZone(asapTime, zone || 'utc')) !== dateOf(toZone(now, zone || 'utc'));
