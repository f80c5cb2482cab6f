/*
 * Walks through the set-up of an order: pickup now or later, delivery and table service, and the
 * touch gestures on its sheet. startOrder sets the delivery flag, opens the home page and presses
 * the order button; with deliveries on, the tests choose between Pickup and Delivery next.
 * chooseGeorgeSt and changeToTable carry on from there, the latter from a set-up that still says
 * Pickup.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/src';
import { expect, pressOnceThere, swipe, test } from './app';

/**
 * The flag is set before the page is opened, so the app finds it when it first asks.
 */
const startOrder = async (page: Page, backEnd: LocalServer, isDeliveryOn: boolean) => {
  backEnd.switches.set({ flags: { 'in-app-delivery': isDeliveryOn } });
  await page.goto('/');
  await page.getByTestId('order-button').click();
};

/**
 * Ends with the number shown as 'Table 12', so a caller can rely on the table being confirmed.
 */
const changeToTable = async (page: Page) => {
  await page.getByLabel('Order type: Pickup').click();
  await page.getByTestId('Table ServiceRadioItem').click();
  await page.getByTestId('manualEntryButton').click();
  await page.getByTestId('tableNumberInput').fill('12');
  await page.getByTestId('confirmTableServiceButton').click();
  await expect(page.getByTestId('orderTableNumber')).toHaveText('Table 12');
};

/**
 * Restaurants are folded away by state, so NSW has to be opened before the name can be pressed.
 */
const chooseGeorgeSt = async (page: Page) => {
  await page.getByText('FIND A RESTAURANT').click();
  await page.getByTestId('NSW AccordionTitle').click();
  await page.getByText('George St', { exact: true }).click();
};

test('a double tap on the order button presses nothing in the sheet that it opens', async ({
  page,
}) => {
  await page.goto('/');
  const button = page.getByTestId('order-button');
  // A trial click waits until the button is in view and at rest but does not press it. The box
  // measured next is then the place where the real click lands.
  await button.click({ trial: true });
  const { x, y, width, height } = (await button.boundingBox())!;
  // Started before the click and awaited after it, so that the second tap can follow as soon as
  // the overlay is there. It aims at the middle of the button, where the first tap landed.
  const pressed = pressOnceThere(page, 'BOTTOM_MODAL_OVERLAY', x + width / 2, y + height / 2);
  await button.click();
  await pressed;
  // The sheet must still stand at its first step; had the second tap pressed something in it, this
  // choice could be gone.
  await page.getByText('FIND A RESTAURANT').click();
  await expect(page).toHaveURL(/Restaurants/);
});

test('schedules a pickup and then orders to a table instead', async ({ page, backEnd }) => {
  await startOrder(page, backEnd, false);
  await chooseGeorgeSt(page);
  await page.getByTestId('SchedulePickupRadioItem').click();
  await page.getByText('12:30pm').click();
  await page.getByTestId('SAVEDatePicker').click();
  await page.getByTestId('OrderSetupConfirmButtonWrapper').click();
  await expect(page.getByTestId('orderTime')).toHaveText('12:30 pm');

  // The set-up is opened again from its header, and the time chosen before must not stand in the
  // way of changing to a table.
  await page.getByTestId('OrderSetupHeader').click();
  await changeToTable(page);
});

test('sets up a delivery step by step', async ({ page, backEnd }) => {
  await startOrder(page, backEnd, true);
  await page.getByText('Delivery', { exact: true }).click();
  await page.getByTestId('SearchStoreInput').fill('station st, bondi');
  await page.getByTestId('SearchStoreSearchBtn').click();
  await page.getByText('5 Station St, Bondi NSW 2026').click();
  await page.getByText('Leave at door').click();
  await page.getByText('Confirm').click();
  await expect(page.getByText('SELECT RESTAURANT').first()).toBeVisible();
  // Steps back from the choice of a restaurant to the address. Confirm is then pressed without
  // filling in anything, which works only if the address has been kept.
  await page.goBack();
  await page.getByText('Confirm').click();
  await page.getByText('SELECT RESTAURANT').first().click();
  // The choice made before the step back has to reach the summary.
  await expect(page.getByText('Leave at door')).toBeVisible();
  await page.getByText('Confirm').click();
  await expect(page.getByTestId('storeName')).toHaveText('5 Station St, Bondi NSW 2026');
  await expect(page.getByTestId('orderType')).toHaveText('Delivery');
});

test('orders to a table where deliveries are offered too', async ({ page, backEnd }) => {
  await startOrder(page, backEnd, true);
  await page.getByText('Pickup', { exact: true }).click();
  await page.getByText('FIND A RESTAURANT').click();
  await page.getByTestId('NSW AccordionTitle').click();
  // Bondi, after an airport without tables.
  await page.getByText('SELECT', { exact: true }).nth(1).click();
  await page.getByText('ORDER FROM RESTAURANT').click();
  await changeToTable(page);

  // A corrected number counts once it is confirmed, and at no other restaurant.
  await page.getByTestId('OrderSetupHeader').click();
  const confirm = page.getByRole('button', { name: 'Confirm', exact: true });
  // Table 12 is confirmed, so the set-up could be accepted as it is. Typing 13 blocks it until
  // that number is confirmed as well.
  await expect(confirm).toBeEnabled();
  await page.getByTestId('tableNumberInput').fill('13');
  await expect(confirm).toBeDisabled();
  await page.getByLabel('Edit ZOR Restaurant').click();
  await page.getByTestId('NSW AccordionTitle').click();
  // The first entry is the airport, which has no tables. The order falls back to pickup, and the
  // unconfirmed 13 must no longer block the button.
  await page.getByText('SELECT', { exact: true }).first().click();
  await page.getByText('ORDER FROM RESTAURANT').click();
  await expect(page.getByTestId('PickupASAPRadioItem')).toBeVisible();
  await expect(confirm).toBeEnabled();
});

test('a finger scrolls the set-up, then draws it off the map', async ({ page, backEnd }) => {
  // The window is too low for the whole set-up, so there is something to scroll.
  await page.setViewportSize({ width: 360, height: 500 });
  await startOrder(page, backEnd, false);
  await chooseGeorgeSt(page);
  const start = page.getByText("You're ordering from");
  const moreInfo = page.getByRole('button', { name: 'MORE INFO' });
  const orderType = page.getByLabel('Order type: Pickup');
  await expect(orderType).toBeInViewport();
  await swipe(page, moreInfo, { y: -150 });
  await expect(start).not.toBeInViewport();
  // The finger goes down 200 px where 150 would reach the top. The 50 px left over must not draw
  // the sheet away, because the movement began as scrolling.
  await swipe(page, moreInfo, { y: 200 });
  await expect(start).toBeInViewport();
  await expect(orderType).toBeInViewport();
  // A new movement that starts with the contents at the top does draw the sheet down.
  await swipe(page, start, { y: 250 });
  await expect(orderType).not.toBeInViewport();

  // Moving the focus by key into the lowered sheet has to bring it back far enough to show the
  // order type completely.
  await moreInfo.focus();
  await page.keyboard.press('Tab');
  await expect(orderType).toBeInViewport({ ratio: 1 });
});
