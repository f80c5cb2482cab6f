/*
 * Tests the menu page: the way from a section to the cart, the tabs that follow the list, the
 * height of the list, its recovery from a failed load and the folding of favourites. Most checks
 * compare positions or sizes, so the tests wait for the list to settle or fix the size of the
 * window first. Where an answer has to fail or differ, a route in front of the back end supplies
 * it before the page is opened.
 */
import { sampleMembers } from '../server/src/seed/members';
import { expect, signIn, test } from './app';

test('leads from a menu section over a suggestion to the cart', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  await expect(page.getByRole('heading', { name: 'MENU', exact: true })).toBeVisible();
  await page.getByTestId('Tab-Merchandise').click();
  await expect(page.getByTestId('SectionHeading-Merchandise')).toBeInViewport();
  await expect(page.getByTestId('ActiveTab-Merchandise')).toBeVisible();
  // Else the browser moves the whole list aside when it shows what has the focus.
  const list = page.getByTestId('MenuSectionList');
  // The difference is how far the contents reach beyond the list sideways, and it has to be
  // nothing at all.
  expect(await list.evaluate((menu) => menu.scrollWidth - menu.clientWidth)).toBe(0);

  await page.getByTestId('Tab-Sides & Snacks').click();
  await page.getByTestId('MenuListItem-Churros').click();
  // Waits until the address has changed for the opened product; a reload before that would load
  // the plain menu of restaurant 12 again.
  await expect(page).not.toHaveURL(/storeId=12$/);
  await page.reload();
  // Nothing is set up any more.
  await expect(page.getByTestId('OrderSetupConfirmButtonWrapper')).toBeVisible();
  await page.reload();
  // Setting up the order again must lead back to the product that was open, so its flavour can be
  // chosen right away.
  await page.getByTestId('OrderSetupConfirmButtonWrapper').click();
  await page.getByText('Chocolate', { exact: true }).click();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  await expect(page.getByTestId('MenuViewOrderButton')).toContainText('$6.50');

  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByTestId('UpsellButton').click();
  await expect(page).toHaveURL(/Cart\?id=12$/);
  await page.goBack();
  await expect(page.getByTestId('MenuViewOrderButton')).toBeVisible();
});

test('the cart cheers when something is added to it', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  const cart = page.getByTestId('cart-yellow-icon-button').last();
  const icon = cart.getByTestId('cart-yellow-icon-image');
  const addCola = async () => {
    await page.getByTestId('MenuListItem-Cola').first().click();
    await page.getByTestId('PrimaryAddItemToCartButton').click();
  };
  await addCola();
  await expect(cart.getByRole('img', { name: '1' })).toBeVisible();
  const atRest = await icon.innerHTML();
  await addCola();
  // Any change in the icon's markup counts as cheering. It may be short, and the wider default
  // intervals of poll could step over it.
  await expect.poll(() => icon.innerHTML(), { intervals: [50] }).not.toBe(atRest);
});

test('keeps tabs and list in step', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  const list = page.getByTestId('MenuSectionList');
  // Both boxes are measured from the window's edge, so their difference is the heading's distance
  // from the top of the list, wherever the list stands.
  const distanceOf = async (title: string) => {
    const heading = await page.getByTestId(`SectionHeading-${title}`).boundingBox();
    return heading!.y - (await list.boundingBox())!.y;
  };
  // Below the note on energy.
  const top = 43;
  for (const title of ['Kids', 'Tacos', 'Hot Drinks']) {
    await page.getByTestId(`Tab-${title}`).click();
    // Polled because the list may still be scrolling after the press. In the end each heading has
    // to stand at exactly 43 px, whichever way the list came.
    await expect.poll(() => distanceOf(title)).toBe(top);
    await expect(page.getByTestId(`ActiveTab-${title}`)).toBeVisible();
  }

  // The wheel turns whatever is under the mouse, so the mouse has to be over the list first.
  await list.hover();
  await page.mouse.wheel(0, -300);
  // From Hot Drinks, 300 px upwards reach into Cold Drinks, and the active tab has to follow
  // without being pressed.
  await expect(page.getByTestId('ActiveTab-Cold Drinks')).toBeVisible();
});

test('is as high before its rows are shown as afterwards', async ({ page }) => {
  // A low window leaves most of the list out of sight, so that its height has to be right for rows
  // not shown yet.
  await page.setViewportSize({ width: 390, height: 400 });
  await page.goto('/Menu?storeId=12');
  await expect(page.getByTestId('SectionHeading-Merchandise')).toBeAttached();
  const list = page.getByTestId('MenuSectionList');
  const height = () => list.evaluate((menu) => menu.scrollHeight);
  const before = await height();
  // Going to sections far apart brings their rows into sight. If the room kept for them differed
  // from their real height, the total would no longer match the first measurement.
  for (const title of ['Meals & Bundles', 'Merchandise']) {
    await page.getByTestId(`Tab-${title}`).click();
    await expect(page.getByTestId(`SectionHeading-${title}`)).toBeInViewport();
  }
  expect(await height()).toBe(before);
});

test('loads the menu again after a failure', async ({ page }) => {
  const menu = /\/menu\/\w+\/12$/;
  await page.route(menu, (route) => route.abort());
  await page.goto('/Menu?storeId=12');
  const again = page.getByRole('button', { name: 'TRY AGAIN' });
  await expect(again).toBeVisible();
  // Lifted before the button is pressed, so that the second attempt reaches the back end.
  await page.unroute(menu);
  await again.click();
  await expect(page.getByTestId('MenuSectionList')).toBeVisible();
});

test('keeps the button that shows fewer favourites in its place', async ({ page }) => {
  const [{ favourites }] = sampleMembers('AU');
  // Four copies of one sample favourite, f-1 to f-4, are enough for the list to be folded. Their
  // own ids keep them apart.
  const json = [1, 2, 3, 4].map((id) => ({ ...favourites[0], favouriteId: `f-${id}` }));
  // Only reading is answered here; other methods go on to the handlers registered earlier. The
  // header lets the page read an answer that comes from another origin.
  await page.route('**/favourites/products?*', (route) =>
    route.request().method() === 'GET'
      ? route.fulfill({ json, headers: { 'Access-Control-Allow-Origin': '*' } })
      : route.fallback(),
  );
  await page.goto('/Login');
  await signIn(page);
  // Opening the menu before the sign-in has left the login page could cut the sign-in off.
  await expect(page).not.toHaveURL(/Login/);
  await page.goto('/Menu?storeId=12');
  const list = page.getByTestId('MenuSectionList');
  await list.getByText('SHOW ALL FAVOURITES').click();
  await list.getByText('SHOW LESS FAVOURITES').click();
  // An expectation does not scroll, unlike a click. Folding takes rows away above the button, so
  // the list itself has to keep it in sight.
  await expect(list.getByText('SHOW ALL FAVOURITES')).toBeInViewport();
});
