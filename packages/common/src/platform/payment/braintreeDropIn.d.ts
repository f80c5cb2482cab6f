/**
 * Types the part of the drop-in library that the app calls: `create` resolves to a form, which is
 * then asked for a payment method. These are declarations only, so a library call that isn't
 * listed here fails the type check.
 */
declare module 'braintree-web-drop-in' {
  /** The form as far as we use it. */
  export interface Dropin {
    isPaymentMethodRequestable: () => boolean;
    requestPaymentMethod: (options?: {
      threeDSecure: object;
    }) => Promise<import('./methodType').ProviderMethod>;
    on: (
      event: 'paymentMethodRequestable' | 'noPaymentMethodRequestable',
      handler: () => void,
    ) => void;
    teardown: () => Promise<void>;
  }

  export function create(options: Record<string, unknown>): Promise<Dropin>;
}
