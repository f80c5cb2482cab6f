import type { Page } from '@playwright/test';

import { addCola, expect, signIn, test } from './app';

const isCheckout = ({ path }: { path: string }) => path.endsWith('async-checkout');

async function goToPayment(page: Page) {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await page.getByTestId('OrderNowButton').click();
}

async function payAsGuest(page: Page, isSheetExpected = true) {
  await goToPayment(page);
  const contact = ['Bo', 'Ray', '0491570156', 'bo@example.com'];
  for (const [field, text] of contact.entries()) {
    await page.getByTestId('TextInput').nth(field).fill(text);
  }
  await page.getByTestId('GuestPayButton').click();
  if (isSheetExpected) await page.getByTestId('PayNowButton').click();
}

const expectOrder = async (page: Page, number: string) => {
  await expect(page.getByText('ORDER STATUS')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByTestId('ORDER_SUMMARY').getByText(number)).toBeVisible();
};

for (const payer of ['guest', 'member']) {
  test(`leads a ${payer} who reloads the page while paying to the order`, async ({
    page,
    backEnd,
  }) => {
    const { addRule, requests } = backEnd.switches;
    addRule({ method: 'POST', path: 'async-checkout', delayMs: 4000 });
    if (payer === 'member') {
      await page.goto('/Login');
      await signIn(page);
      await expect(page.getByText('Hola, Ann')).toBeVisible();
      await goToPayment(page);
      await page.getByTestId('PayNowButton').click();
    } else {
      await payAsGuest(page);
    }
    await expect.poll(() => requests().filter(isCheckout).length).toBe(1);
    await page.reload();
    await expectOrder(page, '4711');
    expect(requests().filter(isCheckout)).toHaveLength(1);
  });
}

test('asks before a second order is paid while the first may still go through', async ({
  page,
  context,
  backEnd,
}) => {
  // The connection breaks, yet the checkout reaches the back end later.
  await page.route('**/async-checkout', (route) => route.abort(), { times: 1 });
  const sent = page.waitForRequest('**/async-checkout');
  await payAsGuest(page);
  await expect(page.getByText('THIS IS TAKING LONGER THAN USUAL')).toBeVisible();

  const secondTab = await context.newPage();
  const doubt = secondTab.getByText('THIS IS TAKING LONGER THAN USUAL');
  await secondTab.addLocatorHandler(doubt, () => secondTab.getByTestId('close-icon-modal').click());
  await payAsGuest(secondTab, false);
  await expect(secondTab.getByText("Please don't order again yet.")).toBeVisible();
  const request = await sent;
  await secondTab.evaluate(
    ([url, headers, body]) => fetch(url, { method: 'POST', headers, body }),
    [request.url(), request.headers(), request.postData()] as const,
  );
  await expectOrder(page, '4711');
  await expectOrder(secondTab, '4711');
  expect(backEnd.switches.requests().filter(isCheckout)).toHaveLength(1);
});
