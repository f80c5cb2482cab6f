/*
 * Answers these look-ups from the world's restaurants and settings. A search matches the start of
 * a town's name and gives each hit a place id made from a restaurant's id, which the details route
 * matches again to find the coordinates. The town list is built once at registration, whereas
 * details and flags are read on each request.
 */
import type { FastifyInstance } from 'fastify';
import { isOnMap, kilometresBetween } from '../rules/places';
import type { World } from '../world';

type Query = Record<string, string | undefined>;

/** What the app asks of other companies' services: IP look-up, place search, feature flags. */
export function serviceRoutes(app: FastifyInstance, world: World): void {
  app.get('/json/', async () => ({ IPv4: '203.0.113.7' }));

  // Keeps one restaurant per town, the first in the world's order. A Map keeps the last value for
  // a repeated key, hence the first reversal: A1, B1, A2 becomes A2, B1, A1, the Map holds A1 and
  // B1, and the second reversal gives B1, A1.
  const towns = [
    ...new Map(
      world.restaurants
        .filter(isOnMap)
        .toReversed()
        .map((restaurant) => [`${restaurant.city} ${restaurant.state}`, restaurant]),
    ),
  ].toReversed();
  const country = world.region === 'AU' ? 'Australia' : 'USA';

  app.get<{ Querystring: Query }>('/maps/api/place/autocomplete/json', async ({ query }) => {
    const wanted = (query.input ?? '').trim().toLowerCase();
    // A missing or empty origin becomes 'none', which turns into NaN, and the predictions then
    // carry no distance.
    const [latitude, longitude] = (query.origin || 'none').split(',').map(Number);
    const hasOrigin = Number.isFinite(latitude) && Number.isFinite(longitude);
    const found = towns.filter(
      ([, town]) => wanted !== '' && town.city.toLowerCase().startsWith(wanted),
    );
    return {
      predictions: found.slice(0, 5).map(([name, town]) => ({
        place_id: `place-${town.id}`,
        description: `${name}, ${country}`,
        ...(hasOrigin && {
          distance_meters: Math.round(1000 * kilometresBetween(town, { latitude, longitude })),
        }),
        structured_formatting: { main_text: town.city },
      })),
    };
  });

  app.get<{ Querystring: Query }>('/maps/api/place/details/json', async ({ query }) => {
    const town = world.restaurants.find(({ id }) => `place-${id}` === query.place_id);
    // The real service also answers an unknown place with 200.
    if (!town) return { status: 'NOT_FOUND' };
    return {
      result: { geometry: { location: { lat: town.latitude, lng: town.longitude } } },
    };
  });

  app.get('/api/features/:clientKey', async () => ({
    status: 200,
    dateUpdated: new Date(world.flagsChangedAt).toISOString(),
    features: Object.fromEntries(
      Object.entries(world.settings.flags).map(([name, value]) => [name, { defaultValue: value }]),
    ),
  }));
}
