import { DELAYED_ORDER_SECONDS } from '@zor/common/domain/order/constants';
import { getEffectiveMenuForOrderTime } from '@zor/common/domain/order/orderTime';
import { dateOf, nowInZone, toZone, type ZoneName } from '@zor/common/domain/time/zonedTime';
import type { MenuStructure } from '@zor/common/domain/types/menu';

/** What the customer is told when the order time has moved. */
export enum TimeShiftedType {
  Default,
  Menu,
  BreakfastMenu,
  LunchMenu,
}

/** The menu that was in force at that time and is lost when the order leaves it. */
export const lostMenuType = (time: number | null | undefined, menu?: MenuStructure) => {
  const zone = menu?.store.timeZoneInfo.storeTimeZone;
  const [section] = getEffectiveMenuForOrderTime(time, menu?.sections, zone);
  if (!section) return TimeShiftedType.Default;
  return section.title === 'Breakfast' ? TimeShiftedType.BreakfastMenu : TimeShiftedType.LunchMenu;
};

/** Whether the earliest possible time is on another day, and well after the order time. */
export const isMovedToAnotherDay = (
  asapTime: number,
  orderTime: number | null | undefined,
  zone: ZoneName,
) =>
  dateOf(toZone(asapTime, zone)) !== dateOf(nowInZone(zone)) &&
  asapTime - (orderTime ?? 0) > DELAYED_ORDER_SECONDS;
