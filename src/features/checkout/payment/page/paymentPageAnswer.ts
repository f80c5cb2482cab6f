import type { NativePaymentMethod } from '@zor/common/domain/types/payment';

/** What the payment page tells the app around it. Later pages meet older apps, which know only these. */
export interface PaymentPageAnswer {
  isDrawn?: boolean;
  isClosed?: boolean;
  method?: NativePaymentMethod;
}
