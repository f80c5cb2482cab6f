import { CollectionType, type TableServiceType } from '@zor/common/domain/order/constants';
import { getNextAvailableTime } from '@zor/common/domain/order/orderTime';
import type { ZoneName } from '@zor/common/domain/time/zonedTime';

import { type FormOffer, possibleOrderType } from './formOffer';

/** What the customer has chosen. */
export interface FormChoices {
  orderCollectionType: CollectionType;
  orderASAP: boolean;
  /** Epoch milliseconds; none for as soon as possible, or before a time is chosen. */
  pickupTime: number | null;
  /** On whose clock the time was chosen. */
  zone?: ZoneName;
  tableNumber?: string;
  tableInit?: TableServiceType;
}

/** The set-up as the form hands it over. */
export interface OrderSetupFormData {
  orderCollectionType: CollectionType;
  /** The restaurant's earliest possible time, whatever was chosen: epoch milliseconds. */
  orderASAPTime: number | null;
  /** Epoch milliseconds. */
  orderTime: number | null;
  orderASAP: boolean;
  tableNumber?: string;
  tableInit?: TableServiceType;
}

/** The set-up that these choices lead to; none while something is missing. */
export const orderSetupFormData = (
  { pickupTime, tableNumber, tableInit, orderASAP, ...choices }: FormChoices,
  offer: FormOffer,
): OrderSetupFormData | undefined => {
  const { asapTime, storeAsapTime, storeOrderTimes, zone } = offer;
  const orderCollectionType = possibleOrderType(choices.orderCollectionType, offer);
  const offered = { orderCollectionType, orderASAPTime: storeAsapTime };

  if (orderCollectionType === CollectionType.TABLE_SERVICE) {
    if (!tableNumber) return undefined;
    return { ...offered, orderTime: asapTime, orderASAP: true, tableNumber, tableInit };
  }
  if (orderASAP) return asapTime ? { ...offered, orderTime: asapTime, orderASAP } : undefined;
  if (!pickupTime) return undefined;
  const orderTime = getNextAvailableTime(
    Math.max(pickupTime, storeAsapTime ?? 0),
    storeOrderTimes,
    zone,
  );
  return { ...offered, orderTime, orderASAP };
};
