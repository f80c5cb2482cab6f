import { expect, test } from './app';

test('finds a restaurant by search, on the map and in the list, and orders from it', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('order-button').click();
  await page.getByText('FIND A RESTAURANT').click();

  await page.getByTestId('SearchStoreInput').fill('Bondi');
  await page.getByTestId('StoreResultBondi').click();
  await expect(page.getByTestId('StoreDetailsView')).toContainText('88 Ocean Parade');
  await page.getByTestId('icon-button').last().click();

  await page.getByTestId('TOGGLE_STORES_VIEW_BUTTON').click();
  const map = page.getByTestId('STORES_MAP_CONTAINER');
  await map.getByLabel('Darwin Waterfront', { exact: true }).click();
  await expect(page.getByText('Darwin Waterfront')).toBeVisible();
  await page.getByTestId('TOGGLE_STORES_VIEW_BUTTON').click();

  await page.getByTestId('VIC AccordionTitle').click();
  await page.getByText('Collins Lane', { exact: true }).click();
  await expect(page.getByTestId('OrderSetupConfirmButtonWrapper')).toBeVisible();
});

test('the keyboard passes the search box on its way to the list, and opens it by typing', async ({
  page,
}) => {
  await page.goto('/Restaurants');
  const search = page.getByTestId('SearchStoreInput');
  await page.getByTestId('SearchStoreSearchBtn').focus();
  await page.keyboard.press('Tab');
  await expect(search).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('TOGGLE_STORES_VIEW_BUTTON')).toBeFocused();

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.type('Bondi');
  await expect(page.getByTestId('StoreResultBondi')).toBeVisible();
  await expect(search).toBeFocused();
});

test('begins with the restaurants around a customer who shares their position', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -37.815, longitude: 144.965 });
  await page.goto('/');
  await page.getByTestId('order-button').click();
  await expect(page.getByText('Collins Lane', { exact: true })).toBeVisible();
});
