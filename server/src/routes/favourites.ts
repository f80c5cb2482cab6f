/*
 * Lets members list, add, replace and delete their favourites, which live in an array on the
 * member object. Changes are made in that array directly, and `indexOf` finds the entry or refuses
 * before anything is altered.
 */
import type { FastifyInstance } from 'fastify';
import { memberOf, membersOnly } from '../http/access';
import { refuse } from '../http/errors';
import { body, text } from '../http/schema';
import { newId } from '../state';
import type { Member } from '../world';

type Favourite = Member['favourites'][number];

const NOT_FOUND = {
  heading: 'THIS FAVOURITE IS GONE',
  message: 'This favourite no longer exists.',
};

const favouriteBody = {
  ...membersOnly,
  ...body(
    { basketItems: { type: 'array', minItems: 1, items: { type: 'object' } } },
    { label: text },
  ),
};

export function favouriteRoutes(app: FastifyInstance): void {
  const indexOf = (member: Member, id: string) => {
    const index = member.favourites.findIndex((favourite) => favourite.favouriteId === id);
    // 0 is a valid index, so the test is not for truthiness. A -1 let through would make `splice`
    // remove the last favourite.
    return index >= 0 ? index : refuse(404, NOT_FOUND);
  };

  app.get<{ Querystring: { offset?: string; limit?: string } }>(
    '/favourites/products',
    membersOnly,
    async (request) => {
      // Missing or non-numeric text becomes NaN and falls back to the default, as does a limit of
      // 0.
      const offset = Number(request.query.offset) || 0;
      const limit = Number(request.query.limit) || 100;
      return memberOf(request).favourites.slice(offset, offset + limit);
    },
  );

  app.post<{ Body: Omit<Favourite, 'favouriteId'> }>(
    '/favourites/products',
    favouriteBody,
    async (request) => {
      // The new id comes last so that it overrides one sent in the body.
      const favourite = { ...request.body, favouriteId: newId('f') };
      memberOf(request).favourites.push(favourite);
      return favourite;
    },
  );

  app.patch<{ Params: { id: string }; Body: Favourite }>(
    '/favourites/products/:id',
    favouriteBody,
    async (request) => {
      const { id } = request.params;
      const member = memberOf(request);
      // Replaces the favourite as a whole: a label left out of the body is gone afterwards.
      const favourite = { ...request.body, favouriteId: id };
      member.favourites[indexOf(member, id)] = favourite;
      return favourite;
    },
  );

  app.delete<{ Params: { id: string } }>('/favourites/:id', membersOnly, async (request) => {
    const member = memberOf(request);
    member.favourites.splice(indexOf(member, request.params.id), 1);
    return {};
  });
}
