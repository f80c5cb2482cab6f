import { randomUUID } from 'node:crypto';
import { Clock } from './clock';
import type { Restaurant } from './rules/openingHours';
import type { Balances, Earned } from './rules/loyalty';
import type { OrderRequest } from './rules/order';
import type { Progress } from './rules/progress';
import type { Quote } from './rules/quote';
import type { Region } from './rules/totals';
import restaurants from './seed/restaurants.json';
import { sampleMembers } from './seed/members';
import { sampleOrders } from './seed/orders';

export interface Reward {
  code: string;
  masterCode: string;
  name: string;
  title: string;
  saving: string;
  image: string;
  dollarsOff?: number;
  percentOff?: number;
  /** Why the server refuses it, when it does. */
  refusal?: string;
}

export interface Member extends Balances {
  id: number;
  email: string;
  password?: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  verifiedEmail: boolean;
  verifiedMobileNumber: boolean;
  dateOfBirth: string;
  cardNumber: string;
  storeCard: boolean;
  hasSavedCard: boolean;
  acceptedTerms: boolean;
  signInTypes: string[];
  needsOneTimeCode: boolean;
  rewards: Reward[];
  usedVouchers: string[];
  favourites: { favouriteId: string; label?: string; basketItems: unknown[] }[];
  preferences: Record<string, string>;
}

/** What a member paid with besides money. */
export interface Spent {
  dollars: number;
  rewards: Reward[];
  freeCups: number;
}

export interface Placement {
  number: string;
  at: number;
  /** Kitchen time at the checkout, from which the order's progress counts. */
  kitchenTime: number;
  outcome: 'ok' | 'failed' | 'abandoned';
  payment: { type: string; amount: number }[];
  earned: Earned;
  spent: Spent;
  /** Set once points are booked, or dollars given back. */
  settled: boolean;
  /** A status set by hand; it ends the order's own progress. */
  held?: Partial<Progress>;
  /** Empty when the courier gives no link. */
  trackingUrlExpiresAt?: string;
  rating?: unknown;
}

export interface Order {
  id: string;
  memberId?: number;
  changedAt: number;
  request: OrderRequest;
  quote: Quote;
  paymentTokens: string[];
  placement?: Placement;
}

export interface Settings {
  now: string | null;
  code: string;
  accessTokenSeconds: number;
  speed: number;
  prepMinutes: number;
  unsellable: number[];
  flags: Record<string, unknown>;
  config: Record<string, unknown>;
  orderOutcome: Placement['outcome'];
  clientToken: string | null;
  /** Answers hold null for what is absent. */
  nulls: boolean;
}

export interface Rule {
  method?: string;
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  after?: boolean;
  times?: number;
}

export interface ReceivedRequest {
  method: string;
  path: string;
  query: unknown;
  headers: Record<string, unknown>;
  body: unknown;
}

export interface State {
  clock: Clock;
  settings: Settings;
  flagsChangedAt: number;
  members: Member[];
  orders: Map<string, Order>;
  accessTokens: Map<string, { memberId: number; expiresAt: number }>;
  refreshTokens: Map<string, { memberId: number; accessToken: string }>;
  /** One-time codes at sign-in: the token of the challenge and its member. */
  challenges: Map<string, number>;
  socialCodes: Map<string, string>;
  socialSignUps: Map<string, { type: string; email: string }>;
  passwordResetFor: string | undefined;
  nextMemberId: number;
  nextOrderNumber: number;
  rules: Rule[];
  requests: ReceivedRequest[];
}

/** Everything a running server knows. A reset replaces the state, never this object. */
export interface World extends State {
  readonly region: Region;
  readonly restaurants: Restaurant[];
}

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
  Object.assign(world, state);
  for (const order of sampleOrders(world)) world.orders.set(order.id, order);
}

/** Sets the clock. The sample orders move along, so that the running one stays of today. */
export function moveClock(world: World, now: string | null): void {
  world.clock.startAt(now);
  for (const sample of sampleOrders(world)) {
    const current = world.orders.get(sample.id);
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

export const memberById = (world: World, id: number | undefined): Member | undefined =>
  world.members.find((member) => member.id === id);

export const restaurantById = (world: World, id: number): Restaurant | undefined =>
  world.restaurants.find((restaurant) => restaurant.id === id);
