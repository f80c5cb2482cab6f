/*
 * Lets a caller steer the server while it runs: settings, answer rules, token expiry, balances,
 * order states and the list of requests. The routes hold no state of their own; they hand the body
 * or path parameter to the Switches object, which does the work. Where a schema is given, the body
 * is checked before that object is called.
 */
import type { FastifyInstance } from 'fastify';
import { fields, flag, number, text } from '../http/schema';
import type { Balances } from '../rules/loyalty';
import type { Rule, Settings } from '../world';
import type { OrderStatusChange, Switches } from '../switches';

/** A misspelt switch would silently do nothing, so only known names pass. */
const only = (properties: Record<string, object>, required: Record<string, object> = {}) => ({
  schema: { body: { ...fields(required, properties), additionalProperties: false } },
});

/**
 * Allows null as a value of its own, which is different from leaving the property out.
 */
const nullableText = { type: ['string', 'null'] };
/**
 * Accepts an object with whatever content, so names inside flags and config are not checked as the
 * settings' own names are.
 */
const record = { type: 'object' };
const count = { type: 'integer', minimum: 0 };
const positive = { type: 'number', minimum: 0 };

/**
 * Nothing is required, so a request can name just the settings it changes. The code must be digits
 * because checkCode compares it as a number, and letters would give NaN, which equals nothing.
 */
const settings = only({
  now: nullableText,
  code: { ...text, pattern: '^\\d+$' },
  accessTokenSeconds: positive,
  speed: positive,
  prepMinutes: count,
  unsellable: { type: 'array', items: { type: 'integer' } },
  flags: record,
  config: record,
  orderOutcome: { enum: ['ok', 'failed', 'abandoned'] },
  clientToken: nullableText,
  nulls: flag,
});

/**
 * Only path is required. The empty schema for body lets through whatever JSON value the rule
 * should carry.
 */
const rule = only(
  {
    method: text,
    status: { type: 'integer', minimum: 200, maximum: 599 },
    body: {},
    delayMs: positive,
    drop: flag,
    after: flag,
    times: { type: 'integer', minimum: 1 },
  },
  { path: text },
);

const balances = only({ points: count, dollars: number, stamps: count, freeCups: count });

/**
 * A change may name one status alone, but a delivery, when sent, must hold trackingUrlExpiresAt:
 * the first argument of fields lists what is required.
 */
const orderStatus = only({
  orderProgressCode: text,
  orderFinalisationStatus: text,
  orderFulfilmentStatus: text,
  delivery: fields({ trackingUrlExpiresAt: text }),
});

export function switchRoutes(app: FastifyInstance, switches: Switches): void {
  app.post('/standin/reset', async () => {
    switches.reset();
    return {};
  });
  app.patch<{ Body: Partial<Settings> }>('/standin/settings', settings, async (request) =>
    switches.set(request.body),
  );
  app.post<{ Body: Rule }>('/standin/rules', rule, async (request) => {
    switches.addRule(request.body);
    return {};
  });
  // This route has no schema, so the body may be missing or null; both count as no options.
  app.post<{ Body?: { refresh?: boolean } | null }>('/standin/tokens/expire', async (request) => {
    switches.expireTokens(request.body ?? {});
    return {};
  });
  app.post<{ Params: { email: string }; Body: Partial<Balances> }>(
    '/standin/members/:email',
    balances,
    async (request) => switches.setMember(request.params.email, request.body),
  );
  app.post<{ Params: { id: string }; Body: OrderStatusChange }>(
    '/standin/orders/:id',
    orderStatus,
    async (request) => {
      switches.setOrder(request.params.id, request.body);
      return {};
    },
  );
  app.get('/standin/requests', async () => switches.requests());
  app.delete('/standin/requests', async () => {
    switches.clearRequests();
    return {};
  });
}
