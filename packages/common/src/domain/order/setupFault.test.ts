import type { StoreRecord } from '../types/restaurant';
import { CollectionType } from './constants';
import { SetupFault, type SetupToCheck, setupFaultOf } from './setupFault';

const MINUTE = 60_000;
const NOON = Date.parse('2027-03-01T12:00:00+11:00');
const TOMORROW = NOON + 24 * 60 * MINUTE;

const restaurant = (...tags: string[]) =>
  ({
    id: 12,
    tags: tags.map((tag) => ({ tag })),
    timeZoneInfo: { storeTimeZone: 'Australia/Sydney' },
  }) as StoreRecord;

const { PICK_UP, TABLE_SERVICE, DRIVE_THRU, DELIVERY } = CollectionType;
const pickup: SetupToCheck = {
  isConfirmed: true,
  restaurant: restaurant(),
  orderCollectionType: PICK_UP,
  orderASAP: true,
  orderTime: NOON + 15 * MINUTE,
  menu: { storeId: 12, channelId: 1 },
};
const table = { orderCollectionType: TABLE_SERVICE, tableNumber: '7' };
const delivery = {
  orderCollectionType: DELIVERY,
  orderTime: null,
  deliveryAddress: { fullAddress: '5 Station St' },
  menu: { storeId: 12, channelId: 4 },
};
const scheduled = { orderASAP: false, orderTime: TOMORROW };

beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

it.each<[string, Partial<SetupToCheck>, SetupFault | undefined]>([
  ['a pickup', {}, undefined],
  ['a pickup for tomorrow', scheduled, undefined],
  ['nothing confirmed', { isConfirmed: false }, SetupFault.NotConfirmed],
  ['a time gone by', { ...scheduled, orderTime: NOON - MINUTE }, SetupFault.TimePassed],
  ['as soon as possible, a moment late', { orderTime: NOON - MINUTE }, undefined],
  ['a table', table, undefined],
  ['a table whose time is not known yet', { ...table, orderTime: null }, undefined],
  ['a table without its number', { ...table, tableNumber: undefined }, SetupFault.NoTable],
  ['a table tomorrow', { ...table, orderTime: TOMORROW }, SetupFault.KitchenClosed],
  ['a drive-through', { orderCollectionType: DRIVE_THRU }, SetupFault.NoDriveThrough],
  [
    'a drive-through where there is one',
    { orderCollectionType: DRIVE_THRU, restaurant: restaurant('drive thru') },
    undefined,
  ],
  ['a delivery', delivery, undefined],
  ['a delivery to nowhere', { ...delivery, deliveryAddress: undefined }, SetupFault.NoAddress],
  ['a delivery from the counter', { ...delivery, menu: pickup.menu }, SetupFault.OtherMenu],
  ['a pickup from the delivery menu', { menu: delivery.menu }, SetupFault.OtherMenu],
  ['the menu of another restaurant', { menu: { storeId: 5, channelId: 1 } }, SetupFault.OtherMenu],
])('%s', (_, setup, fault) => expect(setupFaultOf({ ...pickup, ...setup })).toBe(fault));
