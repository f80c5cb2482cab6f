import type { NativePaymentMethod } from '../../domain/types/payment';

interface TokenRequest {
  /** From the back end, for one order. */
  clientToken: string;
}

export interface SummaryLine {
  title: string;
  value: string;
}

interface WalletRequest extends TokenRequest {
  /** With two decimals. */
  orderTotal: string;
  currencyCode: string;
  countryCode: string;
  merchantName: string;
}

export interface GooglePayRequest extends WalletRequest {
  googlePay: boolean;
  googleMerchantId: string;
}

export interface ApplePayRequest extends WalletRequest {
  items: SummaryLine[];
  merchantIdentifier: string;
}

/** The card holder as the bank's own check wants it. */
export interface ThreeDSecureCheck {
  amount: string;
  email: string;
  mobilePhoneNumber: string;
  challengeRequested: boolean;
  billingAddress: {
    givenName: string;
    surname: string;
    phoneNumber: string;
    streetAddress?: string;
    postalCode?: string;
  };
}

export interface PaymentSheetRequest extends GooglePayRequest, ApplePayRequest {
  threeDSecure?: ThreeDSecureCheck;
  /** False where only a wallet is asked for. */
  card?: boolean;
}

type WalletAnswer = Pick<NativePaymentMethod, 'nonce' | 'deviceData'>;

/** The payment provider on this device. A closed sheet counts as a failure. */
export interface PaymentModule {
  /** The customer's saved method, if there is one. */
  checkLastPayment: (request: TokenRequest) => Promise<NativePaymentMethod | null | undefined>;
  isApplePayAvailable: () => Promise<boolean>;
  /** Shows the sheet with all ways to pay. */
  onClick: (request: PaymentSheetRequest) => Promise<NativePaymentMethod>;
  onGooglePay: (request: GooglePayRequest) => Promise<WalletAnswer>;
  onApplePay: (request: ApplePayRequest) => Promise<WalletAnswer>;
}
