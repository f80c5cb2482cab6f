/*
 * Builds the in-memory world the server works on and finds members and restaurants in it. A new
 * world gets its region and restaurants once, then goes through the same reset that later brings
 * it back to the samples. Moving the clock keeps the world and renews only its paid sample orders.
 * The lookups give undefined when nothing matches, so callers must handle that.
 */
import { randomUUID } from 'node:crypto';
import { Clock } from './clock';
import type { Restaurant } from './rules/openingHours';
import type { Region } from './rules/totals';
import restaurants from './seed/restaurants.json';
import { sampleMembers } from './seed/members';
import { sampleOrders } from './seed/orders';
import type { Member, Settings, State, World } from './world';

const DEFAULT_SETTINGS: Settings = {
  now: null,
  code: '123456',
  accessTokenSeconds: 3600,
  speed: 1,
  prepMinutes: 15,
  unsellable: [],
  flags: {
    'in-app-delivery': false,
    'coffee-loyalty': true,
    'vouchers-phase-2-alpha': true,
    '3d-secure': false,
    'dd-sample-size-threshold': Object.fromEntries(
      ['ios', 'android'].map((platform) => [
        platform,
        {
          sessionSampleRate: 10,
          sessionReplaySampleRate: 20,
          uploadFrequency: 'FREQUENT',
          batchSize: 'SMALL',
        },
      ]),
    ),
  },
  config: {},
  orderOutcome: 'ok',
  clientToken: null,
  nulls: false,
};

/** Random, so that an id kept by a browser never meets another order after a restart. */
export const newId = (prefix: string): string => `${prefix}-${randomUUID().slice(0, 13)}`;

export function resetWorld(world: World): void {
  const clock = new Clock();
  const state: State = {
    clock,
    settings: structuredClone(DEFAULT_SETTINGS),
    flagsChangedAt: Date.now(),
    members: sampleMembers(world.region),
    orders: new Map(),
    accessTokens: new Map(),
    refreshTokens: new Map(),
    challenges: new Map(),
    socialCodes: new Map(),
    socialSignUps: new Map(),
    passwordResetFor: undefined,
    nextMemberId: 5,
    nextOrderNumber: 4711,
    rules: [],
    requests: [],
  };
  // Copied into the same object, so whoever holds the world sees the new state; region and
  // restaurants are not part of it and stay. The sample orders come after this because
  // sampleOrders is handed the world, which has no clock yet on the first call.
  Object.assign(world, state);
  for (const order of sampleOrders(world)) world.orders.set(order.id, order);
}

/** Sets the clock. The sample orders move along, so that the running one stays of today. */
export function moveClock(world: World, now: string | null): void {
  world.clock.startAt(now);
  for (const sample of sampleOrders(world)) {
    const current = world.orders.get(sample.id);
    // Samples that are gone or unpaid are left alone. For the others only the owner and a status
    // set by hand are carried over; the rest, a rating for instance, comes from the sample again.
    if (!current?.placement || !sample.placement) continue;
    const placement = { ...sample.placement, held: current.placement.held };
    world.orders.set(sample.id, { ...sample, memberId: current.memberId, placement });
  }
}

export function newWorld(region: Region): World {
  const world = { region, restaurants: restaurants[region] as Restaurant[] } as World;
  resetWorld(world);
  return world;
}

export const memberByEmail = (world: World, email: string): Member | undefined =>
  world.members.find((member) => member.email.toLowerCase() === email.trim().toLowerCase());

/**
 * An undefined id is accepted, as an order may have no member, and it matches nobody.
 */
export const memberById = (world: World, id: number | undefined): Member | undefined =>
  world.members.find((member) => member.id === id);

export const restaurantById = (world: World, id: number): Restaurant | undefined =>
  world.restaurants.find((restaurant) => restaurant.id === id);
