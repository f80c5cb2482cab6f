import { expect, test } from './app';

test('opens the home page, which answers after the other tab too', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('FooterTabHome').click();
  await page.getByTestId('ViewRestaurantsButton').click();
  await expect(page).toHaveURL(/Restaurants/);
});
