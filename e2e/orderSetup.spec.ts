import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/src';
import { expect, test } from './app';

const startOrder = async (page: Page, backEnd: LocalServer, isDeliveryOn: boolean) => {
  backEnd.switches.set({ flags: { 'in-app-delivery': isDeliveryOn } });
  await page.goto('/');
  await page.getByTestId('order-button').click();
};

const changeToTable = async (page: Page) => {
  await page.getByLabel('Order type: Pickup').click();
  await page.getByTestId('Table ServiceRadioItem').click();
  await page.getByTestId('manualEntryButton').click();
  await page.getByTestId('tableNumberInput').fill('12');
  await page.getByTestId('confirmTableServiceButton').click();
  await expect(page.getByTestId('orderTableNumber')).toHaveText('Table 12');
};

test('schedules a pickup and then orders to a table instead', async ({ page, backEnd }) => {
  await startOrder(page, backEnd, false);
  await page.getByText('FIND A RESTAURANT').click();
  await page.getByTestId('NSW AccordionTitle').click();
  await page.getByText('George St', { exact: true }).click();
  await page.getByTestId('SchedulePickupRadioItem').click();
  await page.getByText('12:30pm').click();
  await expect(page.getByRole('radio', { name: '12:30pm' })).toBeChecked();
  await page.getByTestId('SAVEDatePicker').click();
  await page.getByTestId('OrderSetupConfirmButtonWrapper').click();
  await expect(page.getByTestId('orderTime')).toHaveText('12:30 pm');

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
  await page.goBack();
  await page.getByText('Confirm').click();
  await page.getByText('SELECT RESTAURANT').first().click();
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
});
