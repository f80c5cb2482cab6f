import { expect, test } from './app';

test('customises a burrito with its meal and changes it in the cart', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  await page.getByTestId('MenuListItem-Burritos').last().click();
  await page.getByTestId('2301RadioItem').click();
  await page.getByTestId('ChickenRadioItem').click();
  await page.getByTestId('LargeRadioItem').click();
  await page.getByText('Guacamole').first().click();
  await page.getByTestId('4001RadioItem').click();

  await page.getByTestId('MakeItAMealSection-Customisable-ChildItem-0').click();
  // The burrito's page below has such a button too.
  await expect(page.getByText('SAVE FLAT WHITE')).toBeVisible();
  await page.getByTestId('RegularRadioItem').last().click();
  await page.getByText('Oat', { exact: true }).click();
  await page.getByText('SAVE FLAT WHITE').click();
  // The page is still scrolled down, so its small header shows.
  const stickyHeader = page.getByTestId('CustomizableProductStickyHeader').locator('..');
  await expect(stickyHeader).toHaveCSS('opacity', '1');
  await expect(page.getByTestId('PrimaryAddItemToCartButton')).toContainText('$25.80');
  await page.getByTestId('PrimaryAddItemToCartButton').click();

  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await expect(page.getByTestId('OrderNowButton')).toContainText('$25.80');
  await page.getByTestId('CartItemContainer').getByRole('button').first().click();
  await page.getByTestId('4005RadioItem').click();
  await page.getByText('UPDATE ORDER').click();
  await expect(page.getByTestId('OrderNowButton')).toContainText('$23.50');
});
