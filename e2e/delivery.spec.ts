/*
 * Orders deliveries in the browser with the in-app-delivery flag switched on before the page is
 * loaded. deliverTo walks through the address, the restaurant and the summary, and expects the
 * address search to be open. The first test uses it twice, to see that a later address replaces
 * the first one in what the back end receives. The second uses it once and then follows the
 * address through a sign-in and a sign-out.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './app';

/** Gives the address with a note, takes the nearest restaurant and confirms the summary. */
async function deliverTo(page: Page, address: string, typed: string) {
  // The typed text may be just a part of the address: 'bondi' is enough to be offered '5 Station
  // St, Bondi NSW 2026', which is then picked by its full text.
  await page.getByTestId('SearchStoreInput').fill(typed);
  await page.getByTestId('SearchStoreSearchBtn').click();
  await page.getByText(address).click();
  await page.getByLabel('Instructions for delivery person').fill('Ring twice');
  await page.getByText('Confirm').click();
  await page.getByText('SELECT RESTAURANT').first().click();
  // Only the summary offers it.
  await expect(page.getByText('CHANGE TO PICKUP')).toBeVisible();
  await page.getByText('Confirm').click();
}

test('orders a delivery as a guest, to another address than at first, and follows the courier', async ({
  page,
  backEnd,
}) => {
  backEnd.switches.set({ flags: { 'in-app-delivery': true } });
  await page.goto('/');
  await page.getByTestId('order-button').click();
  await page.getByText('Delivery', { exact: true }).click();
  await deliverTo(page, '5 Station St, Bondi NSW 2026', 'bondi');

  await page.getByTestId('MenuListItem-Cola').first().click();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  await page.getByTestId('MenuViewOrderButton').click();
  await page.getByTestId('UpsellButton').click();
  const orderButton = page.getByTestId('OrderNowButton');
  await expect(page.getByText('Delivery orders start at $15.')).toBeVisible();
  await expect(orderButton).toBeDisabled();
  // One Cola stays below the $15 at which deliveries start, so the button is disabled. The loop
  // presses four times, for quantity 1 to 4, which makes five pieces and a total of $22.49.
  for (let quantity = 1; quantity < 5; quantity++) {
    await page.getByTestId('IncreaseQuantityBy1').click();
  }
  await expect(orderButton).toContainText('$22.49');

  // The button of the next step stands in the same place.
  await orderButton.dblclick();
  // Filling a field first waits for the contact form. Without that, the check below could pass
  // simply because the form had not come up yet.
  await page.getByLabel('First Name').fill('Bo');
  // Had the second click of the pair landed on the button of the next step, the form would have
  // been sent with an empty mobile number and this message would show.
  await expect(page.getByText('Invalid mobile number, please update.')).toBeHidden();

  await page.getByText('Delivery Address').click();
  await deliverTo(page, '12 Station St, Sydney NSW 2000', 'station st, syd');
  await expect(page).toHaveURL(/Cart\?id=12$/);
  await orderButton.click();
  // The first name was typed before the change of address and is not typed again; the order has to
  // go through with what the form holds.
  await page.getByLabel('Last Name').fill('Ray');
  await page.getByLabel('Mobile Number').fill('0491570156');
  await page.getByLabel('Email Address').fill('bo@example.com');
  await orderButton.click();
  await page.getByTestId('PayNowButton').click();
  // The list is read once and not polled, so the request must have been recorded by the time the
  // click above returns. findLast takes the newest one, which has to carry the second address.
  const sent = backEnd.switches.requests().findLast(({ path }) => path.endsWith('/orders'));
  expect(sent?.body).toMatchObject({
    storeId: 12,
    delivery: { dropoffAddress: { city: 'Sydney' }, dropoffNotes: 'Ring twice' },
  });

  backEnd.switches.set({ speed: 100 });
  // The courier's view sits in a frame of its own, which locators of the page do not look into;
  // hence frameLocator.
  await expect(page.frameLocator('iframe').getByText('Order 4711')).toBeVisible();
});

test('a member who signs out leaves no address to the next guest', async ({ page, backEnd }) => {
  backEnd.switches.set({ flags: { 'in-app-delivery': true } });
  await page.goto('/');
  await page.getByTestId('order-button').click();
  await page.getByText('Delivery', { exact: true }).click();
  await deliverTo(page, '5 Station St, Bondi NSW 2026', 'bondi');
  // Proves that the address really was set up. Otherwise the check for its absence at the end
  // would pass without meaning anything.
  await expect(page.getByTestId('storeName')).toContainText('5 Station St');
  await page.goBack();

  // Whoever signs in keeps the set-up.
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('VorlaLogin').click();
  await signIn(page);
  await page.getByTestId('order-button').click();
  await expect(page.getByText('5 Station St, Bondi NSW 2026')).toBeVisible();
  await page.getByTestId('CloseMenuButton').click();
  await page.getByTestId('FooterTabMyZOR').click();
  await page.getByTestId('LogoutButton').click();
  await page.getByRole('button', { name: 'THIS DEVICE' }).click();
  await expect(page).toHaveURL(/Login/);
  await page.goBack();
  await page.getByTestId('order-button').click();
  // Waits for the opened set-up first, because a count of 0 would also be met by a page that has
  // not drawn anything yet.
  await expect(page.getByText('START YOUR ORDER').last()).toBeVisible();
  await expect(page.getByText('Station St')).toHaveCount(0);
});
