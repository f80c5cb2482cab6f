/*
 * Drives guest checkout in the browser from the menu to the order status, once past a declined
 * card and a lost answer, once without web storage. Both tests fill the contact form through
 * fillInGuest, which has to run while the form is on screen and before GuestPayButton is pressed.
 */
import type { Page } from '@playwright/test';

import { addCola, expect, test } from './app';

async function fillInGuest(page: Page) {
  const contact = ['Bo', 'Ray', '0491570156', 'bo@example.com'];
  // entries() pairs each text with its index, so 'Bo' goes into the first TextInput and the mail
  // address into the fourth. A form with its fields in another order needs the same order here.
  for (const [field, text] of contact.entries()) {
    await page.getByTestId('TextInput').nth(field).fill(text);
  }
}

test('orders as a guest from the menu to the paid order, past a declined card', async ({
  page,
  backEnd,
}) => {
  await page.goto('/Menu?storeId=12');
  await page.getByText('Sides & Snacks').first().click();
  await page.getByText('Fries', { exact: true }).last().click();
  await page.getByTestId('2402RadioItem').click();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await page.getByTestId('OrderNowButton').click();

  await fillInGuest(page);
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('declinedRadioItem').click();
  await page.getByTestId('PayNowButton').click();
  await expect(page.getByText('PAYMENT DECLINED')).toBeVisible();
  await page.getByTestId('ModalPrimaryButton').click();

  // The order is placed, but the customer's phone never hears of it.
  const path = 'async-checkout';
  // Added after the declined attempt, so that one still gets its ordinary answer. From here on the
  // page gets a 504 for a checkout that went through, and has to come to order 4711 all the same.
  backEnd.switches.addRule({ method: 'POST', path, after: true, status: 504 });
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('PayNowButton').click();
  await expect(page.getByText('ORDER STATUS')).toBeVisible();
  await expect(page.getByTestId('ORDER_SUMMARY').getByText('4711')).toBeVisible();
});

test('takes orders from a browser that refuses to store anything', async ({ page }) => {
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    // Getters that throw make the mere reading of window.localStorage fail. An init script runs
    // before the page's own scripts, so the app meets the failure from its very start.
    Object.defineProperties(window, { localStorage: { get }, sessionStorage: { get } });
  });
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await page.getByTestId('OrderNowButton').click();
  await fillInGuest(page);
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('PayNowButton').click();
  await expect(page.getByText('ORDER STATUS')).toBeVisible();
});
