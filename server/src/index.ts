import compress from '@fastify/compress';
import Fastify, { type FastifyInstance, type FastifyReply } from 'fastify';
import { checkAccess } from './http/access';
import { allowOrigin, allowOrigins } from './http/cors';
import { answerErrors } from './http/errors';
import { interfere } from './http/interference';
import { writeNulls } from './http/nulls';
import { settleOrders } from './rules/placedOrders';
import type { Region } from './rules/totals';
import { configRoutes } from './routes/config';
import { deliveryRoutes } from './routes/deliveries';
import { favouriteRoutes } from './routes/favourites';
import { loyaltyRoutes } from './routes/loyalty';
import { orderRoutes, placedOrderRoutes } from './routes/orders';
import { checkoutRoute, paymentTokenRoute } from './routes/payment';
import { pictureRoute } from './routes/pictures';
import { registrationRoutes, socialRoutes } from './routes/registration';
import { restaurantRoutes } from './routes/restaurants';
import { serviceRoutes } from './routes/services';
import { passwordRoutes, sessionRoutes, signInRoute } from './routes/signIn';
import { switchRoutes } from './routes/standin';
import { trackingRoute } from './routes/tracking';
import { userRoutes } from './routes/user';
import { newWorld } from './state';
import { switchesOf, type Switches } from './switches';

export interface ServerOptions {
  region?: Region;
  /** Where else the web build may run, besides port 8081 of this machine. */
  origins?: string[];
}

export interface LocalServer {
  app: FastifyInstance;
  switches: Switches;
  /** Starts to listen and gives the address; port 0 takes a free one. */
  listen(port?: number, host?: string): Promise<string>;
  close(): Promise<void>;
}

const WEB_BUILD = ['http://localhost:8081', 'http://127.0.0.1:8081'];

/** Builds a fresh server with its own state. */
export function buildServer({ region = 'AU', origins = [] }: ServerOptions = {}): LocalServer {
  const world = newWorld(region);
  const switches = switchesOf(world);
  const allowed = [...WEB_BUILD, ...origins];

  const app = Fastify({
    forceCloseConnections: true,
    // Addresses that cannot be read never reach the hooks.
    frameworkErrors: (error, request, reply: FastifyReply) => {
      allowOrigin(request, reply, allowed);
      void reply.code(error.statusCode ?? 400).send({ message: error.message });
    },
    ajv: {
      // The app's numbers and texts must arrive as what they are.
      customOptions: { coerceTypes: false, removeAdditional: false, allowUnionTypes: true },
    },
  });
  const parseJson = app.getDefaultJsonParser('error', 'error');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, text, done) => {
    // A DELETE may name a content type and bring no body.
    if (text === '') done(null, undefined);
    else parseJson(request, text as string, done);
  });

  app.decorateRequest('member', undefined);
  app.decorateRequest('ruleAfter', undefined);
  allowOrigins(app, allowed);
  answerErrors(app);
  interfere(app, world);
  app.addHook('onRequest', async () => settleOrders(world));

  // As any real one does: a menu would else take a phone ten times as long.
  app.register(compress, { encodings: ['gzip'] });
  app.register(
    async (api) => {
      checkAccess(api, world);
      writeNulls(api, world);
      sessionRoutes(api, world);
      passwordRoutes(api, world);
      registrationRoutes(api, world);
      socialRoutes(api, world, allowed);
      userRoutes(api, world);
      loyaltyRoutes(api, world);
      restaurantRoutes(api, world);
      orderRoutes(api, world);
      placedOrderRoutes(api, world);
      paymentTokenRoute(api, world);
      favouriteRoutes(api);
      deliveryRoutes(api, world);
      configRoutes(api, world);
    },
    { prefix: '/prod' },
  );
  app.register(
    async (api) => {
      checkAccess(api, world);
      writeNulls(api, world);
      signInRoute(api, world);
      checkoutRoute(api, world);
    },
    { prefix: '/fq/prod' },
  );
  serviceRoutes(app, world);
  trackingRoute(app, world);
  pictureRoute(app);
  switchRoutes(app, switches);

  return {
    app,
    switches,
    listen: (port = 0, host = '127.0.0.1') => app.listen({ port, host }),
    close: () => app.close(),
  };
}
