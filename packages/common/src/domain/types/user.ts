import type { UserLoyalty } from './loyalty';

export interface CurrentUser {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber?: string;
  verifiedEmail: boolean;
  verifiedMobileNumber: boolean;
  registrationComplete?: boolean | string;
  isExistingAccount?: boolean;
  accessToken: string;
  refreshToken: string;
  expiry?: number | string;
  userName?: string;
  cardNumber: string;
  referralLink?: string;
  brazeId?: string;
  branchId?: string;
  storeCard?: boolean;
}

/** The answer of the social sign-in; tokens are there only when the account is complete. */
export interface SocialUser extends Omit<
  CurrentUser,
  'accessToken' | 'refreshToken' | 'cardNumber'
> {
  accessToken?: string;
  refreshToken?: string;
  cardNumber?: number;
  signupProgressToken?: string;
  verification?: { identifier: string };
}

export interface UserProfile {
  /** Null until the full profile is loaded. */
  id: number | null;
  firstName: string;
  lastName: string;
  phoneNumber?: string;
  email: string;
  verifiedEmail: boolean;
  verifiedMobileNumber: boolean;
  /** In the region's order, empty when unknown. */
  dateOfBirth: string;
  cardNumber: string;
  updatedTCs: boolean;
  loyalty: UserLoyalty;
  /** Holds "Password" when the account has a sign-in password. */
  activatedAuthenticationTypes: string[];
  authenticationSourceType: string;
  brazeId?: string;
  branchId?: string;
  accessToken?: string;
  refreshToken?: string;
  expiry?: number | string;
  registrationComplete?: boolean | string;
  referralLink?: string;
  userName?: string;
  storeCard?: boolean;
}

/** The profile as the back end sends it, or as a `CurrentUser` was mapped. */
export type ServerUserRecord = Omit<UserProfile, 'email' | 'dateOfBirth'> & {
  email?: string;
  dateOfBirth?: string;
};

export interface GuestContact {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  email: string;
}

export interface RegistrationDetails extends Omit<GuestContact, 'phoneNumber' | 'email'> {
  emailAddress: string;
  password: string;
  confirmPassword: string;
  /** As typed; the dial code is added when it is sent. */
  mobileNumber: string;
  /** In the region's order. */
  birthday: string;
  isAccepted: boolean;
  isSubscribe: boolean;
}

export interface ToastMessage {
  title: string;
  /** "alert" when absent. */
  iconType?: 'alert' | 'check' | 'heart';
  isRed?: boolean;
}

export const BrazeSubscriptionGroupType = {
  SMS: 'sms',
  EMAIL: 'email',
  PUSH_NOTIFICATIONS: 'push-notification',
} as const;
export type BrazeSubscriptionGroupType =
  (typeof BrazeSubscriptionGroupType)[keyof typeof BrazeSubscriptionGroupType];

export const BrazeSubscriptionGroupStatus = {
  SUBSCRIBED: 'Subscribed',
  UNSUBSCRIBED: 'Unsubscribed',
} as const;
export type BrazeSubscriptionGroupStatus =
  (typeof BrazeSubscriptionGroupStatus)[keyof typeof BrazeSubscriptionGroupStatus];

export interface SubscriptionGroup {
  type: BrazeSubscriptionGroupType;
  status: BrazeSubscriptionGroupStatus;
}
