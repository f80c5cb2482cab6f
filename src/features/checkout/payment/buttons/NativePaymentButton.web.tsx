import type { NativePaymentButtonProps } from './NativePaymentButton';

/** In browsers the provider's form offers the wallets. */
export const NativePaymentButton = (_: NativePaymentButtonProps) => null;
