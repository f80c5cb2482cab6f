/*
 * Routes payment requests by their client token: those of the local back end go to
 * `localPayments`, the others to the given provider. The choice is made anew for each request, so
 * one module serves both kinds of order.
 */
import { isLocalToken, localPayments } from './localPayments';
import type { PaymentModule } from './types';

/** The provider's module, except for orders of the local back end. */
export const createPaymentModule = (provider: PaymentModule): PaymentModule => {
  const moduleFor = ({ clientToken }: { clientToken: string }) =>
    isLocalToken(clientToken) ? localPayments : provider;
  return {
    checkLastPayment: async (request) => moduleFor(request).checkLastPayment(request),
    // Takes no request and so has no token to choose by; the provider answers whatever order
    // follows.
    isApplePayAvailable: async () => provider.isApplePayAvailable(),
    onClick: async (request) => moduleFor(request).onClick(request),
    onGooglePay: async (request) => moduleFor(request).onGooglePay(request),
    onApplePay: async (request) => moduleFor(request).onApplePay(request),
  };
};
