/*
 * Gives tests a set of functions that change one running world in place. Each call works directly
 * on the world it was created with, so the effect shows at the next read, without a restart. Input
 * that doesn't fit, such as a bad time, a broken pattern or an unknown member, goes to refuse with
 * a status and a message.
 */
import { DateTime } from 'luxon';
import { refuse } from './http/errors';
import type { Balances } from './rules/loyalty';
import { progressOf } from './rules/progress';
import type { Progress, ReceivedRequest, Rule, Settings, World } from './world';
import { isDelivery } from './rules/quote';
import { memberByEmail, moveClock, resetWorld } from './state';

export interface OrderStatusChange extends Partial<Progress> {
  delivery?: { trackingUrlExpiresAt: string };
}

export interface Switches {
  reset(): void;
  set(settings: Partial<Settings>): Settings;
  addRule(rule: Rule): void;
  expireTokens(options?: { refresh?: boolean }): void;
  setMember(email: string, balances: Partial<Balances>): Balances;
  setOrder(id: string, status: OrderStatusChange): void;
  requests(): ReceivedRequest[];
  clearRequests(): void;
}

/** What tests and demonstrations can change from outside the app. */
export const switchesOf = (world: World): Switches => ({
  reset: () => resetWorld(world),

  set({ flags, ...changes }) {
    // Undefined and null both pass here. The check comes before the first assignment, so a refused
    // time leaves settings and clock as they were.
    if (changes.now != null && !DateTime.fromISO(changes.now).isValid) {
      refuse(400, { message: 'now must be an ISO time.' });
    }
    // The flags were taken out above, since assigning them here would replace the whole record;
    // further down they are merged one by one, and flags that aren't named keep their value.
    Object.assign(world.settings, changes);
    if (changes.speed !== undefined) world.clock.setSpeed(changes.speed);
    // Null counts as a change too and reaches the clock; only a missing now leaves it alone.
    if (changes.now !== undefined) moveClock(world, changes.now);
    if (flags) {
      Object.assign(world.settings.flags, flags);
      // Clients ignore an answer whose date they know.
      world.flagsChangedAt = Math.max(Date.now(), world.flagsChangedAt + 1);
    }
    return world.settings;
  },

  addRule(rule) {
    try {
      // Compiled only to see whether it throws; the rule keeps its path as text.
      new RegExp(rule.path);
    } catch {
      refuse(400, { message: 'path must be a regular expression.' });
    }
    world.rules.push(rule);
  },

  expireTokens({ refresh = false } = {}) {
    for (const entry of world.accessTokens.values()) entry.expiresAt = 0;
    if (refresh) world.refreshTokens.clear();
  },

  setMember(email, balances) {
    const member = memberByEmail(world, email) ?? refuse(404, { message: 'Unknown member.' });
    Object.assign(member, balances);
    // Picks out the balances, so that the answer doesn't carry the rest of the member, such as the
    // password.
    const { points, dollars, stamps, freeCups } = member;
    return { points, dollars, stamps, freeCups };
  },

  setOrder(id, { delivery, ...status }) {
    const order = world.orders.get(id);
    if (!order?.placement) return refuse(404, { message: 'Unknown order, or not paid yet.' });
    const { placement } = order;
    // Starts from the progress at this moment and lays the given codes over it, so naming one code
    // freezes the other two as they are now.
    placement.held = {
      ...progressOf(placement, isDelivery(order), world.clock.kitchenTime()),
      ...status,
    };
    if (delivery) placement.trackingUrlExpiresAt = delivery.trackingUrlExpiresAt;
  },

  requests: () => world.requests,
  // Empties the array in place, so a list handed out earlier by requests() becomes empty as well.
  clearRequests: () => void world.requests.splice(0),
});
