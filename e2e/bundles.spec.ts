/*
 * Orders a lunch bundle and then a single side, following the price on the way. The bundle's parts
 * are chosen one after the other, a burrito with its own options and a drink from a dialog, before
 * it goes into the cart.
 */
import { expect, test } from './app';

test('puts a bundle together and adds a side over the menu', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  await page.getByText('Meals & Bundles').first().click();
  // The rows come after the featured products, among which it stands, too.
  const row = page.getByText('Lunch Box').last();
  await expect(row).toBeInViewport();
  await row.click();

  await page.getByTestId('BundleMultiPartItemButton-Burrito').click();
  await page.getByTestId('BeefRadioItem').click();
  await page.getByText('SAVE BURRITO').click();
  await page.getByTestId('BundleMultiPartItemButton-Drink').click();
  await page.getByRole('dialog').getByText('Sparkling Water').click();
  await expect(page.getByTestId('PrimaryAddItemToCartButton')).toContainText('$12.50');
  await page.getByTestId('PrimaryAddItemToCartButton').click();

  await page.getByText('Sides & Snacks').first().click();
  await page.getByText('Fries', { exact: true }).last().click();
  await page.getByTestId('2402RadioItem').click();
  // The menu must stay in place behind the side's sheet.
  await expect(page.getByText('Sides & Snacks').first()).toBeVisible();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  // $12.50 for the bundle and $6.00 for the fries.
  await expect(page.getByTestId('MenuViewOrderButton')).toContainText('$18.50');
});
