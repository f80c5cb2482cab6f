/*
 * Turns the records of placed orders into flat data for cards. Each record passes through one
 * mapping, which puts the pickup time on the restaurant's clock; that zoned time gives the clock
 * text and is also what the list is sorted by. The day label is worked out from the raw pickup
 * time, because it compares days without the restaurant's zone.
 */
import { convert24To12Hour } from '../restaurant/openingHours';
import {
  clockOf,
  dateOf,
  formatTime,
  nowInZone,
  type TimeInput,
  toZone,
  type ZonedTime,
  type ZoneName,
} from '../time/zonedTime';
import type { DeliveryDetails } from '../types/delivery';
import type { CheckoutResponse } from '../types/order';
import type {
  CollectionType,
  OrderFinalisationStatusType,
  OrderFulfilmentStatusType,
} from './constants';

/** What the card of a placed order shows. Times are the restaurant's. */
export interface OrderCardProps {
  orderNo: string;
  /** "1:05pm" */
  pickupTime: string;
  pickupDate: string;
  /**
   * The moment that pickupTime is written from, kept so that the list can be sorted by time and
   * not by text.
   */
  date: ZonedTime;
  pickupLocation: string;
  orderStatus: OrderFulfilmentStatusType;
  orderFinalisationStatus: OrderFinalisationStatusType;
  /**
   * Held at 0 or above: a total of -2.5 gives 0, and so does a missing one.
   */
  price: number;
  isTableService: boolean;
  productName?: string;
  /**
   * Counts lines, not quantities: a basket of three lines gives 2.
   */
  numOfOtherItems: number;
  /**
   * The very record the card was made from, not a copy.
   */
  checkoutResponse: CheckoutResponse;
  orderCollectionType: CollectionType;
  delivery?: DeliveryDetails;
}

/** "Today 05 March" when it is today for the customer, else "05 March 2024". */
export const buildPickupDate = (pickupTime: TimeInput, zone?: ZoneName) => {
  // Both sides are taken without the restaurant's zone, so they share one clock; the day that is
  // printed is the restaurant's.
  const isToday = dateOf(toZone(pickupTime)) === dateOf(nowInZone());
  return formatTime(toZone(pickupTime, zone), isToday ? "'Today' dd MMMM" : 'dd MMMM yyyy');
};

/**
 * Needs a store, a pickup time and a basket with its items, which is what isPlacedOrder tests.
 */
const toCard = (placed: CheckoutResponse): OrderCardProps => {
  const { order, store, orderCollectionType } = placed;
  const { basketItems, total } = order.basket;
  const date = toZone(order.pickupTime, store.timezoneInfo?.storeTimeZone);
  return {
    orderNo: order.orderNumber,
    pickupTime: convert24To12Hour(clockOf(date)),
    pickupDate: buildPickupDate(order.pickupTime, store.timezoneInfo?.storeTimeZone),
    date,
    pickupLocation: store.name,
    orderStatus: order.orderFulfilmentStatus,
    orderFinalisationStatus: order.orderFinalisationStatus,
    // A reward can be worth more than the order.
    price: Math.max(total || 0, 0),
    isTableService: !!order.tableNumber,
    productName: basketItems[0]?.name,
    numOfOtherItems: basketItems.length - 1,
    checkoutResponse: placed,
    orderCollectionType,
    delivery: order.delivery,
  };
};

/** Newest pickup first. */
export const mapCheckoutResponseToOrderCardProps = (orders: CheckoutResponse[]): OrderCardProps[] =>
  orders
    .map(toCard)
    .sort((a, b) => a.date.toMillis() - b.date.toMillis())
    .reverse();
