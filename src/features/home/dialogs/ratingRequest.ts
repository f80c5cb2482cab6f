import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '@zor/common/platform/storage';

const SHOWN_KEY = 'showRatingModal';
const ORDER_KEY = 'showRatingForOrder';

/** Keeps the question for the next start: its order may not be listed yet. */
export async function saveRatingRequest(orderId: string) {
  await saveValueInAsyncStorage(SHOWN_KEY, 'true');
  await saveValueInAsyncStorage(ORDER_KEY, JSON.stringify(orderId));
}

export async function forgetRatingRequest() {
  await saveValueInAsyncStorage(SHOWN_KEY, 'false');
  await deleteValueFromAsyncStorage(ORDER_KEY);
}

/** The order that the customer still has to be asked about. */
export async function loadRatingRequest(): Promise<string | undefined> {
  if ((await getValueFromAsyncStorage(SHOWN_KEY)) !== 'true') return undefined;
  try {
    const orderId: unknown = JSON.parse((await getValueFromAsyncStorage(ORDER_KEY)) ?? '');
    return typeof orderId === 'string' && orderId ? orderId : undefined;
  } catch {
    return undefined;
  }
}
