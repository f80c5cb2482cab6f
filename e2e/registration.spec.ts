import type { Page } from '@playwright/test';

import { addCola, expect, test } from './app';

const next = (page: Page) => page.getByRole('button', { name: 'NEXT' }).click();

const sendCode = async (page: Page, code: string) => {
  await page.getByRole('textbox', { name: 'Verification Code' }).fill(code);
  await page.getByTestId('PrimaryModalWithInputButton').click();
};

const register = async (page: Page) => {
  await page.getByTestId('TermsCheckbox').click();
  await page.getByRole('button', { name: 'REGISTER' }).click();
};

test('a guest with a full cart joins, mends what was refused, and comes back to the cart', async ({
  page,
  backEnd,
}) => {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByTestId('UpsellButton').click();
  await page.getByRole('button', { name: 'LOGIN OR REGISTER TO CLAIM' }).click();
  await page.getByText('Join ZOR', { exact: true }).click();
  await page.getByTestId('EMAIL & PHONE').click();

  await page.getByTestId('EmailFormInput').fill('ann@example.com');
  await page.getByTestId('PasswordFormInput').fill('Passw0rd2');
  await page.getByTestId('ConfirmPasswordFormInput').fill('Passw0rd');
  await page.getByRole('textbox', { name: 'First Name' }).fill('Zoe');
  await page.getByRole('textbox', { name: 'Last Name' }).fill("O'Neil");
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('0491570156');
  await next(page);
  await expect(page.getByText('Password does not match.')).toBeVisible();
  await page.getByTestId('ConfirmPasswordFormInput').fill('Passw0rd2');

  await next(page);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await next(page);
  await sendCode(page, '000000');
  await expect(dialog.getByText('This code is not correct')).toBeVisible();
  await sendCode(page, '123456');
  await register(page);
  await expect(page.getByTestId('ErrorAlert')).toContainText('already an account');

  await page.getByTestId('EmailFormInput').fill('zoe@example.com');
  await next(page);
  await sendCode(page, '123456');
  await page.getByRole('textbox', { name: 'Birthday' }).pressSequentially('31121990');
  await page.getByRole('button', { name: 'REGISTER' }).click();
  await expect(page).toHaveURL(/Cart/);
  await expect(page.getByText('REGULAR COLA')).toBeVisible();
  const signUp = backEnd.switches.requests().findLast(({ path }) => path.endsWith('/auth/signup'));
  expect(signUp?.body).toMatchObject({ mobileNumber: '+61491570156', dateOfBirth: '31/12/1990' });
});

test('a customer of an identity provider adds a mobile number and is a member', async ({
  page,
}) => {
  await page.goto('/Login');
  const opening = page.waitForEvent('popup');
  await page.getByTestId('Sign in with FacebookSocialMediaLogin').click();
  await (await opening).waitForEvent('close');
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('0491570156');
  await next(page);
  await sendCode(page, '123456');
  await register(page);
  await expect(page.getByText('HOLA, BO!')).toBeVisible();
});
