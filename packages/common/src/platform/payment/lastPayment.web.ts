import type { PaymentModule } from './types';

/** In browsers the provider's form offers the saved methods itself. */
export const checkLastPayment: PaymentModule['checkLastPayment'] = async () => null;
