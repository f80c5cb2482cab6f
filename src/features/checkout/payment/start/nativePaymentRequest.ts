import type {
  NativePaymentMethod,
  PaymentCustomer,
  PaymentDetails,
  PaymentPayload,
} from '@zor/common/domain/types/payment';
import type { SummaryLine, ThreeDSecureCheck } from '@zor/common/platform/payment';

/** A payment that still lacks the customer's card or wallet. */
export interface NativePaymentRequest {
  merchantName: string;
  clientToken: string;
  items: SummaryLine[];
  /** With two decimals. */
  orderTotal: string;
  currency: string;
  customer: PaymentCustomer;
  orderId: string;
  /** The customer chose to pay with the saved method. */
  isExistingPayMethod: boolean;
  existingPayType?: NativePaymentMethod;
  isSavePayment: boolean;
  /** Loyalty dollars and the reward. */
  partPayment: PaymentDetails;
  includeCutlery: boolean;
  clientPickUpTime: string;
  threeDSecure?: ThreeDSecureCheck;
  analyticsPaymentType: (type: string) => void;
  initPayment: (payload: PaymentPayload) => void;
}
