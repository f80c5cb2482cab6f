import type { NativePaymentMethod } from '@zor/common/domain/types/payment';

/** What the payment page tells the app around it; without a method the customer has closed it. */
export interface PaymentPageAnswer {
  method?: NativePaymentMethod;
}
