/*
 * Lets signed-in members read and change their own account, from profile and contact details to
 * notification choices and deletion. Every route is limited to members, and those that need the
 * member take it from the request through memberOf, not from an id that the caller sends. Changes
 * are made directly on that object.
 */
import type { FastifyInstance } from 'fastify';
import { memberOf, membersOnly } from '../http/access';
import { refuse } from '../http/errors';
import { body, code, fields, filledText, text } from '../http/schema';
import { birthday, checkCode, checkMobileNumber } from '../rules/identity';
import { closeSessions, profile } from '../rules/session';
import { memberByEmail } from '../state';
import type { World } from '../world';

const CHANNELS = ['sms', 'email', 'push-notification'];

export function userRoutes(app: FastifyInstance, world: World): void {
  app.get('/user', membersOnly, async (request) => profile(memberOf(request)));

  app.patch<{ Body: { firstName: string; lastName: string; dateOfBirth?: string } }>(
    '/user',
    {
      ...membersOnly,
      ...body({ firstName: filledText, lastName: filledText }, { dateOfBirth: text }),
    },
    async (request) => {
      const { firstName, lastName, dateOfBirth = '' } = request.body;
      const member = memberOf(request);
      // Writes all three fields, so leaving out the date empties the stored one. "31/12/1990" is
      // stored as "1990-12-31", and a date that birthday refuses stops the request before a name
      // is changed.
      Object.assign(member, { firstName, lastName, dateOfBirth: birthday(dateOfBirth) });
      return profile(member);
    },
  );

  app.patch<{ Body: { mobile: string } }>(
    '/user/mobile',
    { ...membersOnly, ...body({ mobile: text }) },
    async (request) => {
      // Only checks the number. It is stored when the signed-in member sends it to /auth/verify
      // with the right code.
      checkMobileNumber(request.body.mobile);
      return {};
    },
  );

  app.patch<{ Body: { email: string } }>(
    '/user/email',
    { ...membersOnly, ...body({ email: { ...text, pattern: '^\\S+@\\S+$' } }) },
    async (request) => {
      const { email } = request.body;
      const member = memberOf(request);
      // If nobody has the address, the member stands in for the result, so only another member's
      // address is refused and one's own may be sent again.
      if ((memberByEmail(world, email) ?? member) !== member) {
        return refuse(400, { message: 'There is already an account with this e-mail address.' });
      }
      Object.assign(member, { email, verifiedEmail: false });
      return { email, recordUpdated: 1 };
    },
  );

  app.post('/usertermsandconditions', membersOnly, async (request) => {
    memberOf(request).acceptedTerms = true;
    return {};
  });

  app.delete('/user/delete/trigger', membersOnly, async () => ({}));

  app.post<{ Body: { code: string | number } }>(
    '/user/delete/verify',
    { ...membersOnly, ...body({ code }) },
    async (request) => {
      checkCode(world, request.body.code);
      // Nothing is removed until the code has passed. The sessions are closed by id first, then
      // world.members is replaced by a new array, so a reference to the old array would still
      // contain the member.
      const { id } = memberOf(request);
      closeSessions(world, id);
      world.members = world.members.filter((member) => member.id !== id);
      return { deleted: true };
    },
  );

  app.get('/notification-center', membersOnly, async (request) =>
    CHANNELS.map((type) => ({ type, status: memberOf(request).preferences[type] })),
  );

  app.post<{ Body: { type: string; status: string }[] }>(
    '/notification-center',
    {
      ...membersOnly,
      schema: {
        body: {
          type: 'array',
          items: fields({
            type: { enum: CHANNELS },
            status: { enum: ['Subscribed', 'Unsubscribed'] },
          }),
        },
      },
    },
    async (request) => {
      const { preferences } = memberOf(request);
      // Channels that the request leaves out keep their status; if one is named twice, the last
      // entry counts.
      for (const { type, status } of request.body) preferences[type] = status;
      return {};
    },
  );
}
