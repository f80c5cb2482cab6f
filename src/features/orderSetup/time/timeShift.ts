import {
  getEffectiveMenuForOrderTime,
  hasOrderShiftedToNextPeriod,
} from '@zor/common/domain/order/orderTime';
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
