/*
 * Keeps the signed-in user on the device: the entries named in `secrets` go one by one to the
 * secure store, the rest of the profile as one JSON text to a store chosen by platform. Saving,
 * loading and deleting share one promise queue, so each begins when the tasks queued before it
 * have ended. A deletion also raises a counter at once, which stops saves requested earlier at
 * their next step. A load gives a user only when both tokens, the card number, the email and the
 * profile are there.
 */
import { absentNull } from '../../domain/absentNull';
import type { CurrentUser } from '../../domain/types/user';
import { operatingSystem } from '../operatingSystem';
import {
  deleteValueFromAsyncStorage,
  deleteValueFromSecureStorage,
  getValueFromAsyncStorage,
  getValueFromSecureStorage,
  saveValueInAsyncStorage,
  saveValueInSecureStorage,
} from './index';

const secrets = [
  'accessToken',
  'refreshToken',
  'cardNumber',
  'phoneNumber',
  'email',
  'brazeId',
  'branchId',
] as const;
type Secret = (typeof secrets)[number];

const isOptional = (key: Secret) => key === 'brazeId' || key === 'branchId';

const PROFILE_KEY = 'userProfile';

/** A browser keeps the tokens for each tab, and another tab may be another member's. */
const profileStore =
  operatingSystem.name === 'web'
    ? {
        save: saveValueInSecureStorage,
        load: getValueFromSecureStorage,
        remove: deleteValueFromSecureStorage,
      }
    : {
        save: saveValueInAsyncStorage,
        load: getValueFromAsyncStorage,
        remove: deleteValueFromAsyncStorage,
      };

// Saving, loading and deleting take many steps each and must not mix: a save that is overtaken by
// a sign-out would sign the customer in again at the next start.
let queue: Promise<unknown> = Promise.resolve();
const inTurn = <Result>(task: () => Promise<Result>): Promise<Result> => {
  const result = queue.then(task);
  // The queue swallows a failure so that later tasks still run; the caller holds `result` and sees
  // the error.
  queue = result.catch(() => undefined);
  return result;
};

/**
 * Counts requested deletions, not finished ones, so a save that still waits or is half done can
 * notice them.
 */
let deletions = 0;

/** The social sign-in sends the card number as a number; the secure store takes only texts. */
const asText = (value: unknown) => (typeof value === 'number' ? String(value) : (value as string));

/**
 * The fields are named one by one so that no token gets into this text; a new field of the user is
 * kept only if it is added here.
 */
const profileText = ({
  firstName,
  lastName,
  registrationComplete,
  verifiedEmail,
  verifiedMobileNumber,
  expiry,
  userName,
  referralLink,
}: CurrentUser) =>
  JSON.stringify({
    firstName,
    lastName,
    registrationComplete,
    verifiedEmail,
    verifiedMobileNumber,
    expiry,
    userName,
    referralLink,
  });

export const saveUserInStorage = (user: CurrentUser): Promise<void> => {
  // Read before queueing: if it is 0 here and a sign-out makes it 1, the save writes nothing more,
  // and the deletion queued behind it removes what was written already.
  const deletionsBefore = deletions;
  const isSignedOut = () => deletions !== deletionsBefore;
  return inTurn(async () => {
    for (const key of secrets) {
      if (isSignedOut()) return;
      if (user[key] || !isOptional(key)) await saveValueInSecureStorage(key, asText(user[key]));
    }
    if (!isSignedOut()) await profileStore.save(PROFILE_KEY, profileText(user));
  });
};

const parseProfile = (text: string | null): Partial<CurrentUser> | undefined => {
  try {
    // A missing text is parsed as null and ends as undefined, just like a damaged one.
    const profile: unknown = JSON.parse(text ?? 'null', absentNull);
    return profile && typeof profile === 'object' ? profile : undefined;
  } catch {
    return undefined;
  }
};

export const loadCurrentUserFromStorage = (): Promise<CurrentUser | undefined> =>
  inTurn(async () => {
    const held: Partial<Record<Secret, string>> = {};
    for (const key of secrets) held[key] = (await getValueFromSecureStorage(key)) || undefined;
    const profile = parseProfile(await profileStore.load(PROFILE_KEY));

    const { accessToken, refreshToken, cardNumber, email } = held;
    if (!accessToken || !refreshToken || !cardNumber || !email || !profile) return undefined;
    return {
      ...(profile as CurrentUser),
      accessToken,
      refreshToken,
      cardNumber,
      email,
      phoneNumber: held.phoneNumber ?? '',
      brazeId: held.brazeId,
      branchId: held.branchId,
    };
  });

export const deleteCurrentUserFromStorage = (): Promise<void> => {
  deletions += 1;
  return inTurn(async () => {
    for (const key of secrets) await deleteValueFromSecureStorage(key);
    await profileStore.remove(PROFILE_KEY);
  });
};
