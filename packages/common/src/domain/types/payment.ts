export interface ClientTokenResponse {
  /** Empty when there is none. */
  clientToken: string;
  paymentTokenTimestamp: string;
}

/** A payment method as the provider's module answers it. */
export interface NativePaymentMethod {
  /** "GOOGLE_PAY", "APPLE_PAY" or a saved card's type. */
  type: string;
  /** One-time reference. */
  nonce: string;
  /** For the provider's fraud checks. */
  deviceData: string;
}

export interface PaymentCustomer {
  firstName: string;
  lastName: string;
  emailAddress: string;
  phoneNumber: string;
}

export interface BraintreePayment {
  checkoutType: number;
  nonce: string;
  /** With two decimals. */
  amount: string;
  storeCard: boolean;
  paymentToken: string;
  /** Device data for the provider's fraud checks. */
  bTAFT: string;
}

export interface PaymentDetails {
  braintree?: BraintreePayment;
  zorDollar?: { cardNumber: string; amount: number };
  coupon?: { code: string };
}

/** The checkout request. */
export interface PaymentPayload {
  id: string;
  customer: PaymentCustomer;
  payment: PaymentDetails;
  addCutlery: boolean;
  /** "YYYY-MM-DDTHH:mm" in the restaurant's zone. */
  clientPickUpTime: string;
  async?: boolean;
}
