import { createPaymentModule } from './createPaymentModule';
import { paymentSheet } from './paymentSheet';
import type { PaymentModule } from './types';

export { createTestPayment, isLocalToken } from './localPayments';
export { type OpenPaymentSheet, paymentSheet } from './paymentSheet';
export type * from './types';

const { ask } = paymentSheet;

/** The provider's form for browsers offers wallets and saved methods itself. */
const dropInPayments: PaymentModule = {
  checkLastPayment: async () => null,
  isApplePayAvailable: async () => false,
  onClick: ask,
  onGooglePay: async (request) => ask({ ...request, items: [], merchantIdentifier: '' }),
  onApplePay: async (request) => ask({ ...request, googlePay: false, googleMerchantId: '' }),
};

export const RNBrainTreeModule = createPaymentModule(dropInPayments);
