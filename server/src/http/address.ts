import type { FastifyRequest } from 'fastify';

/** The address under which the caller reached this server: a phone uses another one than a browser. */
export const ownAddress = (request: FastifyRequest): string =>
  `${request.protocol}://${request.host}`;
