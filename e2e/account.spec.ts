/*
 * Plays through the account pages as a signed-in member. The tests cover editing, signing out and
 * deleting, then what can go wrong around them: a second tap that lands on whatever the first one
 * uncovered, an answer that arrives after its form was left, and a session that ends while
 * something is open over the page.
 */
import type { Page } from '@playwright/test';

import { doubleTap, expect, signIn, test } from './app';

test('a member changes their details, signs out, and deletes the account', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('VorlaLogin').click();
  await signIn(page);
  await page.getByTestId('FooterTabMyZOR').click();

  await page.getByTestId('UserManagement').click();
  const firstName = page.getByRole('textbox', { name: 'First Name' });
  await firstName.fill('José');
  await page.getByRole('button', { name: 'SAVE' }).click();
  await expect(page.getByText('JOSÉ LEE')).toBeVisible();

  await page.getByTestId('LogoutButton').click();
  await page.getByRole('button', { name: 'THIS DEVICE' }).click();
  await expect(page).toHaveURL(/Login/);
  // A session still kept in the browser's storage would bring the member back here.
  await page.reload();
  await expect(page).toHaveURL(/Login/);
  await signIn(page);

  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('DeleteAccountbutton').click();
  await page.getByTestId('ModalPrimaryButton').click();
  await page.getByRole('textbox', { name: 'Verification Code' }).fill('123456');
  await page.getByTestId('PrimaryModalWithInputButton').click();
  await expect(page.getByText('Account successfully deleted.')).toBeVisible();
  await page.getByTestId('VorlaLogin').click();
  // The same address as before, which the back end must now refuse.
  await signIn(page);
  await expect(page.getByTestId('ErrorAlert')).toBeVisible();
});

test('a double tap presses nothing on the page or in the dialog that it opens', async ({
  page,
}) => {
  await page.goto('/Login');
  await signIn(page);
  await page.getByTestId('FooterTabMyZOR').click();
  // On a desk the app is a frame in the middle of the page.
  for (const [width, height, name] of [
    [1000, 640, 'Anna'],
    [360, 640, 'Mia'],
  ] as const) {
    await page.setViewportSize({ width, height });
    await page.getByTestId('UserManagement').click();
    await page.getByRole('textbox', { name: 'First Name' }).fill(name);
    // The first tap saves and closes the form; the second comes 100 ms later on whatever then lies
    // at that place. The checks below fail if it opened a page or a dialog.
    await doubleTap(page, page.getByRole('button', { name: 'SAVE' }));
    await expect(page.getByText(`${name} Lee`.toUpperCase())).toBeVisible();
    await expect(page.getByTestId('UserManagement')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }

  // Here the dialog's buttons lie where the one that opens it does.
  await doubleTap(page, page.getByTestId('LogoutButton'));
  // This icon can be pressed only if the second tap left the dialog open. The name below is Mia
  // because the last round of the loop saved it.
  await page.getByTestId('close-icon-modal').click();
  await expect(page.getByText('MIA LEE')).toBeAttached();

  // And here one of the page's buttons lies below the dialog's.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByTestId('DeleteAccountbutton').click();
  // Cancelling uncovers the page, so a second tap that counted could open another dialog.
  await doubleTap(page, page.getByRole('button', { name: 'CANCEL' }));
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a form that is left while it is being saved closes no other', async ({ page, backEnd }) => {
  await page.goto('/Login');
  await signIn(page);
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('UserManagement').click();
  await page.getByRole('button', { name: 'EDIT' }).first().click();
  const email = page.getByTestId('EmailUpdateInput');
  await email.fill('mia@example.com');
  backEnd.switches.addRule({ method: 'PATCH', path: '/user/email', delayMs: 300 });
  // The answer comes before the next page has been painted.
  await page.evaluate(() => {
    // The original is kept, since the replacement would otherwise call itself without end. Frames
    // now come 1000 ms late, well after the answer that is delayed by 300 ms.
    const paint = requestAnimationFrame;
    window.requestAnimationFrame = (callback) => window.setTimeout(() => paint(callback), 1000);
  });
  await page.getByTestId('VerifyButton').click();
  await page.goBack();
  await expect(email).toHaveCount(0);
  // One step back too many would close this form, too.
  await expect(page.getByRole('textbox', { name: 'First Name' })).toBeVisible();
});

/** The customer looks at another tab for a moment; the app then asks for what is new. */
const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const visibilityState of ['hidden', 'visible']) {
      // This property hides the document's own getter. It must be configurable, as the second
      // round defines it again.
      Object.defineProperty(document, 'visibilityState', {
        value: visibilityState,
        configurable: true,
      });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/**
 * The names end up in test titles, which must differ within a file.
 */
const memberScreens: [string, (page: Page) => Promise<unknown>][] = [
  ['the barcode', (page) => page.getByTestId('BarcodeBtn').click()],
  ['a form', (page) => page.getByTestId('UserManagement').click()],
  [
    'the deletion of the account',
    async (page) => {
      await page.getByTestId('DeleteAccountbutton').click();
      await page.getByTestId('ModalPrimaryButton').click();
      // Two digits only, so the dialog is still waiting for the rest when the session ends.
      await page.getByRole('textbox', { name: 'Verification Code' }).fill('12');
    },
  ],
];

for (const [name, open] of memberScreens) {
  test(`a session lost over ${name} leaves nothing to the next member`, async ({
    page,
    backEnd,
  }) => {
    await page.goto('/MyZor');
    await page.getByTestId('VorlaLogin').click();
    await signIn(page);
    await page.getByTestId('FooterTabMyZOR').click();
    await open(page);
    // The open page is not told of this; `comeBack` makes it ask the back end again.
    backEnd.switches.expireTokens({ refresh: true });
    await comeBack(page);
    await expect(page).toHaveURL(/Login/);
    await page.goBack();
    await page.getByTestId('VorlaLogin').click();
    await signIn(page, 'fresh@example.com');
    await page.getByTestId('FooterTabMyZOR').click();
    // The new name has to come first: the counts of zero below would also hold on a page that has
    // not loaded yet.
    await expect(page.getByText('FAY REED')).toBeVisible();
    // Whole words only, so "ANN LEE" would be found, but not "Anna" or "annual".
    await expect(page.getByText(/\bann\b/i)).toHaveCount(0);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}
