/*
 * Follows an order after it has been placed: what the member pays with, when points are booked or
 * the payment is returned, and what the app is told about progress. Taking the payment and
 * settling are separate steps, joined by the record of what was spent, which settleOrders reads
 * from the placement. Progress is not stored but worked out from the kitchen clock whenever a
 * status is asked for. A placed order is answered with the basket and pickup time of its quote, so
 * nothing is priced again.
 */
import { DateTime } from 'luxon';
import { isoIn } from '../clock';
import { memberById, restaurantById } from '../state';
import type { Member, Order, Placement, Quote, Spent, World } from '../world';
import { afterEarning, type Earned } from './loyalty';
import { toCents } from './money';
import { zoneOf } from './openingHours';
import { streetAddress } from './places';
import { DELIVERED_AT, progressOf, progressStatus, SETTLED_FROM, TRACKED_FROM } from './progress';
import { isDelivery } from './quote';

const HOUR = 3_600_000;
const TRACKING_AFTER_DELIVERY = 600_000;

export type PlacedOrder = Order & { placement: Placement };

/**
 * An order without a placement has only been quoted. The type guard lets callers use the placement
 * without further checks.
 */
export const isPlaced = (order: Order): order is PlacedOrder => order.placement !== undefined;

/**
 * UTC stands in when the restaurant of the order is not found, so that times can still be written.
 */
const zoneOfOrder = (world: World, order: Order): string => {
  const restaurant = restaurantById(world, order.request.storeId);
  return restaurant ? zoneOf(restaurant) : 'UTC';
};

/**
 * Writes the new balances into the member object itself, so whoever holds that object sees them.
 */
export function book(member: Member, earned: Earned): void {
  const { points, dollars, stamps, freeCups } = afterEarning(member, earned);
  Object.assign(member, { points, dollars, stamps, freeCups });
}

/** Takes dollars, rewards and a free coffee from the member who pays with them. */
export function spend(member: Member, { answer, usesFreeCup }: Quote): Spent {
  // Coupons that were refused stay in the quote with their errors. Only those without errors may
  // use up a reward.
  const accepted = answer.basket.coupons
    .filter((coupon) => coupon.errors.length === 0)
    .map((coupon) => coupon.code);
  // Keeps the reward objects themselves, not just their codes, so that giveBack can return them
  // complete.
  const spent: Spent = {
    dollars: answer.zorDollars.applied ?? 0,
    rewards: member.rewards.filter((reward) => accepted.includes(reward.code)),
    freeCups: usesFreeCup ? 1 : 0,
  };
  // Rounding stops binary remainders from building up: 0.3 - 0.1 is 0.19999999999999998 and
  // becomes 0.2.
  member.dollars = toCents(member.dollars - spent.dollars);
  member.rewards = member.rewards.filter((reward) => !spent.rewards.includes(reward));
  member.freeCups -= spent.freeCups;
  return spent;
}

/**
 * The reverse of spend. Returned rewards go to the end of the list, so their order may differ from
 * before.
 */
function giveBack(member: Member, spent: Spent): void {
  member.dollars = toCents(member.dollars + spent.dollars);
  member.rewards = [...member.rewards, ...spent.rewards];
  member.freeCups += spent.freeCups;
}

/** Books the points of orders that the kitchen has accepted; gives back what a failed one cost. */
export function settleOrders(world: World): void {
  const kitchenTime = world.clock.kitchenTime();
  for (const order of world.orders.values()) {
    const { placement } = order;
    // The settled mark makes repeated calls harmless: without it, points would be booked or
    // dollars returned again each time.
    if (!placement || placement.settled) continue;
    // Until 20 kitchen seconds have passed the order is left for a later call.
    if (kitchenTime - placement.kitchenTime < SETTLED_FROM) continue;
    // Set before the member is looked up, so that a guest's order is closed too and not examined
    // again.
    placement.settled = true;
    const member = memberById(world, order.memberId);
    if (!member) continue;
    // A failed or abandoned order has not earned anything yet, so only the payment has to be
    // returned.
    if (placement.outcome === 'ok') book(member, placement.earned);
    else giveBack(member, placement.spent);
  }
}

const currentProgress = (world: World, order: PlacedOrder) =>
  progressOf(order.placement, isDelivery(order), world.clock.kitchenTime());

function deliveryStatus(world: World, order: PlacedOrder, address: string) {
  const { delivery } = order.quote.answer;
  const { placement } = order;
  if (!delivery) return undefined;
  const elapsed = world.clock.kitchenTime() - placement.kitchenTime;
  // A held progress counts as tracked at once; otherwise the link appears after 60 kitchen
  // seconds.
  const isTracked = placement.held !== undefined || elapsed >= TRACKED_FROM;
  const hasNoLink = placement.trackingUrlExpiresAt === '';
  // Without a link to show, the delivery goes out as it was quoted.
  if (!isTracked || hasNoLink || placement.outcome !== 'ok') return delivery;
  // Kitchen seconds have to be converted before they are added to the real time. At 100 elapsed
  // seconds, 240 - 100 = 140 are still to come.
  const delivered = world.clock.now() + world.clock.untilKitchenSeconds(DELIVERED_AT - elapsed);
  // The link runs out ten minutes after the expected delivery, unless the placement sets its own
  // expiry.
  return {
    ...delivery,
    trackingUrl: `${address}/tracking/${order.id}`,
    trackingUrlExpiresAt:
      placement.trackingUrlExpiresAt ??
      isoIn(zoneOfOrder(world, order), delivered + TRACKING_AFTER_DELIVERY),
  };
}

/**
 * The delivery field is left out for orders that are not delivered, and a guest is shown no bonus
 * points.
 */
export function orderStatus(world: World, order: PlacedOrder, address: string) {
  const progress = currentProgress(world, order);
  const delivery = deliveryStatus(world, order, address);
  return {
    orderId: order.id,
    orderCollectionType: order.request.collectionType,
    orderFinalisationStatus: progress.orderFinalisationStatus,
    orderFulfilmentStatus: progress.orderFulfilmentStatus,
    orderProgressStatus: progressStatus(progress, isDelivery(order)),
    ...(delivery && { delivery }),
    loyalty: {
      totalBonusPoints: order.memberId === undefined ? 0 : order.placement.earned.bonusPoints,
      totalBonusDollars: 0,
    },
  };
}

export function placedOrder(world: World, order: PlacedOrder, address: string) {
  const { placement, request, quote } = order;
  const status = orderStatus(world, order, address);
  const restaurant = restaurantById(world, request.storeId);
  const zone = zoneOfOrder(world, order);
  const { pickUpTime, basket } = quote.answer;
  // The order counts as active until an hour after pickup: 12:00 gives 13:00. If the restaurant is
  // not found, the store field is left out and the rest is still answered.
  return {
    order: {
      orderId: order.id,
      orderNumber: placement.number,
      pickupTime: pickUpTime,
      timeSubmitted: isoIn(zone, placement.at),
      activeOrderUntil: isoIn(zone, DateTime.fromISO(pickUpTime).toMillis() + HOUR),
      channelId: request.clientPlatformType === 'web' ? 1 : 0,
      orderFinalisationStatus: status.orderFinalisationStatus,
      orderFulfilmentStatus: status.orderFulfilmentStatus,
      orderProgressStatus: status.orderProgressStatus,
      ...(request.collectionType === 'TABLE' && { tableNumber: request.tableNumber }),
      ...(status.delivery && { delivery: status.delivery }),
      basket,
    },
    ...(restaurant && {
      store: {
        id: String(restaurant.id),
        name: restaurant.name,
        timezoneInfo: restaurant.timeZoneInfo,
        address: {
          latitude: restaurant.latitude,
          longitude: restaurant.longitude,
          ...streetAddress(restaurant),
        },
      },
    }),
    orderCollectionType: request.collectionType,
    payment: placement.payment,
  };
}
