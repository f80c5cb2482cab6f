import type { FastifyInstance, FastifyRequest } from 'fastify';
import { memberById } from '../state';
import type { Member, World } from '../world';
import { refuse } from './errors';

declare module 'fastify' {
  interface FastifyRequest {
    member: Member | undefined;
  }
  interface FastifyContextConfig {
    /** Who may call: members only, or members and guests. Without it nobody is asked. */
    access?: 'member' | 'memberOrGuest';
    /** Called without the app's own headers. */
    plain?: boolean;
  }
}

export const membersOnly = { config: { access: 'member' } } as const;
export const membersAndGuests = { config: { access: 'memberOrGuest' } } as const;
export const plain = { config: { plain: true } } as const;

/** A 401 makes the app refresh its token, so nothing else may answer with one. */
function memberOfToken(world: World, token: string): Member {
  const entry = world.accessTokens.get(token);
  const member = memberById(world, entry?.memberId);
  if (!entry || !member || entry.expiresAt <= world.clock.now()) {
    return refuse(401, { message: 'Please sign in again.' });
  }
  return member;
}

export function checkAccess(app: FastifyInstance, world: World): void {
  app.addHook('preValidation', async (request) => {
    const { access, plain: isPlain } = request.routeOptions.config;
    if (!isPlain && !request.headers['x-zor-session-id']) {
      refuse(400, { message: 'Missing header x-zor-session-id' });
    }
    const token = request.headers.authorization ?? '';
    if (access === 'member' || (access === 'memberOrGuest' && token !== '')) {
      request.member = memberOfToken(world, token);
    }
  });
}

/** The member of a request to a members-only address. */
export const memberOf = ({ member }: FastifyRequest): Member =>
  member ?? refuse(401, { message: 'Please sign in.' });
