import { StoreTagLabel } from '../restaurant/constants';
import { checkIfStoreHasTag } from '../restaurant/restaurants';
import type { OrderSetupRecord } from '../types/order';
import type { StoreRecord } from '../types/restaurant';
import { CollectionType, getMenuChannelId } from './constants';
import { isHoursAhead } from './orderTime';

/** Why an order can neither be sent nor paid as it is set up. */
export enum SetupFault {
  NotConfirmed = 'NotConfirmed',
  NoDriveThrough = 'NoDriveThrough',
  NoTableService = 'NoTableService',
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
  /** By the back end's clock; the device's may be wrong. */
  now?: number;
  restaurant?: StoreRecord | null;
  /** The menu that the cart was filled from, once it is loaded. */
  menu?: { storeId?: number; channelId?: number };
}

type ServedSetup = Omit<SetupToCheck, 'isConfirmed' | 'orderASAP' | 'menu'>;

/** Nobody sits at a table for hours: neither before the order is ready nor after. */
export const isServedAtTable = (time: number, now?: number) =>
  !isHoursAhead(time, now) && !isHoursAhead(now ?? Date.now(), time);

/**
 * The table's own code, or a number confirmed at this restaurant, proves that it serves tables. So does an
 * empty number: there was one before the page was loaded anew.
 */
function tableFault({ tableNumber, orderTime, restaurant, now }: ServedSetup) {
  if (orderTime && !isServedAtTable(orderTime, now)) return SetupFault.KitchenClosed;
  if (tableNumber) return undefined;
  return tableNumber === '' || checkIfStoreHasTag(StoreTagLabel.TABLE_SERVICE, restaurant?.tags)
    ? SetupFault.NoTable
    : SetupFault.NoTableService;
}

function typeFault(setup: ServedSetup) {
  switch (setup.orderCollectionType) {
    case CollectionType.TABLE_SERVICE:
      return tableFault(setup);
    case CollectionType.DELIVERY:
      return setup.deliveryAddress ? undefined : SetupFault.NoAddress;
    case CollectionType.DRIVE_THRU:
      return checkIfStoreHasTag(StoreTagLabel.DRIVE_THRU, setup.restaurant?.tags)
        ? undefined
        : SetupFault.NoDriveThrough;
    default:
      return undefined;
  }
}

/** What can't be served here becomes a pickup. A table's number can still be asked for. */
export function possibleOrderType(setup: ServedSetup) {
  const fault = typeFault(setup);
  return !fault || fault === SetupFault.NoTable
    ? setup.orderCollectionType
    : CollectionType.PICK_UP;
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
  const isPassed =
    !setup.orderASAP && !!setup.orderTime && setup.orderTime < (setup.now ?? Date.now());
  return isPassed ? SetupFault.TimePassed : undefined;
}
