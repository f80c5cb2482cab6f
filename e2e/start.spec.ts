import { expect, test } from './app';

test('opens the home page, which answers after the other tab too', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('FooterTabHome').click();
  await page.getByTestId('ViewRestaurantsButton').click();
  await expect(page).toHaveURL(/Restaurants/);
});

test('asks for the flags once, while the app itself still loads', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.route(/\/first-.*\.js/, async (route) => {
    await expect.poll(() => asked.filter((url) => url.includes('/api/features/'))).toHaveLength(1);
    await route.continue();
  });
  await page.goto('/');
  await expect(page.getByTestId('order-button')).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(asked.filter((url) => url.includes('/api/features/'))).toHaveLength(1);
});

test('a new release takes no page away from an open shop', async ({ page, backEnd }) => {
  backEnd.switches.set({ clientToken: 'cHJvdmlkZXI=' });
  const lastAhead = page.waitForResponse(/Promotions.*\.js/);
  await page.goto('/');
  await lastAhead;
  await page.route('**/*.js', (route) => route.fulfill({ status: 404 }));

  await page.getByTestId('order-button').click();
  await page.getByText('FIND A RESTAURANT').click();
  await page.getByTestId('NSW AccordionTitle').click();
  await page.getByText('George St', { exact: true }).click();
  await page.getByTestId('OrderSetupConfirmButtonWrapper').click();
  await page.getByTestId('MenuListItem-Cola').first().click();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  const form = page.waitForRequest(/dropin.*\.js/);
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByText('NO, THANKS').click();
  await form;
  await page.getByTestId('OrderNowButton').click();
  await expect(page.getByTestId('GuestPayButton')).toBeVisible();
});

const header = 'div:has(> div > div > h1)';
const starts = {
  home: { path: '/', frame: '#home-frame .order-button', part: '[data-testid="order-button"]' },
  menu: {
    path: '/OrderSetup?storeId=12&tableNumber=7',
    frame: '#menu-frame .card',
    part: '[data-testid="MenuListItem-Bowls"]',
  },
};
for (const [name, { path, frame, part }] of Object.entries(starts)) {
  test(`shows the frame of the ${name} before the app, in the same places`, async ({ page }) => {
    let start = () => {};
    const isDue = new Promise<void>((resolve) => (start = resolve));
    await page.route(/\/index-.*\.js/, async (route) => {
      await isDue;
      await route.continue();
    });
    // What only later screens need may never come.
    await page.route(/\/__common-.*\.js/, (route) => route.abort());
    await page.goto(path, { waitUntil: 'commit' });
    const places = (...parts: string[]) =>
      Promise.all(parts.map((each) => page.locator(each).first().boundingBox()));
    const framed = await places(`#${name}-frame .header`, frame);
    start();
    await expect(page.locator(part).first()).toBeVisible();
    expect(await places(header, part)).toEqual(framed);
  });
}

test('an address that leads to a page of another site goes on there', async ({ page }) => {
  await page.route('https://example.com/**', (route) => route.fulfill({ body: 'Our policy' }));
  await page.goto('/PrivacyPolicy');
  await expect(page.getByText('Our policy')).toBeVisible();
});
