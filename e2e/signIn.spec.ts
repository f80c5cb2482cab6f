import { addCola, expect, test } from './app';

test('signs a member in with a one-time code, and a reload keeps the session', async ({ page }) => {
  await page.goto('/PersonalDetails');
  await expect(page).toHaveURL(/Login/);

  await page.getByTestId('FormInputEmail').fill('otp@example.com');
  await page.getByTestId('FormInputPassword').fill('mistyped');
  await page.getByTestId('PrimaryLoginButton').click();
  await expect(page.getByTestId('ErrorAlert')).toContainText('password is not correct');
  await page.getByTestId('FormInputPassword').fill('Passw0rd1');
  await page.getByTestId('FormInputPassword').press('Enter');

  const code = page.getByTestId('FormInputOTP');
  await code.fill('000000');
  await expect(page.getByTestId('FormInputError')).toContainText('code is not correct');
  await code.fill('123456');
  await expect(page).toHaveURL(/PersonalDetails/);

  await page.reload();
  await expect(page).toHaveURL(/PersonalDetails/);
  await page.goBack();
  await expect(page).not.toHaveURL(/Login/);
});

test('signs a member in with Google in a window of its own, which closes', async ({ page }) => {
  await page.goto('/Login');
  const opening = page.waitForEvent('popup');
  await page.getByTestId('Sign in with GoogleSocialMediaLogin').click();
  await (await opening).waitForEvent('close');
  await page.getByTestId('FooterTabMyZOR').click();
  await expect(page.getByText('ANN LEE')).toBeVisible();
});

test('leads back to the cart after a sign-in with Google', async ({ page }) => {
  await addCola(page);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByTestId('UpsellButton').click();
  await page.getByRole('button', { name: 'LOGIN OR REGISTER TO CLAIM' }).click();
  await page.getByTestId('Sign in with GoogleSocialMediaLogin').click();
  await expect(page).toHaveURL(/Cart/);
  await expect(page.getByText('REGULAR COLA')).toBeVisible();
});

test('says so when the browser blocks the window of a social sign-in', async ({ page }) => {
  await page.addInitScript(() => (window.open = () => null));
  await page.goto('/Login');
  await page.getByTestId('Sign in with GoogleSocialMediaLogin').click();
  await expect(page.getByTestId('ErrorAlert')).toContainText('unable to log you in');
});

test('takes no typing while it signs in, and then goes on in the same field', async ({
  page,
  backEnd,
}) => {
  await page.goto('/Login');
  backEnd.switches.addRule({ path: 'signin', delayMs: 1000, status: 400, body: { message: 'No' } });
  await page.getByTestId('FormInputEmail').fill('ann@example.com');
  const password = page.getByTestId('FormInputPassword');
  await password.fill('wrong');
  await password.press('Enter');
  await expect(password).not.toBeFocused();
  await page.keyboard.type('more');
  await expect(password).toBeFocused();
  await expect(password).toHaveValue('wrong');
});
