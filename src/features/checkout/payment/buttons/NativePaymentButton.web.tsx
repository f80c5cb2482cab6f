import type { NativePaymentButtonProps } from './nativePaymentButtonProps';

/** In browsers the provider's form offers the wallets. */
export const NativePaymentButton = (_: NativePaymentButtonProps) => null;
