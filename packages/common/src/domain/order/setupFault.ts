import { StoreTagLabel } from '../restaurant/constants';
import { checkIfStoreHasTag } from '../restaurant/restaurants';
import { dateOf, nowInZone, toZone } from '../time/zonedTime';
import type { OrderSetupRecord } from '../types/order';
import type { StoreRecord } from '../types/restaurant';
import { CollectionType, getMenuChannelId } from './constants';

/** Why an order can neither be sent nor paid as it is set up. */
export enum SetupFault {
  NotConfirmed = 'NotConfirmed',
  NoDriveThrough = 'NoDriveThrough',
  NoTable = 'NoTable',
  KitchenClosed = 'KitchenClosed',
  NoAddress = 'NoAddress',
  OtherMenu = 'OtherMenu',
  TimePassed = 'TimePassed',
}

export interface SetupToCheck extends Pick<
  OrderSetupRecord,
  'orderCollectionType' | 'orderASAP' | 'orderTime' | 'tableNumber' | 'deliveryAddress'
> {
  isConfirmed: boolean;
  restaurant?: StoreRecord | null;
  /** The menu that the cart was filled from, once it is loaded. */
  menu?: { storeId?: number; channelId?: number };
}

export const isDriveThroughPossible = (restaurant?: StoreRecord | null) =>
  checkIfStoreHasTag(StoreTagLabel.DRIVE_THRU, restaurant?.tags);

function tableFault({ tableNumber, orderTime, restaurant }: SetupToCheck) {
  const zone = restaurant?.timeZoneInfo?.storeTimeZone;
  if (!tableNumber) return SetupFault.NoTable;
  // Nobody waits at a table until tomorrow.
  const isToday = !orderTime || dateOf(toZone(orderTime, zone)) === dateOf(nowInZone(zone));
  return isToday ? undefined : SetupFault.KitchenClosed;
}

function typeFault(setup: SetupToCheck) {
  switch (setup.orderCollectionType) {
    case CollectionType.TABLE_SERVICE:
      return tableFault(setup);
    case CollectionType.DELIVERY:
      return setup.deliveryAddress ? undefined : SetupFault.NoAddress;
    case CollectionType.DRIVE_THRU:
      return isDriveThroughPossible(setup.restaurant) ? undefined : SetupFault.NoDriveThrough;
    default:
      return undefined;
  }
}

/** Whether the loaded menu is that of another restaurant, or sold in another way. */
export function hasOtherMenu({
  orderCollectionType,
  restaurant,
  menu,
}: Pick<SetupToCheck, 'orderCollectionType' | 'restaurant' | 'menu'>) {
  const channelId = getMenuChannelId(orderCollectionType);
  return (
    (menu?.storeId ?? restaurant?.id) !== restaurant?.id ||
    (menu?.channelId ?? channelId) !== channelId
  );
}

/** The one gate of an order: asked before it is sent, and again before it is paid. */
export function setupFaultOf(setup: SetupToCheck): SetupFault | undefined {
  if (!setup.isConfirmed) return SetupFault.NotConfirmed;
  const fault = typeFault(setup);
  if (fault) return fault;
  if (hasOtherMenu(setup)) return SetupFault.OtherMenu;
  // An order for as soon as possible moves along with the time.
  const isPassed = !setup.orderASAP && !!setup.orderTime && setup.orderTime < Date.now();
  return isPassed ? SetupFault.TimePassed : undefined;
}
