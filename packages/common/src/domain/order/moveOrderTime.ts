import type { OrderSetupRecord } from '../types/order';
import type { StoreRecord } from '../types/restaurant';
import { CollectionType, DELAYED_ORDER_SECONDS } from './constants';
import { hasNoAvailablePickupSlotsToday, isHoursAhead } from './orderTime';
import { isServedAtTable } from './setupFault';

export interface MovedTime {
  /** Epoch milliseconds. */
  orderTime: number;
  /** So late that the customer must know: on another day, or the kitchen has closed. */
  isTold: boolean;
  /** Nothing is brought to that table any more: nobody cooks, or who sat there has gone. */
  isTableLost: boolean;
}

type SetupToMove = Pick<OrderSetupRecord, 'orderCollectionType' | 'orderASAP' | 'orderTime'> & {
  restaurant?: StoreRecord | null;
};

/**
 * Where the clock moves an order's time: to the earliest possible one, when that has passed it or the order
 * is for as soon as possible. Nothing when the time stays.
 */
export function moveOrderTime(
  { orderCollectionType, orderASAP, orderTime, restaurant }: SetupToMove,
  earliest: number | null,
  now: number,
): MovedTime | undefined {
  // One that has passed is older than what the back end has said about the order since.
  if (!earliest || earliest < now || orderTime === earliest) return undefined;
  if (!orderASAP && orderTime && orderTime > earliest) return undefined;

  if (orderCollectionType === CollectionType.TABLE_SERVICE) {
    const isClosed = isHoursAhead(earliest, now);
    const isLeft = !!orderTime && !isServedAtTable(orderTime, now);
    return { orderTime: earliest, isTold: isClosed, isTableLost: isClosed || isLeft };
  }
  const zone = restaurant?.timeZoneInfo?.storeTimeZone;
  const isForLater =
    orderCollectionType === CollectionType.DELIVERY
      ? isHoursAhead(earliest, now)
      : hasNoAvailablePickupSlotsToday(earliest, false, zone, now);
  const isTold = isForLater && earliest - (orderTime ?? 0) > DELAYED_ORDER_SECONDS;
  return { orderTime: earliest, isTold, isTableLost: false };
}

interface AskedOrder extends Pick<OrderSetupRecord, 'orderASAP'> {
  chosenTime?: number | null;
  askedTime?: number;
}

/** What an order can have after all, if the back end was last asked for a later time: it got smaller. */
export function soonerTimeOf(
  { orderASAP, chosenTime, askedTime = 0 }: AskedOrder,
  earliest: number,
  now: number,
) {
  if (earliest < now || !(orderASAP || chosenTime)) return undefined;
  const time = Math.max(earliest, chosenTime ?? 0);
  const gain = askedTime - time;
  // The earliest time differs a little from minute to minute.
  const isWorthAsking = time === chosenTime ? gain > 0 : gain >= DELAYED_ORDER_SECONDS;
  return isWorthAsking ? time : undefined;
}
