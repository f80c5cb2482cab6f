import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '../storage';

const RELOADED_KEY = 'reloadedAt';
/** A restart is over by then: a later start has a link of its own. */
const VALID_FOR_MS = 30_000;

/** Before the app restarts itself. */
export const markReload = () => saveValueInAsyncStorage(RELOADED_KEY, String(Date.now()));

/** Whether the app has just restarted itself: phones then report the link of the start before again. */
export const takeReloadMark = async () => {
  const age = Date.now() - Number(await getValueFromAsyncStorage(RELOADED_KEY));
  await deleteValueFromAsyncStorage(RELOADED_KEY);
  return age >= 0 && age < VALID_FOR_MS;
};
