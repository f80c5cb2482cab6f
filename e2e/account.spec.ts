import { expect, signIn, test } from './app';

test('a member changes their details, signs out, and deletes the account', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('VorlaLogin').click();
  await signIn(page);
  await page.getByTestId('FooterTabMyZOR').click();

  await page.getByTestId('UserManagement').click();
  const firstName = page.getByRole('textbox', { name: 'First Name' });
  await firstName.fill('José');
  await page.getByRole('button', { name: 'SAVE' }).click();
  await expect(page.getByText('JOSÉ LEE')).toBeVisible();

  await page.getByTestId('LogoutButton').click();
  await page.getByRole('button', { name: 'THIS DEVICE' }).click();
  await expect(page).toHaveURL(/Login/);
  await page.reload();
  await expect(page).toHaveURL(/Login/);
  await signIn(page);

  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('DeleteAccountbutton').click();
  await page.getByTestId('ModalPrimaryButton').click();
  await page.getByRole('textbox', { name: 'Verification Code' }).fill('123456');
  await page.getByTestId('PrimaryModalWithInputButton').click();
  await expect(page.getByText('Account successfully deleted.')).toBeVisible();
  await page.getByTestId('VorlaLogin').click();
  await signIn(page);
  await expect(page.getByTestId('ErrorAlert')).toBeVisible();
});
