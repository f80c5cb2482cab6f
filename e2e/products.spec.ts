import type { Locator } from '@playwright/test';

import { expect, test } from './app';

/** Clear of the small header, where the page puts the choice that is next. */
const expectNext = (choice: Locator) =>
  expect.poll(async () => Math.abs((await choice.boundingBox())!.y - 365)).toBeLessThan(30);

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

test('leads to the choice that is missing, whatever was folded or unfolded above it', async ({
  page,
}) => {
  await page.goto('/Menu?storeId=12&cat=201');
  await page.getByTestId('2301RadioItem').click();
  await page.getByTestId('ChickenRadioItem').click();
  await page.getByTestId('LargeRadioItem').click();
  const order = page.getByTestId('PrimaryAddItemToCartButton');
  const missing = page.getByText(/^sides$/i);

  await page
    .getByText(/^SHOW ALL/)
    .first()
    .click();
  await order.click();
  await expectNext(missing);
  await page.getByText(/^choose size$/i).click();
  await page.getByText(/^choose your filling$/i).click();
  await order.click();
  await expectNext(missing);
});

test('goes on to the parts of a meal, also when another one is taken instead', async ({ page }) => {
  await page.goto('/Menu?storeId=12&cat=221');
  for (const meal of [2301, 2302]) {
    await page.getByTestId('CustomizeProductScrollView').evaluate((list) => list.scrollTo(0, 0));
    await page.getByTestId(`${meal}RadioItem`).click();
    await expectNext(page.getByText('Sides', { exact: true }));
  }
});
