/*
 * Runs a table of situations through orderButtonTarget. Each row is laid over a baseline in which
 * nothing is chosen, so it names only what matters to it.
 */
import { orderButtonTarget, type OrderButtonSituation } from './orderButtonTarget';

const MINUTE = 60_000;
/**
 * Negative minutes lie ahead: minutesAgo(-60) is an hour from now.
 */
const minutesAgo = (minutes: number) => Date.now() - minutes * MINUTE;

const nothingChosen: OrderButtonSituation = {
  isStoreSelected: false,
  isDeliveryOn: false,
  isLocationPermitted: false,
  isSetupConfirmed: false,
  orderInitialTime: null,
  force: false,
};
const ready = {
  isStoreSelected: true,
  isSetupConfirmed: true,
  orderInitialTime: minutesAgo(10),
};

// The times are worked out once, when the table is built. In the row with the fast clock, now and
// the order time are both 15 minutes ago, so no time has passed between them; the same order time
// without now leads to OrderSetup.
it.each<[string, Partial<OrderButtonSituation>, string]>([
  ['set-up confirmed ten minutes ago', ready, 'Menu'],
  ['order time still ahead', { ...ready, orderInitialTime: minutesAgo(-60) }, 'Menu'],
  ['order time 15 minutes past', { ...ready, orderInitialTime: minutesAgo(15) }, 'OrderSetup'],
  [
    'a device whose clock is 15 minutes fast',
    { ...ready, orderInitialTime: minutesAgo(15), now: minutesAgo(15) },
    'Menu',
  ],
  ['no order time', { ...ready, orderInitialTime: null }, 'OrderSetup'],
  ['order dropped', { ...ready, force: true }, 'OrderSetup'],
  ['set-up not confirmed', { ...ready, isSetupConfirmed: false }, 'OrderSetup'],
  ['delivery on', { ...ready, isDeliveryOn: true }, 'OrderSetup'],
  ['delivery on, no restaurant', { isDeliveryOn: true }, 'OrderSetup'],
  ['no restaurant, location known', { isLocationPermitted: true }, 'Restaurants'],
  ['no restaurant, order dropped', { isLocationPermitted: true, force: true }, 'Restaurants'],
  ['no restaurant, location unknown', {}, 'FindRestaurantSheet'],
])('%s', (_, situation, target) => {
  expect(orderButtonTarget({ ...nothingChosen, ...situation })).toBe(target);
});
