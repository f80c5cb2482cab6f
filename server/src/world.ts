import type { Clock } from './clock';
import type { Balances, Earned } from './rules/loyalty';
import type { Restaurant } from './rules/openingHours';
import type { Delivery, OrderRequest, PricedLine } from './rules/order';
import type { Region } from './rules/totals';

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

export interface Progress {
  orderProgressCode: string;
  orderFinalisationStatus: string;
  orderFulfilmentStatus: string;
}

interface Refusal {
  errorDescription: string;
}

/** An order as it was last priced; the whole answer goes to the customer. */
export interface Quote {
  answer: {
    pickUpTime: string;
    errors: Refusal[];
    zorDollars: { applied: number | null; errors: Refusal[] };
    delivery?: Delivery;
    basket: {
      storeInvalidProducts: PricedLine[];
      coupons: { code: string; errors: Refusal[] }[];
      discountAmount: number;
      total: number;
    };
  };
  earned: Earned;
  usesFreeCup: boolean;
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
