import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test } from './app';

const ADDRESS = 'https://order.test';
const GATEWAY = 'https://api.sandbox.braintreegateway.com';

const clientToken = Buffer.from(
  JSON.stringify({
    version: 2,
    authorizationFingerprint: 'fingerprint',
    configUrl: `${GATEWAY}/configuration`,
    clientApiUrl: GATEWAY,
  }),
).toString('base64');

const answers: Record<string, object> = {
  '/configuration': {
    environment: 'sandbox',
    merchantId: 'zor',
    clientApiUrl: GATEWAY,
    assetsUrl: GATEWAY,
    analytics: {},
    challenges: [],
    creditCards: { supportedCardTypes: [] },
    applePayWeb: {
      countryCode: 'AU',
      currencyCode: 'AUD',
      merchantIdentifier: 'merchant.zor',
      supportedNetworks: ['visa'],
    },
  },
  '/v1/apple_pay_web/sessions': { applePayWebSession: { id: 1 } },
  '/v1/payment_methods/apple_payment_tokens': {
    applePayCards: [
      { type: 'ApplePayCard', nonce: 'wallet-nonce', details: { cardType: 'Apple Pay - Visa' } },
    ],
  },
};

/** The provider's scripts from its package, and its gateway; neither can be asked from here. */
async function answerProvider(page: Page, baseURL: string) {
  await page.route(`${ADDRESS}/**`, async (route) => {
    const url = route.request().url().replace(ADDRESS, baseURL);
    await route.fulfill({ response: await page.request.get(url) });
  });
  await page.route('https://js.braintreegateway.com/web/**', async (route) => {
    const [, name] = /\/js\/([\w-]+)\.min\.js/.exec(route.request().url()) ?? [];
    if (!name) return route.fulfill({ body: '' });
    const body = await readFile(`node_modules/braintree-web/dist/browser/${name}.js`, 'utf8');
    return route.fulfill({ contentType: 'text/javascript', body });
  });
  await page.route('https://*.paypal.com/**', (route) => route.abort());
  await page.route(`${GATEWAY}/**`, async (route) => {
    const url = new URL(route.request().url());
    // The form stays hidden until its styles are there.
    if (url.pathname.endsWith('.css')) {
      const body = await readFile('node_modules/braintree-web-drop-in/dropin.css', 'utf8');
      return route.fulfill({ contentType: 'text/css', body });
    }
    return route.fulfill({
      headers: { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' },
      json: answers[url.pathname] ?? {},
    });
  });
}

test('takes a wallet payment for a phone on the payment page', async ({ page, baseURL }) => {
  await answerProvider(page, baseURL ?? '');
  await page.addInitScript(() => {
    const sent: string[] = [];
    class ApplePaySession {
      static STATUS_SUCCESS = 0;
      static supportsVersion = () => true;
      static canMakePayments = () => true;
      onvalidatemerchant = (_event: object) => {};
      onpaymentauthorized = (_event: object) => {};
      begin = () => this.onvalidatemerchant({ validationURL: 'https://apple.test' });
      completeMerchantValidation = () =>
        this.onpaymentauthorized({ payment: { token: { paymentData: {} } } });
      completePayment = () => {};
      abort = () => {};
    }
    Object.assign(window, {
      sent,
      ApplePaySession,
      ReactNativeWebView: { postMessage: (text: string) => sent.push(text) },
    });
  });

  const request = {
    clientToken,
    orderTotal: '3.50',
    currencyCode: 'AUD',
    countryCode: 'AU',
    merchantName: 'ZOR',
    merchantIdentifier: 'merchant.zor',
    items: [],
    card: false,
  };
  // On a bad line a script is lost.
  await page.route('**/PaymentPage*.js', (route) => route.abort(), { times: 1 });
  await page.goto(`${ADDRESS}/pay#${encodeURIComponent(JSON.stringify(request))}`);
  // It has the focus, but customers see no frame around the page.
  await expect(page.getByRole('dialog')).toHaveCSS('outline-width', '0px');
  // Chromium draws no such button.
  await page.locator('[data-braintree-id="apple-pay-button"]').dispatchEvent('click');
  await page.getByTestId('PayNowButton').click();
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { sent: string[] }).sent))
    .toEqual([
      '{"isDrawn":true}',
      expect.stringContaining('"type":"APPLE_PAY","nonce":"wallet-nonce"'),
    ]);
  // Scripts for later may still be on their way.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});
