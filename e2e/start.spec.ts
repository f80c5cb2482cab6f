import { expect, test } from './app';

test('opens the home page with both tabs and the order button', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await expect(page.getByTestId('FooterTabHome')).toBeVisible();
  await expect(page.getByTestId('FooterTabMyZOR')).toBeVisible();
});
