/*
 * Serves restaurants, offers, order time slots and menus from the shared world. Routes with an id
 * share one look-up, which turns the path text into a number and answers 404 when no restaurant
 * has it. Opening hours and time slots are worked out from the world's clock on each request.
 */
import type { FastifyInstance } from 'fastify';
import { ownAddress } from '../http/address';
import { plain } from '../http/access';
import { refuse } from '../http/errors';
import { menuJson } from '../rules/menu';
import { datedRestaurant } from '../rules/openingHours';
import { timeSlots } from '../rules/timeSlots';
import { storeOffers } from '../seed/offers';
import { restaurantById } from '../state';
import type { World } from '../world';

export function restaurantRoutes(app: FastifyInstance, world: World): void {
  const restaurant = (id: string) =>
    restaurantById(world, Number(id)) ?? refuse(404, { message: 'This restaurant is unknown.' });

  app.get('/store', async () =>
    world.restaurants.map((entry) => datedRestaurant(entry, world.clock.now())),
  );

  // The router prefers a fixed path to a parameter, so "offers" is not taken for an id by
  // /store/:id.
  app.get('/store/offers', async (request) => storeOffers(world, ownAddress(request)));

  app.get<{ Params: { id: string } }>('/store/:id', plain, async ({ params }) =>
    datedRestaurant(restaurant(params.id), world.clock.now()),
  );

  app.get<{ Params: { id: string; basketValue: string } }>(
    '/store/:id/ordertimeslots/:basketValue',
    async ({ params }) => {
      const basketValue = Number(params.basketValue);
      // Text that gives NaN or Infinity stops here, so timeSlots receives a finite number.
      if (!Number.isFinite(basketValue)) {
        refuse(400, { message: 'The basket value is not a number.' });
      }
      const { prepMinutes } = world.settings;
      return timeSlots(restaurant(params.id), world.clock.now(), prepMinutes, basketValue);
    },
  );

  app.get<{ Params: { channel: string; id: string } }>(
    '/menu/:channel/:id',
    async (request, reply) => {
      const { channel, id } = request.params;
      // Compared as text, so "01" is refused too and menuJson gets exactly 1 or 4.
      if (channel !== '1' && channel !== '4') refuse(404, { message: 'This channel is unknown.' });
      return reply
        .type('application/json; charset=utf-8')
        .send(menuJson(restaurant(id), Number(channel), ownAddress(request)));
    },
  );
}
