import { DELAYED_ORDER_SECONDS } from '@zor/common/domain/order/constants';
import {
  getEffectiveMenuForOrderTime,
  hasOrderShiftedToNextPeriod,
} from '@zor/common/domain/order/orderTime';
import { dateOf, nowInZone, toZone, type ZoneName } from '@zor/common/domain/time/zonedTime';
import type { MenuStructure } from '@zor/common/domain/types/menu';

/** What the customer is told when the order time has moved. */
export enum TimeShiftedType {
  Default,
  Menu,
  BreakfastMenu,
  LunchMenu,
  /** Nothing more can be ordered to a table today. */
  KitchenClosed,
}

/** What moving the order from one time to the other costs the customer. */
export const shiftTypeOf = (from: number | null | undefined, to: number, menu?: MenuStructure) => {
  const zone = menu?.store.timeZoneInfo.storeTimeZone;
  if (!from || !hasOrderShiftedToNextPeriod(menu?.sections, from, to, zone)) {
    return TimeShiftedType.Default;
  }
  const [lost] = getEffectiveMenuForOrderTime(from, menu?.sections, zone);
  return lost.title === 'Breakfast' ? TimeShiftedType.BreakfastMenu : TimeShiftedType.LunchMenu;
};

/** Whether the earliest possible time is on another day, and well after the order time. */
export const isMovedToAnotherDay = (
  asapTime: number,
  orderTime: number | null | undefined,
  zone: ZoneName,
) =>
  dateOf(toZone(asapTime, zone)) !== dateOf(nowInZone(zone)) &&
  asapTime - (orderTime ?? 0) > DELAYED_ORDER_SECONDS;
