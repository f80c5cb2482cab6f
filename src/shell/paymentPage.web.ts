import { lazyPart } from '../navigation/lazyPart';

const load = async () =>
  (await import('../features/checkout/payment/page/PaymentPage')).PaymentPage;

/** At /pay neither the app nor an outside service starts. */
export const PaymentPage = globalThis.location?.pathname.endsWith('/pay')
  ? lazyPart(load)
  : undefined;
