/*
 * Tests the cart with one product at $3.50, so that each total shows how many are in it. The first
 * test adds it from the menu; the others start from `openCartWithCola` and change or remove the
 * line, by its buttons, in the edit sheet or with a swipe.
 */
import type { Page } from '@playwright/test';

import { addCola, expect, pressOnceThere, swipe, test } from './app';

async function openCartWithCola(page: Page) {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  // Suggestions on the way to the cart.
  await page.getByTestId('UpsellButton').click();
}

test('a double tap opens a product, and another adds it once', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  // Beside the sheet, where a row may have been.
  const pressed = pressOnceThere(page, 'PrimaryAddItemToCartButton', 195, 300);
  await page.getByTestId('MenuListItem-Cola').first().click();
  await pressed;
  await page.getByTestId('PrimaryAddItemToCartButton').dblclick();
  // Two colas would make $7.00, so $3.50 shows that the second click added nothing.
  await expect(page.getByTestId('MenuViewOrderButton')).toContainText('$3.50');
  await expect(page).toHaveURL(/storeId=12$/);
});

test('changes the cart; the server order and its total follow', async ({ page, backEnd }) => {
  await openCartWithCola(page);
  const order = page.getByTestId('OrderNowButton');
  const line = page.getByTestId('CartItemContainer');
  await expect(order).toContainText('$3.50');
  await line.getByTestId('IncreaseQuantityBy1').click();
  await line.getByTestId('IncreaseQuantityBy1').click();
  await expect(order).toContainText('$10.50');
  const updates = backEnd.switches.requests().filter(({ method }) => method === 'PATCH');
  // Two quick presses are to reach the server as one update; 3 × $3.50 makes the $10.50 above.
  expect(updates).toHaveLength(1);

  await line.getByRole('button', { name: 'Edit' }).click();
  const sheet = page.getByTestId('PrimaryUpdateItemToCartButton');
  // The cart's own button is the last one until the sheet opens.
  await expect(sheet).toBeVisible();
  await page.getByTestId('DecreaseQuantityBy1').last().click();
  await sheet.click();
  await expect(order).toContainText('$7.00');

  // Playwright dismisses browser dialogs unless a listener handles them, so it has to be set
  // before the presses that empty the cart.
  page.on('dialog', (dialog) => dialog.accept());
  await line.getByTestId('DecreaseQuantityBy1').click();
  await expect(order).toContainText('$3.50');
  await line.getByTestId('DecreaseQuantityBy1').click();
  await expect(page.getByTestId('ViewMenuButton')).toBeVisible();
  await expect(order).toBeHidden();
});

test('deletes a line that is swiped aside', async ({ page }) => {
  await openCartWithCola(page);
  const line = page.getByTestId('CartItemContainer');
  const shift = async () => (await line.boundingBox())!.x;
  const x = await shift();
  await swipe(page, line, { x: -150 });
  // The finger goes 150 pixels, yet the line rests at 100; polling waits out its movement.
  await expect.poll(shift).toBe(x - 100);
  // With the line shifted by 100, this point lies 50 pixels to the right of its former edge.
  // Pressing there closes the line again.
  await line.click({ position: { x: 150, y: 20 }, force: true });
  await expect.poll(shift).toBe(x);

  await swipe(page, line, { x: -150 });
  page.on('dialog', (dialog) => dialog.accept());
  await page.getByTestId('CartItemRemoveButton').click();
  await expect(page.getByTestId('ViewMenuButton')).toBeVisible();
});
