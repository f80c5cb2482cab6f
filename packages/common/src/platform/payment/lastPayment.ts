import { methodTypeOf, type ProviderMethod } from './methodType';
import type { PaymentModule } from './types';

/** The cart waits for the answer. After that, the customer chooses the method anew. */
const PATIENCE_MS = 5000;

async function findMethod(clientToken: string) {
  const { clientApiUrl, authorizationFingerprint } = JSON.parse(atob(clientToken));
  const query = `defaultFirst=1&authorizationFingerprint=${encodeURIComponent(authorizationFingerprint)}`;
  const answer = await fetch(`${clientApiUrl}/v1/payment_methods?${query}`);
  if (!answer.ok) throw new Error(`The saved payment methods were refused: ${answer.status}`);
  const { paymentMethods } = (await answer.json()) as { paymentMethods?: ProviderMethod[] };
  const [method] = paymentMethods ?? [];
  return method ? { type: methodTypeOf(method), nonce: method.nonce, deviceData: '' } : null;
}

/** The method that the provider keeps for the customer, the preferred one first. */
export const checkLastPayment: PaymentModule['checkLastPayment'] = async ({ clientToken }) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<null>((resolve) => {
    timer = setTimeout(() => resolve(null), PATIENCE_MS);
  });
  return Promise.race([findMethod(clientToken), late]).finally(() => clearTimeout(timer));
};
