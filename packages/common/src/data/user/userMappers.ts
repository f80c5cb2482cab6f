import { convertDateMonthFirstToDayFirst, dateFormatter } from '../../domain/format/dates';
import type { CurrentUser, ServerUserRecord, UserProfile } from '../../domain/types/user';

/** The profile as the screens show it. */
export const formatUserData = (user: ServerUserRecord): UserProfile => ({
  ...user,
  email: user.email || '',
  dateOfBirth: dateFormatter(user.dateOfBirth),
});

/** The back end always takes dates of birth with the day first. */
export const formatUserDataPayload = <T extends { dateOfBirth?: string }>(payload: T): T =>
  payload.dateOfBirth
    ? { ...payload, dateOfBirth: convertDateMonthFirstToDayFirst(payload.dateOfBirth) }
    : payload;

/** What a sign-in tells about the member, until the full profile is loaded. */
export const mapCurrentUserToUserProfile = (user: CurrentUser): ServerUserRecord => ({
  id: null,
  firstName: user.firstName,
  lastName: user.lastName,
  phoneNumber: user.phoneNumber,
  verifiedEmail: user.verifiedEmail,
  verifiedMobileNumber: user.verifiedMobileNumber,
  email: user.email,
  cardNumber: user.cardNumber,
  brazeId: user.brazeId,
  accessToken: user.accessToken,
  expiry: user.expiry,
  refreshToken: user.refreshToken,
  referralLink: user.referralLink,
  branchId: user.branchId,
  userName: user.userName,
  updatedTCs: false,
  loyalty: {
    loyaltyRewardConversionLimit: 0,
    loyaltyRewardAmount: 0,
    actualPointsBalance: 0,
    actualDollarsBalance: 0,
  },
  activatedAuthenticationTypes: [],
  authenticationSourceType: '',
  registrationComplete: (user.registrationComplete ?? user.isExistingAccount) ? 'true' : undefined,
});
