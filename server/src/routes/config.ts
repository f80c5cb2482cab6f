/*
 * Answers three requests for the app's configuration. The main one lays `world.settings.config`
 * over the seed anew for each request, so changed settings show at once and the seed itself stays
 * untouched.
 */
import type { FastifyInstance } from 'fastify';
import { appConfig, upsellsBeforeCart, upsellsInCart } from '../seed/appConfig';
import type { World } from '../world';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays changes over a record; records inside it are merged too, lists are replaced. */
const merged = (base: Fields, changes: Fields): Fields => ({
  ...base,
  ...Object.fromEntries(
    Object.entries(changes).map(([key, change]) => {
      // Both sides must be records to be merged: `{a: {y: 2}}` over `{a: {x: 1}}` keeps x, while
      // `{a: null}` replaces the whole of a.
      const current = base[key];
      return [key, isRecord(current) && isRecord(change) ? merged(current, change) : change];
    }),
  ),
});

export function configRoutes(app: FastifyInstance, world: World): void {
  app.get('/config/mobileAppConfig.json', async () => merged(appConfig, world.settings.config));
  app.get('/config/upsellsPrecart-v1.json', async () => upsellsBeforeCart);
  app.get('/config/upsellsIncart-v1.json', async () => upsellsInCart);
}
