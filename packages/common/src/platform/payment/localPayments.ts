import type { NativePaymentMethod } from '../../domain/types/payment';
import { createUuid } from '../uuid';
import { paymentSheet } from './paymentSheet';
import type { PaymentModule } from './types';

// Real client tokens are Base64 and hold no point.
const LOCAL_TOKEN = /^standin\.[^.]+\.\d+\.(\w+)$/;

export const isLocalToken = (clientToken: string) => LOCAL_TOKEN.test(clientToken);

/** A payment of no real money. Only the local back end takes it, so only its tokens get one. */
export const createTestPayment = (
  clientToken: string,
  type: string,
  isDeclined = false,
): NativePaymentMethod => {
  if (!isLocalToken(clientToken)) throw new Error('Test payments are for the local back end');
  const nonce = `test-${isDeclined ? 'declined' : 'accepted'}-${createUuid()}`;
  return { type, nonce, deviceData: 'test-device' };
};

/** Plays the provider for the local back end. */
export const localPayments: PaymentModule = {
  checkLastPayment: async ({ clientToken }) => {
    const savedCard = LOCAL_TOKEN.exec(clientToken)?.[1];
    return savedCard === 'none' ? null : createTestPayment(clientToken, savedCard ?? '');
  },
  isApplePayAvailable: async () => false,
  onClick: paymentSheet.ask,
  onGooglePay: async ({ clientToken }) => createTestPayment(clientToken, 'GOOGLE_PAY'),
  onApplePay: async ({ clientToken }) => createTestPayment(clientToken, 'APPLE_PAY'),
};
