/*
 * Checks what the home page shows of a member's data and of marketing's cards, and how it behaves
 * when either arrives late or while another page is open. Marketing content is supplied by writing
 * into services.answers, which has to happen before the page asks for it. The back end's own
 * answers are slowed down through backEnd.switches.
 */
import { expect, signIn, test } from './app';
import { marketingAnswers } from './services';

test('greets a member, who orders a favourite from the home page', async ({ page }) => {
  await page.goto('/');
  await page.getByText('LOGIN OR JOIN').click();
  await signIn(page);
  await expect(page.getByTestId('AccountGreeting')).toHaveText('Hola, Ann!');
  await expect(page.getByTestId('LoyaltyPoints')).toHaveText('80');
  await expect(page.getByTestId('OrderCard4700')).toBeVisible();

  await page.goto('/Menu?storeId=12');
  await expect(page.getByTestId('MenuSectionList')).toBeVisible();
  await page.goBack();
  // The menu has to be gone from the document, not just covered, before the favourite is pressed
  // on the home page.
  await expect(page.getByTestId('MenuSectionList')).toHaveCount(0);
  await page.getByTestId('FavouriteButton-f-1').click();
  const cart = page.getByRole('button', { name: 'Cart' });
  await expect(cart.getByRole('img', { name: '1' })).toBeVisible();
  await cart.click();
  await page.getByTestId('UpsellButton').click();
  await expect(page).toHaveURL(/Cart\?id=12$/);
});

test('knows all that came while a member was at a linked menu', async ({
  page,
  backEnd,
  services,
}) => {
  await page.goto('/Login');
  await signIn(page);
  await expect(page).toHaveURL(/\/$/);
  const question = '"feed_type":"rating","order_id":"o-sample-2"';
  // The replacement works on serialised text, so the imported marketingAnswers stays as it is for
  // the other tests. It turns the first rewards card into a rating of order o-sample-2; if the
  // searched text were not there, replace would silently change nothing.
  const answers = JSON.stringify(marketingAnswers).replace('"feed_type":"rewards"', question);
  Object.assign(services.answers, JSON.parse(answers));

  // The waits start before the page is opened, because a response that arrives earlier would be
  // missed and the wait would run into its timeout.
  const answered = ['/orders', '/coupons', 'braze.test/api/v3/data'].map((path) =>
    page.waitForResponse((response) => response.url().includes(path)),
  );
  await page.goto('/Menu?storeId=12');
  await expect(page.getByTestId('MenuSectionList')).toBeVisible();
  await Promise.all(answered);
  // The rating has arrived by now, but it must not open over the menu. It is due on the home page,
  // after going back.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A new request for orders is held for a minute, so the card of order 4700 has to come from the
  // answer that arrived while the menu was open.
  backEnd.switches.addRule({ path: '/orders', delayMs: 60_000 });
  await page.goBack();
  await expect(page.getByText('HOW WAS YOUR FOOD?')).toBeVisible();
  await expect(page.getByTestId('OrderCard4700')).toBeVisible();
});

test('keeps the room of promotions, which come late', async ({ page, services }) => {
  Object.assign(services.answers, marketingAnswers);
  await page.goto('/');
  const promotion = page.getByTestId('PromotionCard-tacos');
  // Full opacity means that the picture has finished appearing. The first visit is thus complete
  // before the route below is added, which then holds back the answer to the reload.
  await expect(promotion.locator('img')).toHaveCSS('opacity', '1');

  let show = () => {};
  // A promise runs its executor at once, so show is already the resolver when it is called further
  // down.
  const isDue = new Promise<void>((resolve) => (show = resolve));
  await page.route('**/content_cards/sync', async (route) => {
    await isDue;
    // fallback hands the request to the handlers registered earlier, while continue would send it
    // to the network.
    await route.fallback();
  });
  await page.reload();
  await expect(page.getByTestId('PromotionsRoom')).toBeVisible();
  const placeBelow = () => page.getByTestId('ViewRestaurantsButton').boundingBox();
  const before = await placeBelow();
  show();
  await expect(promotion).toBeVisible();
  // Compares the whole box, position and size, so a shift by a single pixel when the promotion
  // appears fails the test.
  expect(await placeBelow()).toEqual(before);
});

test("opens marketing's web pages beside the shop", async ({ page, services, context }) => {
  const offers = JSON.stringify(marketingAnswers).replace(
    'dedori://RecentOrders',
    'https://offers.test/tacos',
  );
  Object.assign(services.answers, JSON.parse(offers));
  // Routed on the context, because routes of a page do not apply to the popups that it opens.
  await context.route('https://offers.test/**', (route) => route.fulfill({ body: 'Tacos' }));
  await page.goto('/');
  // Left without await until after the click, since the popup may open before a later wait could
  // notice it.
  const opening = page.waitForEvent('popup');
  await page.getByTestId('PromotionCard-tacos').click();
  await expect(await opening).toHaveURL('https://offers.test/tacos');
});
