import { buildServer, type LocalServer, type ServerOptions } from './index';

const ORIGIN = 'http://localhost:8081';
let server: LocalServer;
let address: string;

async function start(options?: ServerOptions): Promise<void> {
  server = buildServer(options);
  address = await server.listen();
}

afterEach(() => server.close());

async function call(method: string, path: string, body?: object, token?: string) {
  const response = await fetch(`${address}${path}`, {
    method,
    headers: {
      origin: ORIGIN,
      'x-zor-session-id': 'test',
      ...(body && { 'content-type': 'application/json' }),
      ...(token !== undefined && { authorization: token }),
    },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  return {
    status: response.status,
    headers: response.headers,
    body: text === '' ? undefined : JSON.parse(text),
  };
}

const signIn = async (username = 'ann@example.com') =>
  (await call('POST', '/fq/prod/auth/signin', { username, password: 'Passw0rd1' })).body;

const burrito = { id: 2002, quantity: 1, addModifiers: [501, 602], extraModifiers: [505] };
const meal = {
  id: 2301,
  quantity: 1,
  parts: [
    { id: 4001, quantity: 1 },
    { id: 4004, quantity: 1 },
  ],
};
const cola = { id: 2504, quantity: 2 };

const order = (details: object = {}) => ({
  storeId: 12,
  collectionType: 'PICKUP',
  pickUpTime: '1970-01-01T00:00:00Z',
  basketItems: [burrito, meal, cola],
  clientPlatformType: 'web',
  ...details,
});

interface Quoted {
  orderId: string;
  basket: { total: number };
  zorDollars: { applied: number | null };
}

/** Pays an order with exactly what it asks for, unless told otherwise. */
async function pay(
  { orderId, basket, zorDollars }: Quoted,
  token?: string,
  braintree: object = {},
  zorDollar: object | undefined = zorDollars.applied ? { amount: zorDollars.applied } : undefined,
) {
  const { body } = await call('GET', `/prod/orders/${orderId}/accesstoken`, undefined, token);
  const payment = {
    braintree: {
      nonce: 'nonce-1',
      amount: basket.total.toFixed(2),
      paymentToken: body.clientToken,
      storeCard: true,
      ...braintree,
    },
    zorDollar,
  };
  return call('POST', `/fq/prod/orders/${orderId}/async-checkout`, { payment }, token);
}

const progress = async (orderId: string) =>
  (await call('GET', `/prod/orders/${orderId}/status`)).body.orderProgressStatus.orderProgressCode;

describe('ordering', () => {
  beforeEach(async () => {
    await start();
    server.switches.set({ now: '2027-03-01T12:02:30+11:00' });
  });

  it('prices, takes the payment, cooks, and books the points', async () => {
    const { accessToken } = await signIn();
    const created = await call(
      'POST',
      '/prod/orders',
      order({ coupons: [{ code: 'ANN-5OFF' }], zorDollars: { amount: 5 } }),
      accessToken,
    );
    expect(created.body).toMatchObject({
      pickUpTime: '2027-03-01T12:17:00+11:00',
      zorDollars: { applied: 5, errors: [] },
      loyalty: { accruedPoints: 26, convertedDollars: 10, afterCheckoutDollarsBalance: 17.5 },
      basket: {
        basketValue: 36.5,
        totalExcl: 33.18,
        discountAmount: 5,
        subtotal: 24.09,
        salesTax: 2.41,
        total: 26.5,
        coupons: [{ code: 'ANN-5OFF', couponType: 'DISCOUNT', errors: [] }],
      },
    });

    const placed = await pay(created.body, accessToken);
    expect(placed.body).toMatchObject({
      order: { activeOrderUntil: '2027-03-01T13:17:00+11:00', channelId: 1 },
      store: { id: '12' },
      payment: [
        { type: 'BRAINTREE', amount: 26.5 },
        { type: 'ZORDOLLAR', amount: 5 },
      ],
    });
    expect((await pay(created.body, accessToken)).status).toBe(421);

    const { orderId } = created.body;
    const balance = async () =>
      (await call('GET', '/prod/user/loyalty', undefined, accessToken)).body;
    expect(await progress(orderId)).toBe('CREATED');
    expect(await balance()).toMatchObject({ actualPointsBalance: 80, actualDollarsBalance: 7.5 });

    server.switches.set({ now: '2027-03-01T12:03:00+11:00' });
    expect(await progress(orderId)).toBe('INPROGRESS');
    expect(await balance()).toMatchObject({ actualPointsBalance: 6, actualDollarsBalance: 17.5 });

    server.switches.set({ now: '2027-03-01T12:05:00+11:00' });
    expect(await progress(orderId)).toBe('READY');

    const list = await call('GET', '/prod/orders?offset=0&limit=10', undefined, accessToken);
    expect(list.body).toHaveLength(10);
    expect(list.body[0].order.orderId).toBe(orderId);
  });

  it.each([
    ['another amount', { amount: '1.00' }, undefined],
    ['a payment token of another order', { paymentToken: 'standin.other.1.none' }, undefined],
    ['a declined card', { nonce: 'nonce-declined' }, undefined],
    ['fewer ZOR dollars than the order takes', {}, { amount: 4 }],
  ])('refuses %s and leaves the order open', async (_, braintree, zorDollar) => {
    const { accessToken } = await signIn();
    const { body } = await call(
      'POST',
      '/prod/orders',
      order({ zorDollars: { amount: 5 } }),
      accessToken,
    );
    expect((await pay(body, accessToken, braintree, zorDollar)).status).toBe(400);
    expect((await pay(body, accessToken)).status).toBe(200);
  });

  it('sets aside what a restaurant does not sell, and takes no money for it', async () => {
    const flatWhite = { id: 1701, quantity: 1, addModifiers: [703] };
    const { body } = await call(
      'POST',
      '/prod/orders',
      order({ storeId: 6, basketItems: [cola, flatWhite] }),
    );
    expect(body.basket.total).toBe(9);
    expect(body.basket.storeInvalidProducts).toMatchObject([
      { id: 1701, addModifiers: [{ name: 'Oat' }] },
    ]);
    expect((await pay(body)).status).toBe(400);
  });

  it('names a choice that is sold out, and takes no money for it', async () => {
    const coffee = { id: 1701, quantity: 1, addModifiers: [703], removeModifiers: [721] };
    const { body } = await call('POST', '/prod/orders', order({ basketItems: [cola, coffee] }));
    expect(body.basket.storeInvalidProducts).toEqual([]);
    server.switches.set({ unsellable: [703, 721] });
    expect((await pay(body)).status).toBe(400);
    const { body: changed } = await call(
      'PATCH',
      `/prod/orders/${body.orderId}`,
      order({ basketItems: [cola, coffee] }),
    );
    expect(changed.basket.basketItems).toMatchObject([{ id: cola.id }]);
    expect(changed.basket.storeInvalidProducts).toMatchObject([
      {
        id: 1701,
        addModifiers: [{ name: 'Oat', isValid: false }],
        removeModifiers: [{ name: 'Chocolate Dust', isValid: true }],
      },
    ]);
  });

  it('refuses old rewards, too many dollars and small deliveries without losing the order', async () => {
    const { accessToken } = await signIn();
    const { body } = await call(
      'POST',
      '/prod/orders',
      order({
        collectionType: 'DELIVERY',
        basketItems: [cola],
        delivery: { dropoffAddress: { googlePlaceId: 'addr-12' }, tip: 2 },
        coupons: [{ code: 'ANN-OLD' }, { code: 'ANN-20OFF' }],
        zorDollars: { amount: 100 },
      }),
      accessToken,
    );
    expect(body).toMatchObject({
      errors: [{ error: 'MIN_ORDER' }],
      delivery: { fee: 4.99, tip: 2 },
      zorDollars: { applied: null, errors: [{}] },
      basket: { total: -6.01, salesTax: 0, coupons: [{ errors: [{}] }, { errors: [] }] },
    });
  });

  it('gives a free coffee to the member who earned it', async () => {
    const { accessToken } = await signIn();
    server.switches.setMember('ann@example.com', { freeCups: 1 });
    const basketItems = [
      { id: 1702, quantity: 1 },
      { id: 1701, quantity: 2, addModifiers: [703] },
    ];
    const { body } = await call('POST', '/prod/orders', order({ basketItems }), accessToken);
    expect(body.basket).toMatchObject({
      discountAmount: 5.3,
      coupons: [{ code: 'FREE-COFFEE', couponType: 'FREE_ITEM_BY_SECTION_ID' }],
      coffeeLoyalty: { freeCup: { text: '1', enable: true } },
    });
  });

  it('hands a guest order over to the account, points included, once', async () => {
    const { body } = await call('POST', '/prod/orders', order());
    await pay(body);
    server.switches.set({ now: '2027-03-01T12:10:00+11:00' });
    const { accessToken } = await signIn('fresh@example.com');
    const add = () =>
      call(
        'POST',
        '/prod/orders/addtoaccount',
        { ordersWithLoyalty: [body.orderId], ordersToAssign: [] },
        accessToken,
      );
    expect((await add()).body).toEqual({
      loyaltyAwardedOrders: [body.orderId],
      assignedOrders: [],
    });
    expect((await add()).body.loyaltyAwardedOrders).toEqual([]);
    const balance = await call('GET', '/prod/user/loyalty', undefined, accessToken);
    expect(balance.body.actualPointsBalance).toBe(36);
  });

  it('returns what a failed order cost', async () => {
    const { accessToken } = await signIn();
    server.switches.set({ orderOutcome: 'failed' });
    const { body } = await call(
      'POST',
      '/prod/orders',
      order({ coupons: [{ code: 'ANN-5OFF' }], zorDollars: { amount: 5 } }),
      accessToken,
    );
    await pay(body, accessToken);
    server.switches.set({ now: '2027-03-01T12:03:00+11:00' });
    expect(await progress(body.orderId)).toBe('FAILED');
    const { body: user } = await call('GET', '/prod/user', undefined, accessToken);
    expect(user.loyalty).toMatchObject({ actualPointsBalance: 80, actualDollarsBalance: 12.5 });
    const rewards = await call('GET', '/prod/user/coupons', undefined, accessToken);
    expect(rewards.body).toHaveLength(3);
  });

  it('forgets an open order after an hour', async () => {
    const { body } = await call('POST', '/prod/orders', order());
    const change = () => call('PATCH', `/prod/orders/${body.orderId}`, order());
    expect((await change()).status).toBe(200);
    server.switches.set({ now: '2027-03-01T13:10:00+11:00' });
    expect((await change()).status).toBe(404);
  });

  it('sets aside what is not on the menu at the pickup time, as it was ordered', async () => {
    const hashBrown = { id: 1051, quantity: 1 };
    const at = (clock: string, basketItems: object[] = [hashBrown, cola]) =>
      order({
        storeId: 5,
        basketItems,
        pickUpTime: `2027-03-02T${clock}+11:00`,
      });
    const unsold = async (clock: string) => {
      const { body } = await call('POST', '/prod/orders', at(clock));
      return body.basket.storeInvalidProducts.map(({ id }: { id: number }) => id);
    };
    expect(await unsold('09:00:00')).toEqual([2504]);
    expect(await unsold('12:15:00')).toEqual([1051]);
    const { body } = await call('POST', '/prod/orders', at('09:00:00', [burrito]));
    expect(body.basket.storeInvalidProducts).toMatchObject([
      {
        id: 2002,
        price: 0,
        addModifiers: [{ id: 501, name: 'Guacamole' }, { id: 602 }],
        extraModifiers: [{ id: 505 }],
      },
    ]);
  });

  it('serves no table after the last order of the day', async () => {
    server.switches.set({ now: '2027-03-01T20:50:00+11:00' });
    const table = (storeId: number) =>
      call('POST', '/prod/orders', order({ storeId, collectionType: 'TABLE', tableNumber: '7' }));
    expect((await table(12)).status).toBe(200);
    expect((await table(5)).status).toBe(400);
  });

  it.each([
    ['an empty basket', order({ basketItems: [] })],
    ['an unknown restaurant', order({ storeId: 999 })],
    ['a quantity of nothing', order({ basketItems: [{ id: 2504, quantity: 0 }] })],
    ['a pickup in eight days', order({ pickUpTime: '2027-03-09T13:00:00+11:00' })],
    ['a restaurant that is never open', order({ storeId: 26 })],
    ['a delivery to nowhere', order({ collectionType: 'DELIVERY', delivery: null })],
    ['a delivery from the counter', order({ collectionType: 'DELIVERY', posMenuId: 121 })],
    ['a pickup from the delivery menu', order({ posMenuId: 124 })],
    ['a table without a number', order({ collectionType: 'TABLE' })],
    ['a drive-through in a mall', order({ collectionType: 'DRIVETHRU' })],
    ['a time gone by', order({ pickUpTime: '2027-03-01T11:00:00+11:00' })],
  ])('answers %s with a message', async (_, body) => {
    expect(await call('POST', '/prod/orders', body)).toMatchObject({
      status: 400,
      body: { message: expect.any(String) },
    });
  });
});

describe('sessions', () => {
  beforeEach(() => start());

  it('refreshes once: the second refresh of a burst is refused', async () => {
    const { accessToken, refreshToken } = await signIn();
    server.switches.expireTokens();
    expect((await call('GET', '/prod/user', undefined, accessToken)).status).toBe(401);

    const refresh = () => call('POST', '/prod/auth/refreshToken', { refreshToken });
    const answers = await Promise.all([refresh(), refresh()]);
    expect(answers.map(({ status }) => status).sort()).toEqual([200, 400]);
    const renewed = answers.find(({ status }) => status === 200)!.body;
    expect((await call('GET', '/prod/user', undefined, renewed.accessToken)).status).toBe(200);
  });

  it('asks for a one-time code, whose leading zero may be lost', async () => {
    server.switches.set({ code: '012345' });
    const { mfaToken, ...rest } = await signIn('otp@example.com');
    expect(rest).toEqual({});
    const verify = (code: string) =>
      call('POST', '/prod/auth/mfa/verify', { mfaToken, code, scope: 'login' });
    expect((await verify('123456')).status).toBe(400);
    expect((await verify('012345')).body.firstName).toBe('Otto');
    expect((await verify('012345')).status).toBe(400);

    const account = {
      emailAddress: 'new@example.com',
      mobileNumber: '+61 (491) 570-156',
      firstName: 'New',
      lastName: 'One',
      password: 'Passw0rd1',
      code: 12345,
      dateOfBirth: '31/12/1990',
    };
    const { accessToken } = (await call('POST', '/prod/auth/signup', account)).body;
    expect((await call('GET', '/prod/user', undefined, accessToken)).body).toMatchObject({
      dateOfBirth: '1990-12-31',
      phoneNumber: '+61491570156',
    });
    expect((await call('POST', '/prod/auth/signup', account)).status).toBe(400);
  });

  it('leads a social sign-in only to the app and the web build', async () => {
    const open = (page: string) =>
      fetch(`${address}/prod/auth/socialStart?redirect_uri=${page}&identity_provider=Google`, {
        redirect: 'manual',
      });
    expect((await open('http://localhost:8081@evil.example/')).status).toBe(400);
    const target = (await open(`${ORIGIN}/social`)).headers.get('location')!;
    expect(target).toMatch(/^http:\/\/localhost:8081\/social\?code=/);
    const token = new URL(target).searchParams.get('code');
    const exchange = () => call('POST', '/prod/auth/socialsignin', { token });
    expect((await exchange()).body).toMatchObject({ email: 'ann@example.com' });
    expect((await exchange()).status).toBe(400);
  });
});

describe('switches', () => {
  beforeEach(() => start());

  it('makes requests fail, readable by the web build', async () => {
    server.switches.addRule({ method: 'GET', path: '/store$', status: 503, times: 2 });
    for (const status of [503, 503, 200]) {
      const answer = await call('GET', '/prod/store');
      expect(answer.status).toBe(status);
      expect(answer.headers.get('access-control-allow-origin')).toBe(ORIGIN);
    }
  });

  it('loses the answer of a payment that took effect', async () => {
    const { body } = await call('POST', '/prod/orders', order());
    server.switches.addRule({ path: 'async-checkout', drop: true, after: true });
    await expect(pay(body)).rejects.toThrow();
    expect(await progress(body.orderId)).toBe('CREATED');
    expect((await pay(body)).status).toBe(421);
  });

  it('drops a request before it takes effect', async () => {
    const { accessToken } = await signIn();
    server.switches.addRule({ path: '/user', drop: true });
    const rename = () =>
      call('PATCH', '/prod/user', { firstName: 'Anna', lastName: 'Lee' }, accessToken);
    await expect(rename()).rejects.toThrow();
    const name = async () =>
      (await call('GET', '/prod/user', undefined, accessToken)).body.firstName;
    expect(await name()).toBe('Ann');
    await rename();
    expect(await name()).toBe('Anna');

    server.switches.reset();
    const { accessToken: renewed } = await signIn();
    expect((await call('GET', '/prod/user', undefined, renewed)).body.firstName).toBe('Ann');
  });

  it('writes null for what is absent', async () => {
    server.switches.set({ nulls: true });
    const { body } = await call('GET', '/prod/menu/1/12');
    expect(body.sections.at(-1)).toBeNull();
    expect(body.sections[0].subSections[0]).toHaveProperty('multiPart', null);
  });

  it('refuses bad input with a message and goes on', async () => {
    for (const [path, body] of [
      ['/standin/settings', { spede: 2 }],
      ['/standin/settings', { now: 'noon' }],
      ['/prod/favourites/%zz', {}],
    ] as const) {
      const answer = await call('PATCH', path, body);
      expect(answer).toMatchObject({ status: 400, body: { message: expect.any(String) } });
      expect(answer.headers.get('access-control-allow-origin')).toBe(ORIGIN);
    }
    expect((await call('GET', '/nowhere')).status).toBe(404);
  });
});

it('adds the tax and the tip to American prices', async () => {
  await start({ region: 'US' });
  server.switches.set({ now: '2027-03-01T12:00:00-08:00' });
  const { body } = await call(
    'POST',
    '/prod/orders',
    order({
      storeId: 101,
      collectionType: 'DELIVERY',
      delivery: { dropoffAddress: { googlePlaceId: 'addr-101' }, tip: 3 },
    }),
  );
  expect(body.basket).toMatchObject({ subtotal: 41.49, salesTax: 3.68, total: 48.17 });
});
