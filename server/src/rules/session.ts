import { randomUUID } from 'node:crypto';
import { memberById } from '../state';
import type { Member, World } from '../world';
import { CONVERSION_DOLLARS, CONVERSION_POINTS } from './loyalty';

/** Gives a member a new pair of tokens. */
function openSession(world: World, member: Member) {
  const accessToken = `at-${randomUUID()}`;
  const refreshToken = `rt-${randomUUID()}`;
  const expiresAt = world.clock.now() + world.settings.accessTokenSeconds * 1000;
  world.accessTokens.set(accessToken, { memberId: member.id, expiresAt });
  world.refreshTokens.set(refreshToken, { memberId: member.id, accessToken });
  return { accessToken, refreshToken };
}

/** A refresh token works once and ends the pair that it belongs to. */
export function refreshSession(world: World, refreshToken: string) {
  const entry = world.refreshTokens.get(refreshToken);
  const member = memberById(world, entry?.memberId);
  if (!entry || !member) return undefined;
  world.refreshTokens.delete(refreshToken);
  world.accessTokens.delete(entry.accessToken);
  return {
    ...openSession(world, member),
    verifiedMobileNumber: member.verifiedMobileNumber,
  };
}

export function closeSessions(world: World, memberId: number): void {
  for (const tokens of [world.accessTokens, world.refreshTokens]) {
    for (const [token, entry] of tokens) if (entry.memberId === memberId) tokens.delete(token);
  }
}

const identity = (member: Member) => ({
  firstName: member.firstName,
  lastName: member.lastName,
  email: member.email,
  phoneNumber: member.phoneNumber,
  verifiedEmail: member.verifiedEmail,
  verifiedMobileNumber: member.verifiedMobileNumber,
  registrationComplete: true,
  userName: member.email,
  cardNumber: member.cardNumber,
  referralLink: `https://example.com/r/${member.id}`,
  brazeId: `b-${member.id}`,
  branchId: `br-${member.id}`,
  storeCard: member.storeCard,
});

export const currentUser = (world: World, member: Member) => ({
  ...identity(member),
  isExistingAccount: true,
  ...openSession(world, member),
  expiry: world.settings.accessTokenSeconds,
});

export const profile = (member: Member) => ({
  id: member.id,
  ...identity(member),
  dateOfBirth: member.dateOfBirth,
  updatedTCs: member.acceptedTerms,
  loyalty: loyaltyBalance(member),
  activatedAuthenticationTypes: member.signInTypes,
  authenticationSourceType: 'Email',
});

export const loyaltyBalance = (member: Member) => ({
  actualPointsBalance: member.points,
  actualDollarsBalance: member.dollars,
  loyaltyRewardConversionLimit: CONVERSION_POINTS,
  loyaltyRewardAmount: CONVERSION_DOLLARS,
});
