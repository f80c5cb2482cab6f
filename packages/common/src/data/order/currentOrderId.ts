import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '../../platform/storage';

/** The cart notes the open order here, so that it is found again if the app closes while it is paid. */
const KEY = 'currentOrderId';
export const noteCurrentOrderId = (orderId: string) => saveValueInAsyncStorage(KEY, orderId);
export const dropCurrentOrderId = () => deleteValueFromAsyncStorage(KEY);
const findCurrentOrderId = () => getValueFromAsyncStorage(KEY);

/** Orders that have been followed in this run: whoever leaves one must not be led back to it. */
const followedIds = new Set<string>();
export const noteFollowedOrder = (orderId: string) => void followedIds.add(orderId);

export const findInterruptedOrderId = async () => {
  const orderId = await findCurrentOrderId();
  return orderId && !followedIds.has(orderId) ? orderId : undefined;
};

/** The note about another order stays. */
export const forgetCurrentOrderId = async (orderId: string) => {
  if ((await findCurrentOrderId()) === orderId) await dropCurrentOrderId();
};
