/*
 * Sends real requests through `httpClient` to a small server on this machine, so headers, bodies
 * and broken connections pass over a socket. A test sets `answer`, which the server looks up at
 * each request, and then checks the data or what `failureOf` caught. The hosts and the time limit
 * in `RuntimeConfig` are shared by the tests, so a test that changes one must put it back.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { RuntimeConfig } from '../../platform/config';
import { getAWSToken } from '../../platform/firewallToken';
import { httpClient, type HttpRequest, pathSegment } from './httpClient';

jest.mock('../../platform/firewallToken', () => ({ getAWSToken: jest.fn() }));

type Headers = Record<string, string>;
type Answer = (request: IncomingMessage, response: ServerResponse) => void;

/**
 * The wrapper defers reading `answer`: it is declared below, so naming it directly here would
 * throw, and a later assignment would go unnoticed.
 */
const server = createServer((request, response) => answer(request, response));
let answer: Answer;

const reply =
  (status: number, body: unknown): Answer =>
  (_, response) =>
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body));

const echoHeaders: Answer = (request, response) => reply(200, request.headers)(request, response);

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the address can be read only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  Object.assign(RuntimeConfig.api, { host, fqdn: `${host}/fq` });
});
afterAll(() => {
  // `close` stops new connections but waits for those still in use, which could hold up the end of
  // the run.
  server.closeAllConnections();
  server.close();
});

/**
 * Turns a rejection into a value that can be inspected. A request that succeeds gives undefined,
 * which then fails the match.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (failure) => failure,
  );

describe('headers', () => {
  beforeEach(() => {
    answer = echoHeaders;
  });

  it("puts the common headers over the caller's", async () => {
    const { data } = await httpClient({
      method: 'GET',
      url: 'user',
      headers: { Authorization: 'at-1', 'x-zor-session-id': 'forged' },
    });
    // Node gives the names of incoming headers in lower case. 'forged' is lost because the common
    // headers are spread after the caller's.
    expect(data).toMatchObject({
      authorization: 'at-1',
      'x-zor-session-id': RuntimeConfig.sessionId,
      'x-zor-platform-type': 'android 34',
      'x-zor-app-version': '1.2.3.151',
      'x-amz-user-agent': 'Android test device',
    });
  });

  it('shows the firewall its token, when there is one', async () => {
    const cookieSent = async (token: string, useFQDN: boolean) => {
      jest.mocked(getAWSToken).mockResolvedValue({ token });
      const { data } = await httpClient<Headers>({ method: 'POST', url: 'auth/signin', useFQDN });
      return data.cookie;
    };
    expect(await cookieSent('waf-1', true)).toBe('aws-waf-token=waf-1');
    expect(await cookieSent('waf-1', false)).toBeUndefined();
    expect(await cookieSent('', true)).toBeUndefined();
  });
});

// Empty text and text that is no JSON come through unchanged, while a null in a list is dropped:
// [null,1] is read as [1].
it.each([
  ['', ''],
  ['<html>', '<html>'],
  ['{"name":null,"items":[null,1]}', { items: [1] }],
])('reads the answer "%s"', async (text, data) => {
  answer = (_, response) => response.end(text);
  expect(await httpClient({ method: 'GET', url: 'store' })).toMatchObject({ status: 200, data });
});

it('sends what a query holds, and a body as JSON', async () => {
  answer = (request, response) =>
    reply(200, [request.url, request.headers['content-type']])(request, response);
  const sent = async (request: Pick<HttpRequest, 'queryParams' | 'data'>) =>
    (await httpClient({ method: 'POST', url: 'orders', ...request })).data;
  // The null is left out but the false is sent, so a value must not be dropped just for being
  // falsy.
  const queryParams = { none: null, no: false, town: 'St Kilda & é' };
  expect(await sent({ queryParams })).toEqual(['/orders?no=false&town=St%20Kilda%20%26%20%C3%A9']);
  expect(await sent({ data: {} })).toEqual(['/orders', 'application/json']);
});

describe('failures', () => {
  it('describes an error answer, reads texts back and hides secrets', async () => {
    // Text is parsed only if it starts with a bracket or brace: `detail` becomes a record and the
    // "[1]" inside it a list, whereas "5" stays text.
    answer = reply(404, { message: 'Gone', detail: '{"id":"[1]"}', count: '5' });
    const failure = await failureOf(
      httpClient({
        method: 'POST',
        url: 'auth/signin',
        data: { username: 'ann', password: 'Passw0rd1', nested: [{ paymentToken: 'pt' }] },
      }),
    );
    expect(failure).toMatchObject({
      fullURL: `${RuntimeConfig.api.host}/auth/signin`,
      code: 404,
      status: 404,
      isTimeout: false,
      response: { statusCode: 404, data: { message: 'Gone', detail: { id: [1] }, count: '5' } },
      request: { data: { username: 'ann', password: '***', nested: [{ paymentToken: '***' }] } },
    });
    // Searches the whole failure, since the match above would not notice a password in a field it
    // does not name.
    expect(JSON.stringify(failure)).not.toContain('Passw0rd1');
  });

  it('tells time-out, lost connection and cancellation apart', async () => {
    // Leaves the request open, so that the limit of 30 ms set below is what ends it.
    answer = () => {};
    RuntimeConfig.api.timeout = 30;
    const late = await failureOf(httpClient({ method: 'GET', url: 'store' }));
    RuntimeConfig.api.timeout = 60000;
    expect(late).toMatchObject({ code: 'ECONNABORTED', isTimeout: true });

    const abortController = new AbortController();
    const running = failureOf(httpClient({ method: 'GET', url: 'store', abortController }));
    // The delay lets the request get under way; aborting before it is sent is tested separately.
    setTimeout(() => abortController.abort(), 10);
    const canceled = await running;
    expect(canceled).toMatchObject({ message: 'canceled', isTimeout: false });
    expect(canceled.code).toBeUndefined();

    const hangUp: Answer = (request) => request.destroy();
    const breakOff: Answer = (_, response) => {
      // Announces nine bytes, sends one and then cuts the connection: a status of 200 has arrived,
      // yet the incomplete body must count as a lost connection.
      response.writeHead(200, { 'Content-Length': 9 }).write('{');
      setTimeout(() => response.destroy(), 10);
    };
    for (answer of [hangUp, breakOff]) {
      const lost = await failureOf(httpClient({ method: 'GET', url: 'store' }));
      expect(lost).toMatchObject({ message: 'Network Error', isTimeout: false });
      expect(lost.code).toBeUndefined();
    }
  });

  it('does not send what was canceled before', async () => {
    answer = jest.fn(reply(200, {}));
    const abortController = new AbortController();
    const canceled = failureOf(httpClient({ method: 'POST', url: 'orders', abortController }));
    // Runs before `httpClient` has got past waiting for its common headers, so the transport has
    // not been called yet.
    abortController.abort();
    expect(await canceled).toMatchObject({ message: 'canceled' });
    // Gives an order sent by mistake the time to arrive before the requests are counted.
    await httpClient({ method: 'GET', url: 'store' });
    expect(answer).toHaveBeenCalledTimes(1);
  });

  it('keeps a refused session in the form that the token refresh needs', async () => {
    answer = reply(401, { message: 'No' });
    const request = { method: 'GET', url: 'user' } as const;
    expect(await failureOf(httpClient(request))).toMatchObject({ code: 401 });
    // Even an empty Authorization header marks a request as made for a session, because
    // `toFailure` compares with undefined. Without the header, a 401 is an ordinary failure with a
    // `code`.
    expect(
      await failureOf(httpClient({ ...request, headers: { Authorization: '' } })),
    ).toMatchObject({ response: { status: 401, data: { message: 'No' } } });
  });
});

it.each(['..', '../user', '%2e%2e/user'])('keeps "%s" within its piece of a path', (id) => {
  // `URL` resolves ".." and its encoded form, which would shorten the path. "../user" becomes
  // "%252E%252E%2Fuser" and stays one piece, so splitting gives four parts: the empty one before
  // the first slash, "prod", "orders" and the id.
  const { pathname } = new URL(`https://host/prod/orders/${pathSegment(id)}`);
  expect(pathname.split('/')).toHaveLength(4);
  expect(pathSegment('0b6e1f6e-6f0c')).toBe('0b6e1f6e-6f0c');
});
