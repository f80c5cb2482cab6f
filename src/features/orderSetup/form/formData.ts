import { CollectionType, type TableServiceType } from '@zor/common/domain/order/constants';
import { createOrderTypeDropdownItems } from '@zor/common/domain/order/orderLabels';
import {
  getNextAvailableTime,
  hasNoAvailablePickupSlotsToday,
} from '@zor/common/domain/order/orderTime';
import { getRegion } from '@zor/common/domain/region';
import { StoreTagLabel } from '@zor/common/domain/restaurant/constants';
import { checkIfStoreHasTag } from '@zor/common/domain/restaurant/restaurants';
import type { OrderTimesDay, StoreRecord } from '@zor/common/domain/types/restaurant';
import { operatingSystem } from '@zor/common/platform/operatingSystem';

/** What the customer has chosen. Times are epoch milliseconds. */
export interface FormChoices {
  orderCollectionType: CollectionType;
  orderASAP: boolean;
  pickupTime: number | null;
  tableNumber?: string | null;
  tableInit?: TableServiceType;
}

/** What the restaurant offers now. */
export interface FormOffer {
  store: StoreRecord;
  isStoreOpen: boolean;
  isMenuOpen: boolean;
  /** Null while it is unknown or when nothing can be ordered. */
  asapTime: number | null;
  orderTimes: OrderTimesDay[];
}

/** The set-up as the form hands it over. */
export interface OrderSetupFormData {
  orderCollectionType: CollectionType;
  orderTime: number | null;
  orderASAP: boolean;
  tableNumber?: string;
  tableInit?: TableServiceType;
}

export const offeredOrderTypes = ({ store, isStoreOpen }: FormOffer) =>
  createOrderTypeDropdownItems(
    getRegion(),
    checkIfStoreHasTag(StoreTagLabel.TABLE_SERVICE, store.tags),
    operatingSystem.name,
    isStoreOpen,
  );

/** A table can only be ordered to while the restaurant serves tables; otherwise it is a pickup. */
export const possibleOrderType = (type: CollectionType, offer: FormOffer) => {
  const isOffered =
    offer.isMenuOpen && offeredOrderTypes(offer).some(({ value }) => value === type);
  return isOffered || type === CollectionType.DRIVE_THRU ? type : CollectionType.PICK_UP;
};

export const isAsapPossible = ({ asapTime, isMenuOpen, store }: FormOffer) =>
  isMenuOpen &&
  asapTime !== null &&
  !hasNoAvailablePickupSlotsToday(asapTime, false, store.timeZoneInfo?.storeTimeZone);

/** The set-up that these choices lead to; none while something is missing. */
export const orderSetupFormData = (
  { pickupTime, tableNumber, tableInit, ...choices }: FormChoices,
  offer: FormOffer,
): OrderSetupFormData | undefined => {
  const { asapTime, orderTimes, store } = offer;
  const orderCollectionType = possibleOrderType(choices.orderCollectionType, offer);

  if (orderCollectionType === CollectionType.TABLE_SERVICE) {
    if (!tableNumber) return undefined;
    return { orderCollectionType, orderASAP: true, orderTime: asapTime, tableNumber, tableInit };
  }
  if (choices.orderASAP) {
    if (!isAsapPossible(offer)) return undefined;
    return { orderCollectionType, orderASAP: true, orderTime: asapTime };
  }
  if (!pickupTime) return undefined;
  const orderTime = getNextAvailableTime(
    Math.max(pickupTime, asapTime ?? 0),
    orderTimes,
    store.timeZoneInfo?.storeTimeZone,
  );
  return { orderCollectionType, orderASAP: false, orderTime };
};
