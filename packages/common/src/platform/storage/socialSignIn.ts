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

/** A sign-in that was started on this device a short while ago and has not come back yet. */
export const isSocialSignInUnderWay = async () => {
  const age = Date.now() - Number(await getValueFromAsyncStorage(STARTED_KEY));
  return age >= 0 && age < VALID_FOR_MS;
};

/** A code that comes back later is nobody's any more. */
export const forgetSocialSignIn = () => deleteValueFromAsyncStorage(STARTED_KEY);

/**
 * True once for each started sign-in. Only then may a returned code be exchanged: anybody can send
 * a link that holds the code of their own account.
 */
export const takeStartedSocialSignIn = async () => {
  const isUnderWay = await isSocialSignInUnderWay();
  await forgetSocialSignIn();
  return isUnderWay;
};
