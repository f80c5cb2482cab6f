import type { Page } from '@playwright/test';

import { expect, test } from './app';

const signIn = async (page: Page) => {
  await page.getByTestId('FormInputEmail').fill('ann@example.com');
  await page.getByTestId('FormInputPassword').fill('Passw0rd1');
  await page.getByTestId('PrimaryLoginButton').click();
};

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
