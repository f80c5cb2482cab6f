/*
 * Serves address lookup and the restaurants that deliver to a place. Addresses come from a
 * member's placed orders or from the list that `addresses` derives from the restaurants and the
 * region; a position comes from coordinates or from an address. The searches answer with an empty
 * list when they have nothing to go on, while details and geocode refuse.
 */
import type { FastifyInstance } from 'fastify';
import { membersAndGuests, plain } from '../http/access';
import { refuse } from '../http/errors';
import {
  addressAt,
  addresses,
  deliveringRestaurants,
  deliveryFee,
  distanceText,
  positionOf,
  streetAddress,
  type Position,
} from '../rules/places';
import { isPlaced } from '../rules/placedOrders';
import { newId } from '../state';
import type { World } from '../world';

type Query = Record<string, string | undefined>;

function positionIn({ latitude, longitude }: Query): Position | undefined {
  const position = { latitude: Number(latitude), longitude: Number(longitude) };
  // Checked on the text, because `Number('')` is 0 and would pass as a coordinate. The text "0" is
  // truthy, so a real zero is accepted.
  const isGiven = Boolean(latitude && longitude);
  return isGiven && Object.values(position).every(Number.isFinite) ? position : undefined;
}

export function deliveryRoutes(app: FastifyInstance, world: World): void {
  // Taken once at registration: replacing either property on `world` later would not reach these
  // routes, whereas `world.orders` is read per request.
  const { restaurants, region } = world;

  app.get('/deliveries/addresses', membersAndGuests, async ({ member }) => {
    // Guests may call this too, but have no history to look through.
    if (!member) return [];
    const used = [...world.orders.values()]
      .filter(isPlaced)
      .filter((order) => order.memberId === member.id)
      .sort((a, b) => b.placement.at - a.placement.at)
      .flatMap((order) => order.quote.answer.delivery?.dropoffAddress ?? []);
    return [...new Map(used.toReversed().map((entry) => [entry.fullAddress, entry])).values()]
      .toReversed()
      .slice(0, 5);
  });

  app.get<{ Querystring: Query }>(
    '/deliveries/addresses/autocomplete',
    plain,
    async ({ query }) => {
      const wanted = (query.address ?? '').trim().toLowerCase();
      // Every text includes the empty text, so without this line a blank search would return the
      // first five addresses.
      if (wanted === '') return [];
      return addresses(restaurants, region)
        .filter((address) => address.fullAddress.toLowerCase().includes(wanted))
        .slice(0, 5);
    },
  );

  app.get<{ Querystring: Query }>(
    '/deliveries/addresses/details',
    plain,
    async ({ query }) =>
      addresses(restaurants, region).find(
        (address) => address.googlePlaceId === query.google_place_id,
      ) ?? refuse(404, { message: 'This address is unknown.' }),
  );

  app.get<{ Querystring: Query }>(
    '/deliveries/addresses/geocode',
    plain,
    async ({ query }, reply) => {
      const position =
        positionIn(query) ?? refuse(400, { message: 'Latitude and longitude must be numbers.' });
      // Handed over as text: a plain null would become an empty body.
      return reply
        .type('application/json')
        .send(JSON.stringify(addressAt(restaurants, region, position)));
    },
  );

  app.get<{ Querystring: Query }>('/deliveries/stores', plain, async ({ query }) => {
    const { google_place_id: googlePlaceId, full_address: fullAddress } = query;
    // Coordinates win; the address is tried when they are missing or not numbers.
    const position =
      positionIn(query) ?? positionOf({ googlePlaceId, fullAddress }, restaurants, region);
    if (!position) return [];
    return deliveringRestaurants(restaurants, position).map(({ place, kilometres }) => {
      // Minutes grow with whole kilometres: 3.7 km gives 20 + 2 × 3 = 26, and so a span of 26 to
      // 41.
      const min = 20 + 2 * Math.floor(kilometres);
      return {
        id: place.id,
        deliveryFee: deliveryFee(kilometres),
        deliveryDuration: { min, max: min + 15 },
        distance: distanceText(kilometres, region),
        quoteId: newId('q'),
        address: streetAddress(place),
      };
    });
  });
}
