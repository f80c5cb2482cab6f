import type { NativePaymentMethod } from '../../domain/types/payment';
import { createPaymentModule } from './createPaymentModule';
import { createTestPayment } from './localPayments';
import { paymentSheet } from './paymentSheet';
import type { PaymentSheetRequest } from './types';

const REAL_TOKEN = 'eyJ2ZXJzaW9uIjoyfQ==';
const real: NativePaymentMethod = { type: 'VISA', nonce: 'real', deviceData: '' };
const payments = createPaymentModule({
  checkLastPayment: async () => real,
  isApplePayAvailable: async () => true,
  onClick: async () => real,
  onGooglePay: async () => real,
  onApplePay: async () => real,
});
const request = (clientToken: string) => ({ clientToken }) as PaymentSheetRequest;

it('leaves every order of a real back end to the provider', async () => {
  expect(await payments.onClick(request(REAL_TOKEN))).toBe(real);
  expect(await payments.checkLastPayment(request(REAL_TOKEN))).toBe(real);
  expect(paymentSheet.current()).toBeUndefined();
  expect(() => createTestPayment(REAL_TOKEN, 'VISA')).toThrow();
});

it('pays local orders from the sheet, and nothing when it is closed', async () => {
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
