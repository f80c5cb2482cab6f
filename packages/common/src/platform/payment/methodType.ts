/** A way to pay as the provider describes it. */
export interface ProviderMethod {
  type: string;
  nonce: string;
  deviceData?: string;
  details?: { cardType?: string };
}

const wallets: Partial<Record<string, string>> = {
  ApplePayCard: 'APPLE_PAY',
  AndroidPayCard: 'GOOGLE_PAY',
};

/** Wallets and kinds of card under the names that the app knows. */
export const methodTypeOf = ({ type, details }: ProviderMethod) =>
  wallets[type] ?? (details?.cardType ?? type).toUpperCase();
