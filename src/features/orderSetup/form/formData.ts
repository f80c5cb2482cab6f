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
  const { asapTime, earliestTime, orderTimes, zone } = offer;
  const orderCollectionType = possibleOrderType(choices.orderCollectionType, offer);

  if (orderCollectionType === CollectionType.TABLE_SERVICE) {
    if (!tableNumber) return undefined;
    return {
      orderCollectionType,
      orderTime: asapTime,
      orderASAP: true,
      tableNumber,
      tableInit,
    };
  }
  if (orderASAP)
    return asapTime ? { orderCollectionType, orderTime: asapTime, orderASAP } : undefined;
  if (!pickupTime) return undefined;
  const orderTime = getNextAvailableTime(Math.max(pickupTime, earliestTime ?? 0), orderTimes, zone);
  return { orderCollectionType, orderTime, orderASAP };
};
