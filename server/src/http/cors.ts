import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

const METHODS = 'GET, POST, PATCH, PUT, DELETE';
const HEADERS =
  'authorization, content-type, x-zor-session-id, x-zor-platform-type, x-zor-app-version, x-amz-user-agent';

/** Adds the headers that every answer needs, and says whether a page of this origin may call. */
export function allowOrigin(request: FastifyRequest, reply: FastifyReply, origins: string[]) {
  reply.header('cache-control', 'no-store').header('vary', 'origin');
  const { origin } = request.headers;
  if (origin === undefined || !origins.includes(origin)) return false;
  reply.header('access-control-allow-origin', origin);
  return true;
}

/** Runs first, so that refusals and made-up failures carry the headers too. */
export function allowOrigins(app: FastifyInstance, origins: string[]): void {
  app.addHook('onRequest', async (request, reply) => {
    if (!allowOrigin(request, reply, origins) || request.method !== 'OPTIONS') return;
    return reply
      .code(204)
      .header('access-control-allow-methods', METHODS)
      .header('access-control-allow-headers', HEADERS)
      .header('access-control-max-age', '600')
      .send();
  });
}
