import { setTimeout as pause } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Rule, World } from '../world';

declare module 'fastify' {
  interface FastifyRequest {
    /** The rule that waits for this request's real answer. */
    ruleAfter?: Rule;
  }
}

const MAX_REQUESTS = 1000;

const isSwitch = (request: FastifyRequest) => request.url.startsWith('/standin');

function takeRule(world: World, { method, url }: FastifyRequest): Rule | undefined {
  const index = world.rules.findIndex(
    (rule) =>
      (rule.method === undefined || rule.method.toUpperCase() === method) &&
      new RegExp(rule.path).test(url),
  );
  const rule = world.rules[index];
  if (!rule) return undefined;
  const times = rule.times ?? 1;
  if (times <= 1) world.rules.splice(index, 1);
  else world.rules[index] = { ...rule, times: times - 1 };
  return rule;
}

const replaces = ({ status, body }: Rule) => status !== undefined || body !== undefined;

const ruleBody = ({ status = 200, body }: Rule): string =>
  JSON.stringify(body ?? (status < 400 ? {} : { message: `This request fails with ${status}.` }));

function drop(request: FastifyRequest, reply: FastifyReply): void {
  reply.hijack();
  request.raw.socket.destroy();
}

/** Notes what arrives and lets the switches' rules disturb it. */
export function interfere(app: FastifyInstance, world: World): void {
  const closing = new AbortController();
  app.addHook('preClose', async () => closing.abort());
  const wait = (ms: number | undefined) =>
    pause(ms ?? 0, undefined, { signal: closing.signal, ref: false }).catch(() => undefined);

  app.addHook('preValidation', async (request, reply) => {
    if (isSwitch(request)) return;
    const { method, url, query, headers, body } = request;
    world.requests.push({ method, path: url.split('?')[0], query, headers, body: body ?? null });
    if (world.requests.length > MAX_REQUESTS) world.requests.shift();

    const rule = takeRule(world, request);
    if (!rule) return;
    if (rule.after) {
      request.ruleAfter = rule;
      return;
    }
    if (rule.delayMs) await wait(rule.delayMs);
    if (rule.drop) return drop(request, reply);
    if (!replaces(rule)) return;
    return reply
      .code(rule.status ?? 200)
      .type('application/json')
      .send(ruleBody(rule));
  });

  app.addHook('onSend', async (request, reply, payload) => {
    const rule = request.ruleAfter;
    if (!rule) return payload;
    if (rule.delayMs) await wait(rule.delayMs);
    if (rule.drop) {
      drop(request, reply);
      return payload;
    }
    if (!replaces(rule)) return payload;
    reply.code(rule.status ?? reply.statusCode).type('application/json');
    reply.removeHeader('content-length');
    return ruleBody(rule);
  });
}
