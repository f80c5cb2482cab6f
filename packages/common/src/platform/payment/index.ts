import { createPaymentModule } from './createPaymentModule';
import { checkLastPayment } from './lastPayment';
import { paymentSheet } from './paymentSheet';
import type { PaymentModule } from './types';

export { createTestPayment, isLocalToken } from './localPayments';
export { type OpenPaymentSheet, paymentSheet } from './paymentSheet';
export type * from './types';

const { ask } = paymentSheet;

/** The provider's form offers all ways to pay; phones show it in a web view. */
const dropInPayments: PaymentModule = {
  checkLastPayment,
  isApplePayAvailable: async () => false,
  onClick: ask,
  onGooglePay: async (request) =>
    ask({ ...request, card: false, items: [], merchantIdentifier: '' }),
  onApplePay: async (request) =>
    ask({ ...request, card: false, googlePay: false, googleMerchantId: '' }),
};

export const RNBrainTreeModule = createPaymentModule(dropInPayments);
