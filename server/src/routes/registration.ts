/*
 * Registers the endpoints through which people get an account, either with an e-mail address and
 * password or through an identity provider. The first way creates the member in a single signup
 * request. The second takes three: socialStart puts a code in a redirect, socialsignin trades that
 * code for a sign-up token, and socialsignup trades the token for a signed-in member. The codes
 * and tokens are kept in maps on the world, and each is deleted once the step that takes it
 * accepts it.
 */
import type { FastifyInstance } from 'fastify';
import { membersAndGuests, membersOnly, plain } from '../http/access';
import { refuse } from '../http/errors';
import { body, code, filledText, flag, text } from '../http/schema';
import { birthday, checkCode, checkMobileNumber } from '../rules/identity';
import { currentUser } from '../rules/session';
import { newMember } from '../seed/members';
import { memberByEmail, newId } from '../state';
import type { Member, World } from '../world';

interface NewAccount {
  emailAddress: string;
  mobileNumber: string;
  firstName: string;
  lastName: string;
  password: string;
  code: string | number;
  receiveEmails?: boolean;
  dateOfBirth?: string;
}

/**
 * The counter goes up with each call, so removing a member does not free a number for the next
 * one. The member is already in world.members when it is returned, and callers go on changing that
 * same object.
 */
function addMember(world: World, details: Partial<Member>): Member {
  const member = newMember(world.nextMemberId++, details);
  world.members.push(member);
  return member;
}

export function registrationRoutes(app: FastifyInstance, world: World): void {
  app.post<{ Body: { mobile: string } }>(
    '/auth/verify/trigger/mobile',
    body({ mobile: text }),
    async (request) => {
      // Called only for its refusal: a valid number is not stored here and gets an empty answer.
      checkMobileNumber(request.body.mobile);
      return {};
    },
  );

  app.get('/auth/verify/trigger/email/resend', membersOnly, async () => ({}));

  app.post<{ Body: { code: string | number; mobileNumber: string } }>(
    '/auth/verify',
    { ...membersAndGuests, ...body({ code, mobileNumber: text }) },
    async ({ body: { code: sent, mobileNumber }, member }) => {
      const phoneNumber = checkMobileNumber(mobileNumber);
      checkCode(world, sent);
      // A guest has no record yet, so the two checks are all that happens and the number comes
      // again with the sign-up. A signed-in member gets the cleaned number: "+1 (555) 010-0123" is
      // stored as "+15550100123".
      if (member) Object.assign(member, { phoneNumber, verifiedMobileNumber: true });
      return {};
    },
  );

  app.post<{ Body: NewAccount }>(
    '/auth/signup',
    body(
      {
        emailAddress: { ...text, pattern: '^\\S+@\\S+$' },
        mobileNumber: text,
        firstName: filledText,
        lastName: filledText,
        password: filledText,
        code,
      },
      { receiveEmails: flag, dateOfBirth: text },
    ),
    async ({ body: account }) => {
      // The checks and the look-up for a duplicate come before addMember, so a refused request
      // stores nothing and uses up no member number.
      const phoneNumber = checkMobileNumber(account.mobileNumber);
      checkCode(world, account.code);
      if (memberByEmail(world, account.emailAddress)) {
        return refuse(400, { message: 'There is already an account with this e-mail address.' });
      }
      // The details are built before addMember is entered, so a date that birthday refuses also
      // leaves nothing behind. A missing date goes in as an empty text, which birthday gives back
      // unchanged.
      const member = addMember(world, {
        email: account.emailAddress,
        password: account.password,
        firstName: account.firstName,
        lastName: account.lastName,
        phoneNumber,
        dateOfBirth: birthday(account.dateOfBirth ?? ''),
      });
      member.preferences.email = account.receiveEmails ? 'Subscribed' : 'Unsubscribed';
      return currentUser(world, member);
    },
  );
}

/**
 * The key is what the app sends as identity_provider, while type is what ends up in the member's
 * signInTypes. The two can differ: 'SignInWithApple' is recorded as 'Apple'.
 */
const PROVIDERS = new Map([
  ['Google', { type: 'Google', email: 'ann@example.com', firstName: 'Ann', lastName: 'Lee' }],
  ['Facebook', { type: 'Facebook', email: 'bo@example.com', firstName: 'Bo', lastName: 'Ray' }],
  [
    'SignInWithApple',
    { type: 'Apple', email: 'mobile@example.com', firstName: 'Mo', lastName: 'Bell' },
  ],
]);

/**
 * Apart from the one fixed app address, a page is judged by its origin alone: scheme, host and
 * port must match an entry, while path and query may be anything. canParse has to come first,
 * because new URL throws on text that is not an absolute address.
 */
function isAllowedPage(address: string, origins: string[]): boolean {
  if (address === 'dedori://social') return true;
  return URL.canParse(address) && origins.includes(new URL(address).origin);
}

export function socialRoutes(app: FastifyInstance, world: World, origins: string[]): void {
  app.get<{ Querystring: { redirect_uri?: string; identity_provider?: string } }>(
    '/auth/socialStart',
    plain,
    async (request, reply) => {
      const { redirect_uri: page = '', identity_provider: provider = '' } = request.query;
      if (!PROVIDERS.has(provider)) refuse(400, { message: 'This identity provider is unknown.' });
      if (!isAllowedPage(page, origins)) {
        refuse(400, { message: 'This redirect address is not allowed.' });
      }
      const socialCode = newId('sc');
      // Keeps the provider's name rather than the person, so socialsignin looks the person up in
      // PROVIDERS again.
      world.socialCodes.set(socialCode, provider);
      return reply.redirect(`${page}?code=${socialCode}`);
    },
  );

  app.post<{ Body: { token: string } }>(
    '/auth/socialsignin',
    body({ token: text }),
    async ({ body: { token } }) => {
      const provider = world.socialCodes.get(token);
      const person = PROVIDERS.get(provider ?? '');
      if (!person) return refuse(400, { message: 'This sign-in has expired. Please try again.' });
      // Each code works once. A second request with it finds no provider and gets the same 400 as
      // an unknown code.
      world.socialCodes.delete(token);

      const signupProgressToken = newId('sp');
      // Existing members get a token as well, so both answers below carry one and socialsignup can
      // update a member instead of adding one.
      world.socialSignUps.set(signupProgressToken, person);
      const progress = { signupProgressToken, verification: { identifier: newId('v') } };
      const member = memberByEmail(world, person.email);
      if (!member) {
        return {
          firstName: person.firstName,
          lastName: person.lastName,
          email: person.email,
          verifiedEmail: true,
          verifiedMobileNumber: false,
          isExistingAccount: false,
          ...progress,
          cardNumber: 6014350000000009,
        };
      }
      const user = currentUser(world, member);
      // Set after the spreads, so it wins over a cardNumber in user, and it is a number as in the
      // answer for a newcomer.
      return { ...user, ...progress, cardNumber: Number(member.cardNumber) };
    },
  );

  app.post<{
    Body: {
      mobileNumber: string;
      firstName: string;
      lastName: string;
      code: string;
      signupProgressToken: string;
    };
  }>(
    '/auth/socialsignup',
    body({
      verificationId: text,
      mobileNumber: text,
      firstName: filledText,
      lastName: filledText,
      code,
      signupProgressToken: text,
    }),
    async ({ body: account }) => {
      const person = world.socialSignUps.get(account.signupProgressToken);
      if (!person) return refuse(400, { message: 'This sign-up has expired. Please try again.' });
      const phoneNumber = checkMobileNumber(account.mobileNumber);
      checkCode(world, account.code);
      // Deleted only after number and code have passed, so somebody who mistypes the code can try
      // again with the same token.
      world.socialSignUps.delete(account.signupProgressToken);

      const { email, type } = person;
      // The address comes from the person stored with the token, not from the request. Only a new
      // member gets the provider's type and a verified address here; an existing one keeps what it
      // had, apart from the fields assigned next.
      const member =
        memberByEmail(world, email) ??
        addMember(world, { email, verifiedEmail: true, signInTypes: [type] });
      Object.assign(member, {
        firstName: account.firstName,
        lastName: account.lastName,
        phoneNumber,
        verifiedMobileNumber: true,
      });
      return currentUser(world, member);
    },
  );
}
