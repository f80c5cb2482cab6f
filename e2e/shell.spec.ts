import type { Route } from '@playwright/test';

import { loadedScriptKb, MOST_SCRIPT_KB } from '../scripts/loadedScripts';
import { addCola, expect, signIn, test } from './app';

test('loads little before the first page', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  expect(await loadedScriptKb(page)).toBeLessThan(MOST_SCRIPT_KB);
});

test('keeps a member signed in over a reload, also on a page for members', async ({ page }) => {
  await page.goto('/Login');
  await signIn(page);
  await expect(page).toHaveURL(/\/$/);

  await page.goto('/MyVorla');
  const name = page.getByText('ANN LEE').last();
  await expect(name).toBeVisible();
  await page.reload();
  await expect(name).toBeVisible();
  await expect(page).toHaveURL(/\/MyVorla$/);
});

// The session is known to have ended before there is a page, or before the link finds its restaurant.
for (const late of ['/api/features', '/store$']) {
  test(`a link does not cover the sign-in of an ended session, ${late} late`, async ({
    page,
    backEnd,
  }) => {
    await page.goto('/Login');
    await signIn(page);
    await expect(page).toHaveURL(/\/$/);

    await page.evaluate(() => localStorage.removeItem('gbFeaturesCache'));
    // This page must not notice the end first.
    await page.goto('about:blank');
    backEnd.switches.expireTokens({ refresh: true });
    backEnd.switches.addRule({ path: late, delayMs: 1500, times: 9 });
    const answer = page.waitForResponse(new RegExp(late));
    await page.goto('/Menu?storeId=12');
    await answer;
    await signIn(page);
    await expect(page.getByTestId('AccountGreeting')).toBeVisible();
  });
}

test('the back button follows the tabs and the screens', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('FooterTabMyZOR').click();
  await expect(page).toHaveURL(/\/MyZor$/);
  await page.goBack();
  await expect(page.getByTestId('FooterTabHome')).toHaveAttribute('aria-selected', 'true');
  await page.goForward();
  await expect(page.getByTestId('FooterTabMyZOR')).toHaveAttribute('aria-selected', 'true');

  await page.goto('/Menu?storeId=12');
  await expect(page.getByTestId('MenuSectionList')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('order-button')).toBeVisible();
});

test('the browser keeps each page in its history by its heading', async ({ page, context }) => {
  await page.goto('/');
  await expect(page).toHaveTitle(/^HOME/);
  await page.getByTestId('ViewRestaurantsButton').click();
  await expect(page).toHaveTitle(/^RESTAURANTS/);
  await page.goBack();
  await expect(page).toHaveTitle(/^HOME/);
  const browser = await context.newCDPSession(page);
  const { entries } = await browser.send('Page.getNavigationHistory');
  expect(entries.slice(-2).map(({ title }) => title)).toEqual([
    'HOME | Tamarel',
    'RESTAURANTS | Tamarel',
  ]);
});

test('the back button passes the pages from before a reload at once', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('FooterTabMyZOR').click();
  await expect(page).toHaveURL(/MyZor$/);
  await page.getByTestId('FooterTabHome').click();
  await expect(page).toHaveURL(/\/$/);
  await page.reload();
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.evaluate(() => window.history.back());
  await expect(page).toHaveURL('about:blank');
});

test('the back button closes a dialog over a tab, then leaves the tab', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('FooterTabMyZOR').click();
  await expect(page).toHaveURL(/MyZor$/);
  await page.getByTestId('order-button').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL(/MyZor$/);
  await page.goBack();
  await expect(page.getByTestId('FooterTabHome')).toHaveAttribute('aria-selected', 'true');
});

test('the back button closes a dialog over the first page, then leaves the app', async ({
  page,
}) => {
  await page.goto('about:blank');
  await page.goto('/');
  const sheet = page.getByRole('dialog');
  const openAndClose = async () => {
    await page.getByTestId('order-button').click();
    await expect(sheet).toBeVisible();
    await page.goBack();
    await expect(sheet).toHaveCount(0);
  };
  await openAndClose();
  await openAndClose();
  // Other pages open and close as ever.
  await page.getByTestId('ViewRestaurantsButton').click();
  await expect(page).toHaveURL(/Restaurants/);
  await page.goBack();
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the back button leaves a question open that must be answered', async ({ page }) => {
  await page.goto('/Login');
  await signIn(page, 'mobile@example.com');
  const question = page.getByRole('dialog', { name: 'PLEASE VERIFY YOUR MOBILE NUMBER' });
  await expect(question).toBeVisible();
  await expect(page).toHaveURL(/\/$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/$/);
  await question.getByText('CONTINUE', { exact: true }).click();
  await expect(page).toHaveURL(/PersonalDetails/);
});

test('asks before a new order drops the cart', async ({ page }) => {
  await addCola(page);
  const cart = page.getByTestId('MenuViewOrderButton');
  await expect(cart).toContainText('$3.50');

  const orderAgain = async (answer: string) => {
    await page.goBack();
    await page.getByTestId('order-button').click();
    const dialog = page.getByRole('dialog', { name: 'ABANDON YOUR ORDER?' });
    await dialog.getByText(answer, { exact: true }).click();
  };
  await orderAgain('KEEP');
  await expect(cart).toContainText('$3.50');
  await orderAgain('ABANDON');
  await page.getByTestId('OrderSetupConfirmButtonWrapper').click();
  await expect(page.getByTestId('MenuSectionList')).toBeVisible();
  await expect(cart).toBeHidden();
});

test('a prompt leaves the page below visible', async ({ page }) => {
  await page.goto('/NotificationPermission');
  const prompt = page.getByTestId('PushNotifications');
  await expect(prompt).toBeVisible();
  await expect(page.getByTestId('order-button')).toBeVisible();
  await prompt.getByText('Not Now').click();
  await expect(prompt).toBeHidden();
});

const lost = (route: Route) => route.abort();
/** As a host does for unknown addresses, or the sign-in page of a café's network. */
const otherPage = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<p>Hi' });

for (const [answer, answerWith] of Object.entries({ lost, otherPage })) {
  test(`a screen whose script is answered wrongly (${answer}) is loaded again`, async ({
    page,
  }) => {
    await page.route('**/RecentOrders*.js', answerWith, { times: 1 });
    await page.goto('/RecentOrders');
    await page.getByText('TRY AGAIN', { exact: true }).click();
    await expect(page.getByText('Recent Orders')).toBeVisible();
  });

  for (const half of ['first', 'index']) {
    test(`the app's ${half} script is asked for twice, then by the customer (${answer})`, async ({
      page,
    }) => {
      await page.route(new RegExp(`/${half}-.*\\.js`), answerWith, { times: 3 });
      await page.goto('/');
      await page.getByRole('button', { name: 'Try again' }).click();
      await expect(page.getByTestId('order-button')).toBeVisible();
    });
  }
}
