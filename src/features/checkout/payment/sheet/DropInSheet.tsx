import type { OpenPaymentSheet } from '@zor/common/platform/payment';

/** Phones have the provider's own sheet. */
export const DropInSheet = (_: { sheet: OpenPaymentSheet }) => null;
