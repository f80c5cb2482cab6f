import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from './index';

const STARTED_KEY = 'socialSignInStarted';
const VALID_FOR_MS = 10 * 60 * 1000;

/** Before the identity provider's page opens. The system may end the app behind that page. */
export const markSocialSignInStarted = () =>
  saveValueInAsyncStorage(STARTED_KEY, String(Date.now()));

/**
 * True once for each sign-in that was started on this device a short while ago. Only then may a
 * returned code be exchanged: anybody can send a link that holds the code of their own account.
 */
export const takeStartedSocialSignIn = async () => {
  const startedAt = Number(await getValueFromAsyncStorage(STARTED_KEY));
  await deleteValueFromAsyncStorage(STARTED_KEY);
  const age = Date.now() - startedAt;
  return age >= 0 && age < VALID_FOR_MS;
};
