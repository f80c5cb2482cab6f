import type { PaymentSheetRequest, ThreeDSecureCheck } from './types';

const SCRIPT = 'https://js.braintreegateway.com/web/dropin/1.44.1/js/dropin.min.js';

/** The provider's payment form for browsers. */
export interface DropIn {
  isPaymentMethodRequestable: () => boolean;
  requestPaymentMethod: (options?: {
    threeDSecure: ThreeDSecureCheck;
  }) => Promise<{ type: string; nonce: string; deviceData?: string }>;
  on: (
    event: 'paymentMethodRequestable' | 'noPaymentMethodRequestable',
    handler: () => void,
  ) => void;
  teardown: () => Promise<void>;
}

interface DropInScript {
  create: (options: Record<string, unknown>) => Promise<DropIn>;
}

declare global {
  interface Window {
    braintree?: { dropin: DropInScript };
  }
}

let loading: Promise<DropInScript> | undefined;

const loadScript = () =>
  new Promise<DropInScript>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = SCRIPT;
    script.onload = () =>
      window.braintree
        ? resolve(window.braintree.dropin)
        : reject(new Error('The payment form did not start'));
    script.onerror = () => reject(new Error('The payment form could not be loaded'));
    document.head.append(script);
  });

/** Loaded once; after a failure the next sheet tries again. */
const loadDropIn = () => {
  loading ??= loadScript().catch((error: unknown) => {
    loading = undefined;
    throw error;
  });
  return loading;
};

const googlePay = ({ googleMerchantId, ...request }: PaymentSheetRequest) =>
  googleMerchantId && {
    googlePay: {
      googlePayVersion: 2,
      merchantId: googleMerchantId,
      transactionInfo: {
        totalPriceStatus: 'FINAL',
        totalPrice: request.orderTotal,
        currencyCode: request.currencyCode,
        countryCode: request.countryCode,
      },
    },
  };

const applePay = ({ merchantIdentifier, merchantName, orderTotal }: PaymentSheetRequest) =>
  merchantIdentifier && {
    applePay: {
      displayName: merchantName,
      paymentRequest: { total: { label: merchantName, amount: orderTotal } },
    },
  };

/** Draws the form into an empty element. */
export const openDropIn = async (container: HTMLElement, request: PaymentSheetRequest) =>
  (await loadDropIn()).create({
    container,
    authorization: request.clientToken,
    dataCollector: true,
    threeDSecure: !!request.threeDSecure,
    ...googlePay(request),
    ...applePay(request),
  });
