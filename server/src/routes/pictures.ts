/*
 * Answers a request for a named SVG with whatever pictureOf gives for that name.
 */
import type { FastifyInstance } from 'fastify';
import { pictureOf } from '../pictures';

export function pictureRoute(app: FastifyInstance): void {
  app.get<{ Params: { name: string } }>('/images/:name.svg', async (request, reply) =>
    reply.type('image/svg+xml').send(pictureOf(request.params.name)),
  );
}
