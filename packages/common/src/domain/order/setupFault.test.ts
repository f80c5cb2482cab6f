/*
 * Checks which fault a set-up of restaurant, order type, time, address and menu is found to have,
 * and which order type is served in its place. Every case lays a few fields over one faultless
 * pickup, so the expected result comes from those fields alone. The clock is stopped at noon, as
 * the order times are counted from there.
 */
import type { StoreRecord } from '../types/restaurant';
import { CollectionType } from './constants';
import { possibleOrderType, SetupFault, type SetupToCheck, setupFaultOf } from './setupFault';

const MINUTE = 60_000;
/**
 * Noon in Sydney, the zone of the sample restaurant, where +11:00 applies on this date.
 */
const NOON = Date.parse('2027-03-01T12:00:00+11:00');
const HOUR = 60 * MINUTE;
/**
 * 23:59, the last minute of the same day.
 */
const MIDNIGHT = NOON + 12 * HOUR - MINUTE;
const TOMORROW = NOON + 24 * HOUR;

const restaurant = (...tags: string[]) =>
  ({
    id: 12,
    tags: tags.map((tag) => ({ tag })),
    timeZoneInfo: { storeTimeZone: 'Australia/Sydney' },
  }) as StoreRecord;

const { PICK_UP, TABLE_SERVICE, DRIVE_THRU, DELIVERY } = CollectionType;
/**
 * The menu belongs to the restaurant by its storeId and to the order type by its channelId; the
 * OtherMenu cases change one or the other.
 */
const pickup: SetupToCheck = {
  isConfirmed: true,
  restaurant: restaurant(),
  orderCollectionType: PICK_UP,
  orderASAP: true,
  orderTime: NOON + 15 * MINUTE,
  menu: { storeId: 12, channelId: 1 },
};
/**
 * The number is enough by itself: this set-up passes at a restaurant without the table service
 * tag.
 */
const table = { orderCollectionType: TABLE_SERVICE, tableNumber: '7' };
/**
 * What is missing depends on the restaurant: with the tag it is the number, without it the table
 * service. A number that is present but empty gives NoTable even without the tag.
 */
const noNumber = { orderCollectionType: TABLE_SERVICE };
const tables = restaurant('table service');
/**
 * Has no order time, which is no fault for a delivery.
 */
const delivery = {
  orderCollectionType: DELIVERY,
  orderTime: null,
  deliveryAddress: { fullAddress: '5 Station St' },
  menu: { storeId: 12, channelId: 4 },
};
const scheduled = { orderASAP: false, orderTime: TOMORROW };

beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

// The calendar day does not settle whether a table can be served: 03:00 on the same day is
// refused, while 00:59 is accepted at 23:59 the evening before. The case of the device that is a
// day behind passes its own now, and that counts instead of the stopped clock. A time gone by is a
// fault when scheduled, but not for an order as soon as possible.
it.each<[string, Partial<SetupToCheck>, SetupFault | undefined]>([
  ['a pickup', {}, undefined],
  ['a pickup for tomorrow', scheduled, undefined],
  ['nothing confirmed', { isConfirmed: false }, SetupFault.NotConfirmed],
  ['a time gone by', { ...scheduled, orderTime: NOON - MINUTE }, SetupFault.TimePassed],
  ['as soon as possible, a moment late', { orderTime: NOON - MINUTE }, undefined],
  ['a table', table, undefined],
  ['a table whose time is not known yet', { ...table, orderTime: null }, undefined],
  ['a table without its number', { ...noNumber, restaurant: tables }, SetupFault.NoTable],
  ['a table that had a number', { ...noNumber, tableNumber: '' }, SetupFault.NoTable],
  ['a table where none is served', noNumber, SetupFault.NoTableService],
  ['a table tomorrow', { ...table, orderTime: TOMORROW }, SetupFault.KitchenClosed],
  ['a table of last night', { ...table, orderTime: NOON - 9 * HOUR }, SetupFault.KitchenClosed],
  ['a table past midnight', { ...table, now: MIDNIGHT, orderTime: MIDNIGHT + HOUR }, undefined],
  [
    'a table whose device is a day behind',
    { ...table, now: TOMORROW, orderTime: TOMORROW + HOUR },
    undefined,
  ],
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

// What cannot be served becomes a pickup. A missing table number does not cost the table type
// where tables are served, although the same set-up has the fault NoTable. A delivery without an
// address does fall back.
it.each<[string, Partial<SetupToCheck>, CollectionType]>([
  ['a table where tables are served', { ...noNumber, restaurant: tables }, TABLE_SERVICE],
  ['a table with its own code', table, TABLE_SERVICE],
  ['a table elsewhere', noNumber, PICK_UP],
  ['a table at night', { ...table, orderTime: TOMORROW }, PICK_UP],
  ['a delivery', delivery, DELIVERY],
  ['a delivery to nowhere', { orderCollectionType: DELIVERY }, PICK_UP],
  ['a drive-through elsewhere', { orderCollectionType: DRIVE_THRU }, PICK_UP],
])('serves %s', (_, setup, type) => expect(possibleOrderType({ ...pickup, ...setup })).toBe(type));
