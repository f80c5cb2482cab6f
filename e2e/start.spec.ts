import { expect, test } from './app';

test('opens the home page, which answers after the other tab too', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('FooterTabHome').click();
  await page.getByTestId('ViewRestaurantsButton').click();
  await expect(page).toHaveURL(/Restaurants/);
});

test('asks for the flags once, while the app itself still loads', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.route(/\/first-.*\.js/, async (route) => {
    await expect.poll(() => asked.filter((url) => url.includes('/api/features/'))).toHaveLength(1);
    await route.continue();
  });
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(asked.filter((url) => url.includes('/api/features/'))).toHaveLength(1);
});
