import { lazy } from 'react';

const load = async () => ({
  default: (await import('../features/checkout/payment/page/PaymentPage')).PaymentPage,
});

/** At /pay neither the app nor an outside service starts. */
export const PaymentPage = globalThis.location?.pathname.endsWith('/pay') ? lazy(load) : undefined;
