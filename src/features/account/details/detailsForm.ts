/*
 * Holds the rules of the details form apart from any component: reading the fields from a profile,
 * finding wrong ones and telling whether two sets are the same. The functions keep no state.
 */
import type { UserProfileChange } from '@zor/common/data/user/slice';
import { validateBirthday } from '@zor/common/domain/format/dates';
import { validateName } from '@zor/common/domain/format/validators';
import type { UserProfile } from '@zor/common/domain/types/user';

export const readDetails = (profile?: UserProfile | null): UserProfileChange => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  dateOfBirth: profile?.dateOfBirth ?? '',
});

export type DetailErrors = Partial<Record<keyof UserProfileChange, boolean>>;

/**
 * True means wrong. An empty birthday is accepted, an empty name goes to validateName.
 */
export const findDetailErrors = (details: UserProfileChange): DetailErrors => ({
  firstName: validateName(details.firstName),
  lastName: validateName(details.lastName),
  dateOfBirth: !!details.dateOfBirth && validateBirthday(details.dateOfBirth),
});

/**
 * An exact comparison: a change of case or a trailing space makes a difference.
 */
export const isSameDetails = (one: UserProfileChange, other: UserProfileChange) =>
  one.firstName === other.firstName &&
  one.lastName === other.lastName &&
  one.dateOfBirth === other.dateOfBirth;
