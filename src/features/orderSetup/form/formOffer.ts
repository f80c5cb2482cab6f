import { asapTimeOf, backEndTime } from '@zor/common/data/restaurant/selectors';
import type { OrderTimeSlotsState } from '@zor/common/data/restaurant/slice';
import { hasNoAvailablePickupSlotsToday } from '@zor/common/domain/order/orderTime';
import {
  getMenuTimePeriodsForDay,
  isStoreOpenThisWeek,
  openStatusOf,
} from '@zor/common/domain/restaurant/openingHours';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import type { OrderTimesDay, StoreRecord } from '@zor/common/domain/types/restaurant';

/** What a restaurant offers now. Times are epoch milliseconds. */
export interface FormOffer {
  restaurant: StoreRecord;
  zone: ZoneName;
  /** By the back end's clock. */
  now: number;
  /** False when nothing can be ordered, now or later. */
  hasOrderTimes: boolean;
  /** The earliest possible time; null unless that is today and the menu is open. */
  asapTime: number | null;
  /** The same for a table, which midnight does not close. It never comes while the doors are closed. */
  tableTime: number;
  storeAsapTime: number | null;
  storeOrderTimes: OrderTimesDay[];
  canSchedule: boolean;
  menu?: MenuStructure;
}

export const offerOf = (
  restaurant: StoreRecord,
  slots: OrderTimeSlotsState,
  menu?: MenuStructure,
): FormOffer => {
  const zone = restaurant.timeZoneInfo?.storeTimeZone;
  const { storeOrderTimes, storeOrderOffset } = slots;
  const storeAsapTime = asapTimeOf(slots);
  const now = backEndTime(slots);
  const isMenuOpen = !!menu && getMenuTimePeriodsForDay(menu.sections, zone, now).isMenuOpen;
  const openTime = isMenuOpen ? storeAsapTime : null;
  const canSchedule = storeOrderOffset.length > 0 && storeOrderTimes.length > 0;
  return {
    restaurant,
    zone,
    now,
    storeOrderTimes,
    storeAsapTime,
    asapTime: hasNoAvailablePickupSlotsToday(openTime, false, zone, now) ? null : openTime,
    tableTime: (openStatusOf(restaurant, now).isOpen && openTime) || Infinity,
    hasOrderTimes:
      isStoreOpenThisWeek(restaurant.tradingHours) && (storeAsapTime !== null || canSchedule),
    canSchedule,
    menu,
  };
};
