import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '../../platform/storage';

/** A payment whose outcome is not known yet. */
export interface PaymentUnderWay {
  orderId: string;
  amount: number;
  /** The loyalty card of the member whose order it is; absent for guests. */
  memberCard?: string;
  startedAt: number;
  /** So the customer was told. It may be placed a moment later all the same. */
  hasFailed?: boolean;
}

const KEY = 'isPaymentInProgressLocalStorageKey';
/** By then the order stands in the customer's list, or never will. */
const KEPT_FOR_MS = 24 * 60 * 60 * 1000;

function isPayment(value: unknown): value is PaymentUnderWay {
  const { orderId, amount, startedAt } = Object(value) as Partial<PaymentUnderWay>;
  return typeof orderId === 'string' && Number.isFinite(amount) && Number.isFinite(startedAt);
}

/** The oldest first. They outlive a closed app and a reloaded page, and all tabs share them. */
export async function paymentsUnderWay(): Promise<PaymentUnderWay[]> {
  try {
    const noted: unknown = JSON.parse((await getValueFromAsyncStorage(KEY)) ?? '[]');
    return Array.isArray(noted)
      ? noted.filter(isPayment).filter(({ startedAt }) => Date.now() - startedAt < KEPT_FOR_MS)
      : [];
  } catch {
    return [];
  }
}

/** Those whose outcome the customer waits for. */
export const awaitedPayments = async () =>
  (await paymentsUnderWay()).filter(({ hasFailed }) => !hasFailed);

const write = (payments: PaymentUnderWay[]) =>
  payments.length
    ? saveValueInAsyncStorage(KEY, JSON.stringify(payments))
    : deleteValueFromAsyncStorage(KEY);

const othersThan = async (id: string) =>
  (await paymentsUnderWay()).filter(({ orderId }) => orderId !== id);

export const notePayment = async (payment: PaymentUnderWay) =>
  write([...(await othersThan(payment.orderId)), payment]);

export const forgetPayment = async (orderId: string) => write(await othersThan(orderId));
