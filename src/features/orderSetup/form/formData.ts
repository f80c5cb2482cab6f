import { CollectionType, type TableServiceType } from '@zor/common/domain/order/constants';
import { getNextAvailableTime } from '@zor/common/domain/order/orderTime';
import { possibleOrderType } from '@zor/common/domain/order/setupFault';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import type { FormOffer } from './formOffer';

/** What the customer has chosen, and where. */
export interface FormChoices {
  restaurant?: StoreRecord | null;
  orderCollectionType: CollectionType;
  orderASAP: boolean;
  /** Epoch milliseconds; none for as soon as possible, or before a time is chosen. */
  pickupTime: number | null;
  /** Not by the customer, but moved there. */
  isTimeMoved?: boolean;
  /** As confirmed. */
  tableNumber?: string;
  tableInit?: TableServiceType;
  /** As it stands in the field. */
  typedTable?: string;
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

/** The order type that these choices lead to at the restaurant. */
export const formOrderType = (
  { orderCollectionType, tableNumber }: Pick<FormChoices, 'orderCollectionType' | 'tableNumber'>,
  { restaurant, tableTime, now }: FormOffer,
) => possibleOrderType({ orderCollectionType, tableNumber, restaurant, orderTime: tableTime, now });

/** The set-up that these choices lead to; none while something is missing. */
export const orderSetupFormData = (
  choices: FormChoices,
  offer: FormOffer,
): OrderSetupFormData | undefined => {
  const { pickupTime, tableNumber, tableInit, typedTable = tableNumber, orderASAP } = choices;
  const { asapTime, storeAsapTime, storeOrderTimes, zone } = offer;
  const orderCollectionType = formOrderType(choices, offer);
  const offered = { orderCollectionType, orderASAPTime: storeAsapTime };

  if (orderCollectionType === CollectionType.TABLE_SERVICE) {
    if (!tableNumber || typedTable !== tableNumber) return undefined;
    return { ...offered, orderTime: offer.tableTime, orderASAP: true, tableNumber, tableInit };
  }
  if (orderASAP) return asapTime ? { ...offered, orderTime: asapTime, orderASAP } : undefined;
  if (!pickupTime) return undefined;
  const orderTime = getNextAvailableTime(
    Math.max(pickupTime, storeAsapTime ?? 0),
    storeOrderTimes,
    zone,
    offer.now,
  );
  return { ...offered, orderTime, orderASAP };
};
