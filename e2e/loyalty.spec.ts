/*
 * Signs a member in, shows the barcode and applies a promo code to a cart with one Cola. A wrong
 * code comes first and must leave the form open for the right one.
 */
import { addCola, expect, signIn, test } from './app';

test('shows the barcode, then takes a promo code once and puts it on the order', async ({
  page,
  backEnd,
}) => {
  await page.goto('/MyVorla');
  await signIn(page, 'fresh@example.com');
  await page.getByTestId('BarcodeBtn').click();
  await expect(page.getByTestId('BarcodeNumber')).toHaveText('6014 3500 0000 0004');
  await page.getByTestId('BarcodeModalCloseButton').click();
  await expect(page).toHaveURL(/MyVorla/);

  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByTestId('UpsellButton').click();
  const order = page.getByTestId('OrderNowButton');
  await expect(order).toContainText('$3.50');

  await page.getByTestId('yellow-apply-button').click();
  const code = page.getByTestId('gray-form-input-code');
  const apply = page.getByTestId('yellow-apply-button').last();
  await code.fill('nope');
  await apply.click();
  await expect(page.getByTestId('FormInputError')).toHaveText('This code is not valid.');
  // Typed in small letters and with a space, yet the request is expected to carry WELCOME in
  // capitals. The new total is $3.50 less a tenth, $0.35, which makes $3.15.
  await code.fill('welcome 10');
  await apply.dblclick();
  await expect(page).toHaveURL(/Cart/);
  await expect(order).toContainText('$3.15');
  const sent = backEnd.switches
    .requests()
    .filter(({ body }) => /WELCOME/.test(JSON.stringify(body)));
  // A double click may send the code just once. Other methods are left out, as they may carry the
  // code too.
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
