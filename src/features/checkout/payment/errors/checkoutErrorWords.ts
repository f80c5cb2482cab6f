/*
 * Turns a checkout error and an order error into a title, message and button, or into nothing. The
 * checks run from general to particular: an unexpected failure, then an expired order, then the
 * server's own words.
 */
import type { CheckoutState } from '@zor/common/data/checkout/slice';
import { getStatusCode } from '@zor/common/data/http/httpStatus';
import {
  checkIfOrderNotFoundError,
  isCheckoutInProgressError,
} from '@zor/common/domain/order/openOrder';
import { type ApiErrorResponse, HTTPStatusCode } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';

export const isUnexpectedError = (hasUnexpectedError: boolean, error?: ApiErrorResponse | null) =>
  hasUnexpectedError || getStatusCode(error?.statusCode) >= HTTPStatusCode.UNEXPECTEDERROR;

interface Words {
  title: string;
  message?: string;
  button: string;
}

/** What the customer is told about a checkout that failed; nothing while there is no need. */
export function checkoutErrorWords(
  { error, hasUnexpectedError }: Pick<CheckoutState, 'error' | 'hasUnexpectedError'>,
  orderError?: ApiErrorResponse | null,
): Words | undefined {
  const isInProgress = isCheckoutInProgressError(orderError ?? undefined);
  // An order error counts here just when it says that a checkout is in progress; any other one
  // alone gives no words.
  if (!error && !isInProgress) return undefined;
  const button = isInProgress
    ? t('CheckoutPayment:tryAgainButton')
    : t('CheckoutPayment:okGotItButton');
  if (isUnexpectedError(hasUnexpectedError, error)) {
    return {
      title: t('CheckoutPayment:unExpectedStatusTitle'),
      message: t('CheckoutPayment:unExpectedStatusMessage'),
      button,
    };
  }
  if (!isInProgress && checkIfOrderNotFoundError(error)) {
    return {
      title: t('CheckoutPayment:errorTitle'),
      message: t('CheckoutPayment:orderExpiredMessage'),
      button,
    };
  }
  // The progress message outranks the checkout error. In the tests, a declined payment plus a 421
  // order error gives the 421 message under the general title, since that error has no heading.
  const { heading, message } = (isInProgress ? orderError : error) ?? {};
  return {
    title: heading || t('CheckoutPayment:errorTitle'),
    message,
    button,
  };
}
