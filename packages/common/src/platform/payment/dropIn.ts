/*
 * Turns a payment request into the options of the browser form and creates that form. The library
 * comes in by dynamic import when it is first needed, and each wallet's section is spread into the
 * options only if its merchant id is filled in.
 */
import type { PaymentSheetRequest } from './types';

/** The provider's payment form for browsers. */
export type { Dropin } from 'braintree-web-drop-in';

/**
 * A falsy `googleMerchantId` is returned as it is, and spreading it adds no keys, so the form gets
 * no Google Pay section. The `googlePay` flag of the request isn't read here.
 */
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

/**
 * Works like `googlePay` above. The identifier only decides whether the section exists; it isn't
 * passed on itself.
 */
const applePay = ({ merchantIdentifier, merchantName, orderTotal }: PaymentSheetRequest) =>
  merchantIdentifier && {
    applePay: {
      displayName: merchantName,
      paymentRequest: { total: { label: merchantName, amount: orderTotal } },
    },
  };

/** Large, and of no use where nobody pays. */
export const loadDropIn = () => import('braintree-web-drop-in');

/** Draws the form into an empty element. */
export const openDropIn = async (container: HTMLElement, request: PaymentSheetRequest) =>
  (await loadDropIn()).create({
    container,
    authorization: request.clientToken,
    dataCollector: true,
    threeDSecure: !!request.threeDSecure,
    ...(request.card === false && { card: false }),
    ...googlePay(request),
    ...applePay(request),
  });
