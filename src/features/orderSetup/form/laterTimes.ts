import { checkSelectedTimeWithinTradingHours } from '@zor/common/domain/menu/menuHours';
import {
  atClockTime,
  clockOf,
  dateOf,
  formatTime,
  toZone,
  type ZoneName,
} from '@zor/common/domain/time/zonedTime';

import type { FormOffer } from './formOffer';

const DAYS_AHEAD = 6;

export interface LaterDay {
  label: string;
  /** Epoch milliseconds. */
  times: number[];
}

/** The times at which an order for later can be picked up: possible, within the menu's hours and six days. */
export const laterTimes = ({
  storeOrderTimes,
  storeAsapTime,
  menu,
  zone,
  now,
}: Pick<FormOffer, 'storeOrderTimes' | 'storeAsapTime' | 'menu' | 'zone' | 'now'>): LaterDay[] => {
  const latest = toZone(now, zone).plusDays(DAYS_AHEAD).toMillis();
  const isPossible = (time: number) =>
    time >= (storeAsapTime ?? 0) &&
    time <= latest &&
    checkSelectedTimeWithinTradingHours(time, zone, menu?.sections).isTimeValid;
  return storeOrderTimes
    .map(({ date, timeSlots }) => {
      const times = timeSlots.map((slot) => atClockTime(date, slot, zone).toMillis());
      return {
        label: formatTime(toZone(date, zone), 'ccc MMM dd'),
        // Slots in an hour that the clocks skip are those of the next hour.
        times: [...new Set(times)].filter(isPossible),
      };
    })
    .filter(({ times }) => times.length > 0);
};

/** The same time of day, or the nearest one that is offered. */
export const nearestClock = (time: number, offered: readonly number[], zone: ZoneName) => {
  const gap = (other: number) =>
    Math.abs(
      atClockTime(dateOf(toZone(other, zone)), clockOf(toZone(time, zone)), zone).toMillis() -
        other,
    );
  return offered.reduce((nearest, other) => (gap(other) < gap(nearest) ? other : nearest));
};
