/*
 * Writes what customers read about an order: its time, the duration of a delivery and the order
 * type. The time functions put the moment in a zone first and then pick a pattern; the text for a
 * later delivery reuses the general one once the wait is long enough. Type names come from the
 * texts of the region passed in, and the dropdown takes its labels from the same lookup, so both
 * always read alike.
 */
import { OrderManagementTexts, textsOf } from '../../texts';
import { getRegion, locales } from '../region';
import {
  dateOf,
  formatTime,
  nowInZone,
  type TimeInput,
  toZone,
  type ZoneName,
} from '../time/zonedTime';
import type { DeliveryDuration } from '../types/delivery';
import { CollectionType } from './constants';
import { isHoursAhead } from './orderTime';

/** "5:30 pm" today, "Fri 10/05 - 5:30 pm" on another day. */
export const getFormattedOrderTime = (orderTime: TimeInput, zone?: ZoneName) => {
  // Today is judged in the same zone as the label. At 23:00 on 6 May in Sydney, 23:30 gives "11:30
  // pm", but 00:30 is already another day and gives "Tue 07/05 - 12:30 am".
  const time = toZone(orderTime, zone);
  if (dateOf(time) === dateOf(nowInZone(zone))) return formatTime(time, 'h:mm a');
  return formatTime(time, `ccc ${getRegion() === locales.US ? 'MM/dd' : 'dd/MM'} - h:mm a`);
};

/** The same of a delivery that is hours away; minutes would say nothing about it. */
export const timeOfLaterDelivery = (orderTime: TimeInput | null | undefined, zone?: ZoneName) =>
  orderTime && isHoursAhead(toZone(orderTime, zone).toMillis())
    ? getFormattedOrderTime(orderTime, zone)
    : undefined;

/** "09:05 AM" */
export const getTimeFromDate = (time: TimeInput) =>
  formatTime(toZone(time), 'hh:mm a').toUpperCase();

/** "20 - 30 mins" */
export const formatDeliveryDuration = (duration?: DeliveryDuration | null) =>
  duration ? `${[duration.min, duration.max].filter(Boolean).join(' - ')} mins` : undefined;

export const displayOrderType = (collectionType: string | undefined, region: string) => {
  const { delivery, pickUp, tableService } = textsOf(OrderManagementTexts, region);
  switch (collectionType) {
    case CollectionType.DELIVERY:
      return delivery;
    // A drive-through order is labelled as a pickup.
    case CollectionType.DRIVE_THRU:
    case CollectionType.PICK_UP:
      return pickUp;
    case CollectionType.TABLE_SERVICE:
      return tableService;
    default:
      // Covers undefined and unknown types too, so the result is text in each case.
      return '';
  }
};

export interface OrderTypeItem {
  label: string;
  value: CollectionType;
}

/** Table service is offered only while the restaurant is open. The platform makes no difference. */
export const createOrderTypeDropdownItems = (
  region: string,
  hasTableService: boolean,
  _platform: string,
  isStoreOpen: boolean,
): OrderTypeItem[] => {
  // Pickup comes first and is there even when the restaurant is closed, so the list is never
  // empty.
  const types: CollectionType[] = [CollectionType.PICK_UP];
  if (hasTableService && isStoreOpen) types.push(CollectionType.TABLE_SERVICE);
  return types.map((value) => ({ label: displayOrderType(value, region), value }));
};
