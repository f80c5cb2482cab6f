import { DateTime } from 'luxon';
import { refuse } from '../http/errors';
import type { World } from '../world';
import { hasTag, type Restaurant } from './openingHours';
import type { OrderRequest } from './order';
import { asapTime } from './timeSlots';

const CHANNELS = { PICKUP: 1, TABLE: 1, DRIVETHRU: 1, DELIVERY: 4 };

/** Nobody waits longer at a table. */
const LONGEST_WAIT = 2 * 60 * 60_000;

function isOpenForTables(world: World, restaurant: Restaurant) {
  const now = world.clock.now();
  const ready = asapTime(restaurant, now, world.settings.prepMinutes);
  return !!ready && ready.toMillis() - now <= LONGEST_WAIT;
}

/** The clients move a time along that comes too close; a year of 1970 means none chosen. */
function isPassed(world: World, pickUpTime: string) {
  const time = DateTime.fromISO(pickUpTime, { zone: 'utc' });
  return time.year > 1970 && time.toMillis() < world.clock.now() - 60_000;
}

/** Refuses what no kitchen could make sense of. */
export function checkSetup(world: World, restaurant: Restaurant, request: OrderRequest): void {
  const { collectionType, posMenuId, tableNumber, pickUpTime } = request;
  const fault =
    (posMenuId && posMenuId % 10 !== CHANNELS[collectionType] && 'This menu is sold elsewhere.') ||
    (collectionType === 'TABLE' && !tableNumber && 'The table has no number.') ||
    (collectionType === 'TABLE' &&
      !isOpenForTables(world, restaurant) &&
      'The kitchen has closed for today.') ||
    (collectionType === 'DRIVETHRU' &&
      !hasTag(restaurant, 'Drive Thru') &&
      'This restaurant has no drive-through.') ||
    (isPassed(world, pickUpTime) && 'The pickup time has passed.');
  if (fault) refuse(400, { heading: 'ORDER NOT POSSIBLE', message: fault });
}
