/*
 * Tests payment where it is interrupted: by a reload, a broken connection, the back button, a
 * second tab or the passing of time. goToPayment fills a cart and leads to the checkout,
 * fillContact enters a guest's details, and payAsGuest joins both and pays. Most tests then wait
 * with expectOrder for order 4711, and several count the checkouts that reached the back end,
 * since a customer must not be charged twice.
 */
import type { Page } from '@playwright/test';

import { addCola, expect, shiftClock, signIn, test } from './app';

/**
 * Applied to the requests that the back end has recorded, so a checkout stopped in the browser
 * does not count.
 */
const isCheckout = ({ path }: { path: string }) => path.endsWith('async-checkout');

async function goToPayment(page: Page) {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await page.getByTestId('OrderNowButton').click();
}

async function fillContact(page: Page) {
  const contact = ['Bo', 'Ray', '0491570156', 'bo@example.com'];
  for (const [field, text] of contact.entries()) {
    await page.getByTestId('TextInput').nth(field).fill(text);
  }
}

async function payAsGuest(page: Page) {
  await goToPayment(page);
  await fillContact(page);
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('PayNowButton').click();
}

const expectOrder = async (page: Page, number: string) => {
  // After an interruption the page may need a while to learn of the order, hence the long wait.
  await expect(page.getByText('ORDER STATUS')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByTestId('ORDER_SUMMARY').getByText(number)).toBeVisible();
};

// Registers one test for each payer. The member signs in first and pays without the contact form.
for (const payer of ['guest', 'member']) {
  test(`leads a ${payer} who reloads the page while paying to the order`, async ({
    page,
    backEnd,
  }) => {
    const { addRule, requests } = backEnd.switches;
    // Holds the answer back for 4 seconds, so that the reload falls into the time when the payment
    // is under way.
    addRule({ method: 'POST', path: 'async-checkout', delayMs: 4000 });
    if (payer === 'member') {
      await page.goto('/Login');
      await signIn(page);
      await expect(page.getByText('Hola, Ann')).toBeVisible();
      await expect(page).not.toHaveURL(/Login/);
      await goToPayment(page);
      await page.getByTestId('PayNowButton').click();
    } else {
      await payAsGuest(page);
    }
    // The checkout must have arrived before the reload; otherwise the browser might drop it and
    // there would be no order to find.
    await expect.poll(() => requests().filter(isCheckout).length).toBe(1);
    await page.reload();
    await expectOrder(page, '4711');
    // Still one checkout: after the reload the page has to look for the order, not pay again.
    expect(requests().filter(isCheckout)).toHaveLength(1);
  });
}

test('an account takes over what was ordered as a guest, though it fails at first', async ({
  page,
  backEnd,
}) => {
  const handedOver = () =>
    backEnd.switches.requests().filter(({ path }) => path.endsWith('addtoaccount')).length;
  const order = page.getByTestId('OrderCard4711').filter({ visible: true });
  await payAsGuest(page);
  await expectOrder(page, '4711');
  // Set before the sign-in, so the first attempt to hand the order over fails. The order has to
  // show anyway.
  backEnd.switches.addRule({ path: 'addtoaccount', status: 500 });
  await page.goto('/Login');
  await signIn(page);
  await expect(order).toBeVisible();
  expect(handedOver()).toBe(1);
  await page.reload();
  // The failed attempt must not be forgotten: the reload brings a second one, and the count goes
  // from 1 to 2.
  await expect.poll(handedOver).toBe(2);
  await expect(order).toBeVisible();

  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByText('LOG OUT').click();
  await page.getByTestId('tertiary-button').click();
  await page.goto('/Home');
  await expect(page.getByText('LOGIN OR JOIN')).toBeVisible();
  // The order now belongs to the account, so it must not show on this device after the sign-out.
  await expect(order).toBeHidden();
});

test('shows the paid order also to a guest whose connection breaks', async ({
  page,
  context,
  backEnd,
}) => {
  const { addRule, requests } = backEnd.switches;
  addRule({ method: 'POST', path: 'async-checkout', delayMs: 1500 });
  await payAsGuest(page);
  await expect.poll(() => requests().filter(isCheckout).length).toBe(1);
  // Cut off once the back end has the checkout but before its delayed answer, so the order exists
  // and the page has not heard of it.
  await context.setOffline(true);
  await expect(page.getByTestId('ORDER_SUMMARY')).toBeVisible();
});

test('shows the paid order also to a guest who goes back at that moment', async ({ page }) => {
  await goToPayment(page);
  await page.evaluate(() => {
    // Runs inside the page and goes back within about 10 ms of the order page's address appearing.
    // It stops itself first, so it goes back once. A full page load would end the timer, so it is
    // started after goToPayment.
    const timer = setInterval(() => {
      if (window.location.pathname !== '/OrderStatus') return;
      clearInterval(timer);
      window.history.back();
    }, 10);
  });
  await fillContact(page);
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('PayNowButton').click();
  await expectOrder(page, '4711');
  await expect(page).toHaveURL(/OrderStatus/);
});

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
  const closeDoubt = () => secondTab.getByTestId('close-icon-modal').click();
  // The notice may come up over the second tab at any step. The handler closes it once, when it is
  // in the way of an action.
  await secondTab.addLocatorHandler(doubt, closeDoubt, { times: 1 });
  await goToPayment(secondTab);
  // It tells of the other payment as well, some time after its start.
  await secondTab.waitForTimeout(5000);
  await fillContact(secondTab);
  await secondTab.getByTestId('GuestPayButton').click();
  await expect(secondTab.getByText("Please don't order again yet.")).toBeVisible();
  const request = await sent;
  // Sends the stopped checkout again with the same address, headers and body, as if it had been
  // under way all the time. It is the one checkout counted below, and both tabs have to find its
  // order.
  await secondTab.evaluate(
    ([url, headers, body]) => fetch(url, { method: 'POST', headers, body }),
    [request.url(), request.headers(), request.postData()] as const,
  );
  await expectOrder(page, '4711');
  await expectOrder(secondTab, '4711');
  expect(backEnd.switches.requests().filter(isCheckout)).toHaveLength(1);
});

test('charges no guest for a pickup time that has passed', async ({ page, backEnd }) => {
  await goToPayment(page);
  await fillContact(page);
  backEnd.switches.set({ now: '2027-03-01T12:40:00+11:00' });
  // The page's clock moves on by the same 40 minutes as the back end's, so both agree that it is
  // 12:40.
  await page.evaluate(shiftClock, 40 * 60 * 1000);
  await page.getByTestId('GuestPayButton').click();
  // The new time offered is a quarter of an hour after 12:40. It has to be accepted before the
  // guest can pay.
  await expect(page.getByRole('dialog').getByText('12:55')).toBeVisible();
  await page.getByTestId('ModalPrimaryButton').click();
  await page.getByTestId('GuestPayButton').click();
  await page.getByTestId('PayNowButton').click();
  await expectOrder(page, '4711');
  await expect(page.getByText('12:55').last()).toBeVisible();
});

test.describe('while the clocks go back', () => {
  // Ten minutes before the clocks go back from 3:00 to 2:00. A quarter of an hour later it is 2:05
  // for the second time, and that is what the order has to show.
  test.use({ now: '2027-04-04T02:50:00+11:00' });

  test('takes an order for an hour that the clocks show again', async ({ page }) => {
    await payAsGuest(page);
    await expectOrder(page, '4711');
    await expect(page.getByText('04 APR AT 2:05AM')).toBeVisible();
  });
});

test("the provider's form holds the focus, and closes by key and back button alone", async ({
  page,
  backEnd,
}) => {
  backEnd.switches.set({ clientToken: 'of-the-provider' });
  await goToPayment(page);
  await fillContact(page);
  const pay = page.getByTestId('GuestPayButton');
  const form = page.getByRole('dialog', { name: 'PAYMENT' });
  await pay.click();
  await expect(form).toBeVisible();
  // Three presses of Tab have to end on the close button, so the focus stays within the form
  // instead of moving on to the page behind it.
  for (const key of ['Tab', 'Tab', 'Tab']) await page.keyboard.press(key);
  await expect(form.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(form).toHaveCount(0);

  await pay.click();
  await expect(form).toBeVisible();
  // Going back may close the form but must not leave the checkout, so the pay button has to be
  // there afterwards.
  await page.goBack();
  await expect(form).toHaveCount(0);
  await expect(pay).toBeVisible();
});
