import { NativeModules } from 'react-native';

import { createPaymentModule } from './createPaymentModule';
import type { PaymentModule } from './types';

export { createTestPayment, isLocalToken } from './localPayments';
export { type OpenPaymentSheet, paymentSheet } from './paymentSheet';
export type * from './types';

const missing = async (): Promise<never> => {
  throw new Error('This build holds no payment module');
};
const noModule: PaymentModule = {
  checkLastPayment: missing,
  isApplePayAvailable: missing,
  onClick: missing,
  onGooglePay: missing,
  onApplePay: missing,
};

/** The app's own native module around the provider's SDK. */
export const RNBrainTreeModule = createPaymentModule(NativeModules.RNBrainTreeModule ?? noModule);
