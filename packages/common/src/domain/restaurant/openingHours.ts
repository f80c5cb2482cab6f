import {
  checkSelectedTimeWithinTradingHours,
  findTimePeriodsForDay,
  getClosingTimeMenuHoursForDay,
  getOpeningTimeMenuHoursForDay,
  periodHolds,
  periodsOfWeekday,
} from '../menu/menuHours';
import {
  clockOf,
  type TimeInput,
  toZone,
  weekdayOf,
  type ZonedTime,
  type ZoneName,
} from '../time/zonedTime';
import type { MenuSection } from '../types/menu';
import type {
  MenuOpenTime,
  StoreOpenStatus,
  StoreRecord,
  StoreSurcharge,
  TimePeriod,
  TradingDay,
} from '../types/restaurant';

/** Minutes ahead in which "closing soon" and "opening soon" look. */
const SOON = 15;

/** "13:05" becomes "1:05pm". */
export const convert24To12Hour = (clock: string) => {
  const [hours, minutes] = clock.split(':');
  const hour = Number(hours);
  return `${hour % 12 || 12}:${minutes}${hour < 12 ? 'am' : 'pm'}`;
};

export const hourFormatHelper = (clock?: string) =>
  clock && /:\d/.test(clock) ? convert24To12Hour(clock) : clock;

export const isStoreOpen24Hours = (day?: Pick<TradingDay, 'timePeriods'>) =>
  day?.timePeriods.length === 1 &&
  day.timePeriods[0].openTime === '00:00' &&
  day.timePeriods[0].endTime === '23:59';

/** A shift past midnight is still judged by the hours of the unshifted time's weekday. */
export const isStoreTimeValid = (
  hours: readonly TradingDay[],
  time: TimeInput | undefined,
  zone: ZoneName,
  minutesToAdd = 0,
) => {
  const now = toZone(time ?? Date.now(), zone);
  const clock = clockOf(toZone(now.toMillis() + minutesToAdd * 60_000, zone));
  return periodsOfWeekday(hours, weekdayOf(now)).some((period) => periodHolds(clock, period));
};

/** "Monday 7:00am" on one of the seven days after `now`. */
const nextOpening = (hours: readonly TradingDay[], now: ZonedTime) => {
  for (let days = 1; days <= 7; days += 1) {
    const weekday = weekdayOf(now.plusDays(days));
    const opening = getOpeningTimeMenuHoursForDay(periodsOfWeekday(hours, weekday));
    if (opening) return `${weekday} ${hourFormatHelper(opening)}`;
  }
  return undefined;
};

export const isStoreOpenThisWeek = (hours: readonly TradingDay[] = []) =>
  hours.some(({ timePeriods }) => timePeriods.length > 0);

/** Some restaurants go on after midnight: then two periods of two days are one. */
const lastEndOf = (today: readonly TimePeriod[], tomorrow: readonly TimePeriod[]) => {
  const end = getClosingTimeMenuHoursForDay(today);
  const night = end === '23:59' && tomorrow.find(({ openTime }) => openTime === '00:00');
  return { end: night ? night.endTime : end, goesOn: !!night };
};

export const checkStoreOpenHours = (
  hours: readonly TradingDay[],
  zone: ZoneName,
  time?: TimeInput,
): StoreOpenStatus => {
  const now = toZone(time ?? Date.now(), zone);
  const today = periodsOfWeekday(hours, weekdayOf(now));
  const openSoon = isStoreTimeValid(hours, now, zone, SOON);

  const holding = today.filter((period) => periodHolds(clockOf(now), period));
  if (holding.length > 0) {
    const allDay = isStoreOpen24Hours({ timePeriods: today });
    const tomorrow = periodsOfWeekday(hours, weekdayOf(now.plusDays(1)));
    const { end, goesOn } = lastEndOf(holding, tomorrow);
    return {
      isOpen: true,
      tradingTimeInfo: allDay ? 'Open 24 Hours' : `Closes ${hourFormatHelper(end)}`,
      closingSoon: !allDay && !openSoon && !goesOn,
      openingSoon: false,
    };
  }

  const later = today.find(({ openTime }) => openTime > clockOf(now))?.openTime;
  const opening = later ? `${weekdayOf(now)} ${hourFormatHelper(later)}` : nextOpening(hours, now);
  return {
    isOpen: false,
    tradingTimeInfo: opening && `Opens ${opening}`,
    closingSoon: false,
    openingSoon: openSoon,
  };
};

/** Whether the restaurant is open now, by its own clock when that is known. */
export const openStatusOf = (
  { tradingHours, timeZoneInfo }: Partial<Pick<StoreRecord, 'tradingHours' | 'timeZoneInfo'>>,
  now?: number,
) => checkStoreOpenHours(tradingHours ?? [], timeZoneInfo?.storeTimeZone, now);

const boundsOf = (periods?: readonly TimePeriod[]) => [
  getOpeningTimeMenuHoursForDay(periods),
  getClosingTimeMenuHoursForDay(periods),
];

/** Earliest opening and latest end of that day, or of the first listed day when it has none. */
export const getSelectedDayWorkingHours = (hours: readonly TradingDay[], weekday: string) => {
  const periods = periodsOfWeekday(hours, weekday);
  return boundsOf(periods.length > 0 ? periods : hours[0]?.timePeriods);
};

export const getMenuTimePeriodsForDay = (
  sections: readonly MenuSection[],
  zone: ZoneName,
  time: TimeInput = Date.now(),
): MenuOpenTime => {
  const menuTimePeriods = findTimePeriodsForDay(sections, time, zone);
  const clock = clockOf(toZone(time, zone));
  const isMenuOpen = checkSelectedTimeWithinTradingHours(time, zone, sections).isTimeValid;
  const hasHours = menuTimePeriods.length > 0;
  return {
    menuTimePeriods,
    isMenuOpen,
    willMenuOpenForToday:
      isMenuOpen || !hasHours || menuTimePeriods.some(({ openTime }) => openTime > clock),
  };
};

/** Descriptions of the surcharges in force at the order time. */
export const getSurchargesTextArray = (
  orderTime?: number | null,
  surcharges: readonly StoreSurcharge[] = [],
) => {
  const seconds = Math.floor((orderTime ?? 0) / 1000);
  return surcharges
    .filter(
      ({ startDateTimeTs = 0, finishDateTimeTs = 0 }) =>
        startDateTimeTs <= seconds && seconds <= finishDateTimeTs,
    )
    .map(({ surchargeDescription }) => surchargeDescription);
};
