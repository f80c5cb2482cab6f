import type { FastifyError, FastifyInstance } from 'fastify';

export interface ErrorBody {
  message?: string;
  heading?: string;
  title?: string;
  errorMessage?: string;
}

export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    readonly body: ErrorBody,
  ) {
    super(body.message ?? body.errorMessage);
  }
}

export function refuse(statusCode: number, body: ErrorBody): never {
  throw new Refusal(statusCode, body);
}

export function answerErrors(app: FastifyInstance): void {
  app.setErrorHandler<FastifyError | Refusal>((error, request, reply) => {
    if (error instanceof Refusal) return reply.code(error.statusCode).send(error.body);
    const status = error.statusCode ?? 500;
    if (status < 500) return reply.code(status).send({ message: error.message });
    console.error(`${request.method} ${request.url} failed:`, error);
    return reply.code(500).send({ message: 'Something went wrong on the server.' });
  });
  app.setNotFoundHandler((request, reply) =>
    reply.code(404).send({ message: `There is no ${request.method} ${request.url}` }),
  );
}
