/*
 * Asks for an order's client token and sends its checkout, with or without the session's
 * authorization.
 */
import type { CheckoutResponse } from '../../domain/types/order';
import type { ClientTokenResponse, PaymentPayload } from '../../domain/types/payment';
import { customerRequest } from '../http/customerRequest';
import { httpClient, type HttpRequest, pathSegment } from '../http/httpClient';
import { recordAnswer } from '../http/recordAnswer';
import { authorization } from '../http/session';
import type { ClientTokenRequest } from './slice';

export const getClientToken = async (request: ClientTokenRequest) =>
  recordAnswer(
    await customerRequest<ClientTokenResponse>({
      method: 'GET',
      url: `orders/${pathSegment(request.orderId)}/accesstoken`,
      queryParams: { ...request },
    }),
  );

/**
 * Shared by guest and member payments, so either kind ends the other. It stays set after an
 * answer; aborting a finished request does nothing.
 */
let running: AbortController | undefined;

/** Only the newest checkout counts: it aborts the one still running. */
const placeOrder = async (payment: PaymentPayload, headers?: HttpRequest['headers']) => {
  // Must come before the new controller is stored, or this checkout would abort itself and leave
  // the earlier one running.
  running?.abort();
  running = new AbortController();
  const { data } = await httpClient<CheckoutResponse>({
    method: 'POST',
    url: `orders/${pathSegment(payment.id)}/async-checkout`,
    data: payment,
    headers,
    abortController: running,
    useFQDN: true,
  });
  // The inner call hands the answer back, so that its order is recorded as well.
  recordAnswer(recordAnswer(data).order);
  return data;
};

export const initPayment = (payment: PaymentPayload) => placeOrder(payment);

/**
 * The authorization is read when the payment starts, not when the module loads.
 */
export const initPaymentAuthorized = (payment: PaymentPayload) =>
  placeOrder(payment, authorization());
