import { addCola, expect, test } from './app';

test('changes the cart; the server order and its total follow', async ({ page, backEnd }) => {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  // Suggestions on the way to the cart.
  await page.getByTestId('UpsellButton').click();

  const order = page.getByTestId('OrderNowButton');
  const line = page.getByTestId('CartItemContainer');
  await expect(order).toContainText('$3.50');
  await line.getByTestId('IncreaseQuantityBy1').click();
  await line.getByTestId('IncreaseQuantityBy1').click();
  await expect(order).toContainText('$10.50');
  const updates = backEnd.switches.requests().filter(({ method }) => method === 'PATCH');
  expect(updates).toHaveLength(1);

  await line.getByRole('button', { name: 'Edit' }).click();
  const sheet = page.getByTestId('PrimaryUpdateItemToCartButton');
  await page.getByTestId('DecreaseQuantityBy1').last().click();
  await sheet.click();
  await expect(order).toContainText('$7.00');

  page.on('dialog', (dialog) => dialog.accept());
  await line.getByTestId('DecreaseQuantityBy1').click();
  await expect(order).toContainText('$3.50');
  await line.getByTestId('DecreaseQuantityBy1').click();
  await expect(page.getByTestId('ViewMenuButton')).toBeVisible();
  await expect(order).toBeHidden();
});
