import { asapTimeOf } from '@zor/common/data/restaurant/selectors';
import type { OrderTimeSlotsState } from '@zor/common/data/restaurant/slice';
import { CollectionType } from '@zor/common/domain/order/constants';
import { createOrderTypeDropdownItems } from '@zor/common/domain/order/orderLabels';
import { isDriveThroughPossible } from '@zor/common/domain/order/setupFault';
import { hasNoAvailablePickupSlotsToday } from '@zor/common/domain/order/orderTime';
import { getRegion } from '@zor/common/domain/region';
import { StoreTagLabel } from '@zor/common/domain/restaurant/constants';
import {
  getMenuTimePeriodsForDay,
  isStoreOpenThisWeek,
  openStatusOf,
} from '@zor/common/domain/restaurant/openingHours';
import { checkIfStoreHasTag } from '@zor/common/domain/restaurant/restaurants';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import type { OrderTimesDay, StoreRecord } from '@zor/common/domain/types/restaurant';
import { operatingSystem } from '@zor/common/platform/operatingSystem';

/** What a restaurant offers now. */
export interface FormOffer {
  zone: ZoneName;
  types: ReturnType<typeof createOrderTypeDropdownItems>;
  hasDriveThrough: boolean;
  /** False when nothing can be ordered, now or later. */
  hasOrderTimes: boolean;
  /** The earliest possible time; null unless that is today and the menu is open. */
  asapTime: number | null;
  storeAsapTime: number | null;
  storeOrderTimes: OrderTimesDay[];
  canSchedule: boolean;
  menu?: MenuStructure;
}

export const offerOf = (
  store: StoreRecord,
  slots: OrderTimeSlotsState,
  menu?: MenuStructure,
): FormOffer => {
  const zone = store.timeZoneInfo?.storeTimeZone;
  const { storeOrderTimes, storeOrderOffset } = slots;
  const isMenuOpen = !!menu && getMenuTimePeriodsForDay(menu.sections, zone).isMenuOpen;
  const storeAsapTime = asapTimeOf(slots);
  const isAsapPossible = isMenuOpen && !hasNoAvailablePickupSlotsToday(storeAsapTime, false, zone);
  const canSchedule = storeOrderOffset.length > 0 && storeOrderTimes.length > 0;
  return {
    zone,
    storeOrderTimes,
    storeAsapTime,
    asapTime: isAsapPossible ? storeAsapTime : null,
    hasOrderTimes:
      isStoreOpenThisWeek(store.tradingHours) && (storeAsapTime !== null || canSchedule),
    canSchedule,
    hasDriveThrough: isDriveThroughPossible(store),
    menu,
    types: createOrderTypeDropdownItems(
      getRegion(),
      checkIfStoreHasTag(StoreTagLabel.TABLE_SERVICE, store.tags),
      operatingSystem.name,
      // The kitchen stops before the door closes, and nobody waits at a table until tomorrow.
      isAsapPossible && openStatusOf(store).isOpen,
    ),
  };
};

/** What is not possible at the restaurant now becomes a pickup. A table's own code proves the table. */
export const possibleOrderType = (
  type: CollectionType,
  { asapTime, hasDriveThrough }: Pick<FormOffer, 'asapTime' | 'hasDriveThrough'>,
) => {
  const isPossible =
    type === CollectionType.TABLE_SERVICE
      ? !!asapTime
      : type === CollectionType.DRIVE_THRU && hasDriveThrough;
  return isPossible ? type : CollectionType.PICK_UP;
};
