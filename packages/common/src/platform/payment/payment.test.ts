/*
 * Checks that orders are routed by their token, that a sheet settles only its own request, and how
 * the saved method is looked up. `payments` wraps a provider whose payment answers are all the
 * same object, `real`, so an identity check shows who answered. The payment sheet is shared by the
 * tests, so those that open one also close it.
 */
import type { NativePaymentMethod } from '../../domain/types/payment';
import { createPaymentModule } from './createPaymentModule';
import { checkLastPayment } from './lastPayment';
import { createTestPayment } from './localPayments';
import { paymentSheet } from './paymentSheet';
import type { PaymentSheetRequest } from './types';

/**
 * Holds no point, so the pattern for local tokens can't match it.
 */
const REAL_TOKEN = 'eyJ2ZXJzaW9uIjoyfQ==';
const real: NativePaymentMethod = { type: 'VISA', nonce: 'real', deviceData: '' };
const payments = createPaymentModule({
  checkLastPayment: async () => real,
  isApplePayAvailable: async () => true,
  onClick: async () => real,
  onGooglePay: async () => real,
  onApplePay: async () => real,
});
/**
 * The cast leaves out the other fields, because the token alone decides the route.
 */
const request = (clientToken: string) => ({ clientToken }) as PaymentSheetRequest;

it('leaves every order of a real back end to the provider', async () => {
  expect(await payments.onClick(request(REAL_TOKEN))).toBe(real);
  expect(await payments.checkLastPayment(request(REAL_TOKEN))).toBe(real);
  expect(paymentSheet.current()).toBeUndefined();
  expect(() => createTestPayment(REAL_TOKEN, 'VISA')).toThrow();
});

it('pays local orders from the sheet, and nothing when it is closed', async () => {
  // The last part is `none`, so no saved card is reported. Another word there would come back as
  // the type of a test payment.
  const token = 'standin.o-1001.1.none';
  expect(await payments.checkLastPayment(request(token))).toBeNull();

  const cancelled = payments.onClick(request(token));
  await Promise.resolve();
  paymentSheet.current()?.cancel();
  await expect(cancelled).rejects.toThrow();

  const paid = payments.onClick(request(token));
  await Promise.resolve();
  const method = createTestPayment(token, 'VISA');
  paymentSheet.current()?.choose(method);
  expect(await paid).toBe(method);
  expect(paymentSheet.current()).toBeUndefined();
});

it('lets a late answer about a closed sheet leave the next one open', async () => {
  const first = paymentSheet.ask(request('standin.o-1.1.none')).catch(() => undefined);
  // `ask` opens the sheet before it returns, since a promise runs its executor at once, so there
  // is a current sheet here.
  const closed = paymentSheet.current()!;
  closed.cancel();
  await first;
  void paymentSheet.ask(request('standin.o-1.2.none')).catch(() => undefined);
  const open = paymentSheet.current();
  // The first promise is settled already, so neither call can change its outcome. `close` compares
  // its own sheet with the open one and leaves the second in place; without that check the second
  // sheet would vanish while its promise still waits.
  closed.choose(real);
  closed.cancel();
  expect(paymentSheet.current()).toBe(open);
  open?.cancel();
});

it('waits for the saved method only a few seconds', async () => {
  jest.useFakeTimers();
  // This request never ends, so only the timer can settle the race.
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  // An empty object is enough to be parsed. The address and fingerprint are then undefined, which
  // the mocked `fetch` ignores.
  const found = checkLastPayment({ clientToken: btoa('{}') });
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await found).toBeNull();
});

it('finds the method that the provider keeps for the customer', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  const answer = (paymentMethods: object[]) =>
    ask.mockResolvedValueOnce(Response.json({ paymentMethods }));
  const clientToken = btoa(
    JSON.stringify({ clientApiUrl: 'https://gateway.test', authorizationFingerprint: 'a=b' }),
  );

  answer([{ type: 'CreditCard', nonce: 'n', details: { cardType: 'Visa' } }]);
  expect(await checkLastPayment({ clientToken })).toMatchObject({ type: 'VISA', nonce: 'n' });
  // The fingerprint `a=b` must arrive as `a%3Db`, which shows that it is encoded before it goes
  // into the query.
  expect(ask.mock.lastCall?.[0]).toMatch(
    /^https:\/\/gateway\.test\/.*authorizationFingerprint=a%3Db$/,
  );
  // The wallet wins over the card behind it: `details` still says Visa, but the type is looked up
  // among the wallets first.
  answer([{ type: 'AndroidPayCard', nonce: 'n', details: { cardType: 'Visa' } }]);
  expect(await checkLastPayment({ clientToken })).toMatchObject({ type: 'GOOGLE_PAY' });
  answer([]);
  expect(await checkLastPayment({ clientToken })).toBeNull();
});
