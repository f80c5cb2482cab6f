/*
 * Signs members in, renews and ends their sessions, and changes their passwords. A member with
 * needsOneTimeCode gets an mfaToken instead of a session, and world.challenges ties that token to
 * the member until the right code arrives. A forgotten password also takes two requests: the first
 * notes the address on the world, the second checks the code and sets the new password.
 */
import type { FastifyInstance } from 'fastify';
import { refuse } from '../http/errors';
import { memberOf, membersOnly } from '../http/access';
import { body, code, filledText, text } from '../http/schema';
import { checkCode } from '../rules/identity';
import { closeSessions, currentUser, refreshSession } from '../rules/session';
import { memberByEmail, memberById, newId } from '../state';
import type { World } from '../world';

const SESSION_ENDED = { message: 'Your session has ended. Please sign in again.' };

/** Sign-in itself, on the fully qualified host. */
export function signInRoute(app: FastifyInstance, world: World): void {
  app.post<{ Body: { username: string; password: string } }>(
    '/auth/signin',
    body({ username: text, password: text }),
    async (request) => {
      const { username, password } = request.body;
      const member = memberByEmail(world, username);
      // An unknown address, a member without a password and a wrong password share one answer, so
      // it does not tell which of them was the case.
      if (!member || member.password === undefined || member.password !== password) {
        return refuse(400, { message: 'Your e-mail address or password is not correct.' });
      }
      if (!member.needsOneTimeCode) return currentUser(world, member);
      const mfaToken = newId('mfa');
      // Only the id is kept, so the later steps look the member up afresh and refuse if it has
      // been deleted in between.
      world.challenges.set(mfaToken, member.id);
      return { mfaToken };
    },
  );
}

const masked = (email: string) => email.replace(/(?<=^.).*(?=@)/, '•••');

export function sessionRoutes(app: FastifyInstance, world: World): void {
  // Reads the challenge without deleting it, so a code can be asked for repeatedly before it is
  // verified. An unknown or used token is answered like an ended session.
  const challenged = (mfaToken: string) =>
    memberById(world, world.challenges.get(mfaToken)) ?? refuse(400, SESSION_ENDED);

  app.post<{ Body: { mfaToken: string; channel?: 'sms' | 'email' | null } }>(
    '/auth/mfa/send',
    body({ mfaToken: text }, { channel: { enum: ['sms', 'email', null] } }),
    async (request) => {
      const { email, phoneNumber } = challenged(request.body.mfaToken);
      // The app may leave the channel out or send null; both mean sms.
      const channel = request.body.channel ?? 'sms';
      // Shows the first and last three characters, so "+15550100123" becomes "+15 ••• ••• 123".
      const number = `${phoneNumber.slice(0, 3)} ••• ••• ${phoneNumber.slice(-3)}`;
      return { channel, source: channel === 'sms' ? number : masked(email) };
    },
  );

  app.post<{ Body: { mfaToken: string; code: string } }>(
    '/auth/mfa/verify',
    body({ mfaToken: text, code }),
    async (request) => {
      const member = challenged(request.body.mfaToken);
      checkCode(world, request.body.code);
      // Comes after the code check: a wrong code leaves the token valid for another try, a right
      // one uses it up.
      world.challenges.delete(request.body.mfaToken);
      return currentUser(world, member);
    },
  );

  app.post<{ Body: { refreshToken: string } }>(
    '/auth/refreshToken',
    body({ refreshToken: text }),
    async (request) =>
      refreshSession(world, request.body.refreshToken) ?? refuse(400, SESSION_ENDED),
  );

  app.get('/auth/logoutAll', membersOnly, async (request) => {
    closeSessions(world, memberOf(request).id);
    return {};
  });
}

export function passwordRoutes(app: FastifyInstance, world: World): void {
  app.post<{ Body: { emailAddress: string } }>(
    '/auth/forgotpassword',
    body({ emailAddress: filledText }),
    async (request) => {
      // The answer is the same for an unknown address: nobody learns who is a member.
      world.passwordResetFor = request.body.emailAddress;
      return {};
    },
  );

  app.post<{ Body: { code: string | number; newPassword: string } }>(
    '/auth/confirm',
    body({ code, newPassword: filledText }),
    async (request) => {
      checkCode(world, request.body.code);
      // The world has room for one pending address, so a newer request replaces an older one. The
      // address is first looked up here, not when the reset is asked for.
      const member = memberByEmail(world, world.passwordResetFor ?? '');
      if (!member) return refuse(400, { message: 'Please ask for a new password first.' });
      member.password = request.body.newPassword;
      // Cleared only once the password is set, so a wrong code leaves the reset open.
      world.passwordResetFor = undefined;
      return {};
    },
  );

  app.put<{ Body: { oldPassword: string; newPassword: string } }>(
    '/auth/password',
    { ...membersOnly, ...body({ oldPassword: text, newPassword: filledText }) },
    async (request) => {
      const member = memberOf(request);
      // A member who has no password yet is refused here as well, since undefined equals no text;
      // /auth/setsigninpassword asks for no old password.
      if (member.password !== request.body.oldPassword) {
        return refuse(400, { message: 'Your current password is not correct.' });
      }
      member.password = request.body.newPassword;
      return {};
    },
  );

  app.put<{ Body: { password: string } }>(
    '/auth/setsigninpassword',
    { ...membersOnly, ...body({ password: filledText }) },
    async (request) => {
      const member = memberOf(request);
      member.password = request.body.password;
      // The Set keeps 'Password' from being listed twice when the password is set again.
      member.signInTypes = [...new Set([...member.signInTypes, 'Password'])];
      return {};
    },
  );
}
