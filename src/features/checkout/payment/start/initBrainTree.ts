import type { NativePaymentMethod } from '@zor/common/domain/types/payment';
import { AppSettings } from '@zor/common/platform/config';
import {
  RNBrainTreeModule,
  type SummaryLine,
  type ThreeDSecureCheck,
} from '@zor/common/platform/payment';

/** What the customer sees of the payment while choosing a card or wallet. */
interface NativePaymentRequest {
  merchantName: string;
  clientToken: string;
  items: SummaryLine[];
  /** With two decimals. */
  orderTotal: string;
  currency: string;
  /** The customer chose to pay with the saved method. */
  isExistingPayMethod: boolean;
  existingPayType?: NativePaymentMethod;
  threeDSecure?: ThreeDSecureCheck;
}

export const GOOGLE_PAY = 'GOOGLE_PAY';
export const APPLE_PAY = 'APPLE_PAY';

export const isWallet = (method?: NativePaymentMethod) =>
  method?.type === GOOGLE_PAY || method?.type === APPLE_PAY;

async function askForMethod(request: NativePaymentRequest): Promise<NativePaymentMethod | null> {
  const { clientToken, orderTotal, items, merchantName, existingPayType: saved } = request;
  const wallet = {
    clientToken,
    orderTotal,
    currencyCode: request.currency,
    countryCode: AppSettings.version,
    merchantName,
  };
  const google = { ...wallet, googlePay: true, googleMerchantId: AppSettings.googleMerchantId };
  const apple = { ...wallet, items, merchantIdentifier: AppSettings.appleMerchantId };

  if (!saved || !request.isExistingPayMethod) {
    const { threeDSecure } = request;
    return RNBrainTreeModule.onClick({
      ...google,
      ...apple,
      ...(threeDSecure && { threeDSecure }),
    });
  }
  if (saved.type === GOOGLE_PAY) {
    return { ...(await RNBrainTreeModule.onGooglePay(google)), type: GOOGLE_PAY };
  }
  if (saved.type === APPLE_PAY) {
    return { ...(await RNBrainTreeModule.onApplePay(apple)), type: APPLE_PAY };
  }
  return saved;
}

/** The card or wallet that the customer chooses; none when the sheet is closed. */
export async function initBrainTree(request: NativePaymentRequest) {
  try {
    const method = await askForMethod(request);
    return method?.nonce ? method : undefined;
  } catch {
    // A closed sheet comes back like a fault: nothing is paid, the screen stays.
    return undefined;
  }
}
