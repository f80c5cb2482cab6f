import type { CheckoutResponse } from '../../domain/types/order';
import type { ClientTokenResponse, PaymentPayload } from '../../domain/types/payment';
import { operatingSystem } from '../../platform/operatingSystem';
import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '../../platform/storage';
import { customerRequest } from '../http/customerRequest';
import { httpClient, type HttpRequest, pathSegment } from '../http/httpClient';
import { createLatestRequest } from '../http/latestRequest';
import { recordAnswer } from '../http/recordAnswer';
import { authorization } from '../http/session';
import type { ClientTokenRequest } from './slice';

const IN_PROGRESS_KEY = 'isPaymentInProgressLocalStorageKey';
// A browser page can be closed in the middle of a payment, so only there the order is noted down.
const isWeb = () => operatingSystem.name === 'web';

export const getOrderIdInProgressValueFromLocalStorage = async () =>
  isWeb() ? await getValueFromAsyncStorage(IN_PROGRESS_KEY) : null;

export const removeOrderIsInProgressValueFromLocalStorage = async () => {
  if (isWeb()) await deleteValueFromAsyncStorage(IN_PROGRESS_KEY);
};

export const getClientToken = async (request: ClientTokenRequest) =>
  recordAnswer(
    await customerRequest<ClientTokenResponse>({
      method: 'GET',
      url: `orders/${pathSegment(request.orderId)}/accesstoken`,
      queryParams: { ...request },
    }),
  );

const checkout = createLatestRequest();

/** The note about the order stays when the checkout fails. */
const placeOrder = async (payment: PaymentPayload, headers?: HttpRequest['headers']) => {
  if (isWeb()) await saveValueInAsyncStorage(IN_PROGRESS_KEY, payment.id);
  const { data } = await checkout.send((abortController) =>
    httpClient<CheckoutResponse>({
      method: 'POST',
      url: `orders/${pathSegment(payment.id)}/async-checkout`,
      data: payment,
      headers,
      abortController,
      useFQDN: true,
    }),
  );
  recordAnswer(recordAnswer(data).order);
  await removeOrderIsInProgressValueFromLocalStorage();
  return data;
};

export const initPayment = (payment: PaymentPayload) => placeOrder(payment);

export const initPaymentAuthorized = (payment: PaymentPayload) =>
  placeOrder(payment, { 'Content-Type': 'application/json', ...authorization() });
