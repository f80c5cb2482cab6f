import { absentNull } from '../../domain/absentNull';
import { RuntimeConfig } from '../../platform/config';
import { toFailure } from './httpError';
import { canceledCode } from './httpStatus';
import type { TransportAnswer, TransportRequest } from './transportTypes';

type Send = <Body>(request: TransportRequest) => Promise<TransportAnswer<Body>>;

const withQuery = ({ url, queryParams = {} }: TransportRequest) => {
  const query = Object.entries(queryParams)
    .flatMap(([key, value]) => (value == null ? [] : `${key}=${encodeURIComponent(value)}`))
    .join('&');
  return query ? `${url}?${query}` : url;
};

/** An answer that is not JSON stays text. */
const parse = (text: string) => {
  try {
    return JSON.parse(text, absentNull);
  } catch {
    return text;
  }
};

/**
 * Not with `fetch`: on Android it never ends when the connection breaks within an answer. The
 * platform's own cookies stay out: they would replace the firewall's.
 */
const send: Send = (request) =>
  new Promise((resolve, reject) => {
    const { method, headers, data, abortController, isWanted } = request;
    const { timeout } = RuntimeConfig.api;
    const fail = (message: string, answer?: TransportAnswer<unknown>) =>
      reject(toFailure(request, message, answer));
    if (abortController?.signal.aborted || isWanted?.() === false) return fail(canceledCode);

    const exchange = new XMLHttpRequest();
    exchange.open(method, withQuery(request));
    exchange.withCredentials = false;
    exchange.timeout = timeout;
    const allHeaders = {
      Accept: 'application/json, text/plain, */*',
      ...(data ? { 'Content-Type': 'application/json' } : undefined),
      ...headers,
    };
    Object.entries(allHeaders).forEach(([name, value]) => exchange.setRequestHeader(name, value));

    exchange.onload = () => {
      const { status, statusText, responseText } = exchange;
      const answer = { status, statusText, data: parse(responseText) };
      if (status >= 200 && status < 300) resolve(answer);
      else fail(`Request failed with status code ${status}`, answer);
    };
    exchange.onerror = () => fail('Network Error');
    exchange.onabort = () => fail('Request aborted');
    exchange.ontimeout = () => fail(`timeout of ${timeout}ms exceeded`);
    abortController?.signal.addEventListener('abort', () => {
      fail(canceledCode);
      exchange.abort();
    });
    exchange.send(data ? JSON.stringify(data) : undefined);
  });

let carry = send;

/** Carries every request of the app, with or without the back end's headers. */
export const transport: Send = (request) => carry(request);

/** Puts a step around the sending of every request. Gives a function that takes it out again. */
export const intercept = (wrap: (send: Send) => Send) => {
  carry = wrap(send);
  return () => {
    carry = send;
  };
};
