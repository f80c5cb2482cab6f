/*
 * Follows a member's order from preparation to ready while the back end changes it, then orders an
 * older one again at a chosen restaurant.
 */
import { expect, signIn, test } from './app';

test('follows an order until it is ready, also after a reload, and orders it again', async ({
  page,
  backEnd,
}) => {
  // The home screen below has cards of the same orders.
  const cardOf = (number: number) =>
    page.getByTestId(`OrderCard${number}`).filter({ visible: true });
  await page.goto('/Login');
  await signIn(page);
  await expect(page).not.toHaveURL(/Login/);

  await page.goto('/RecentOrders');
  await cardOf(4700).click();
  const summary = page.getByTestId('ORDER_SUMMARY');
  await expect(summary).toContainText('BEING PREPARED');
  backEnd.switches.setOrder('o-sample-0', {
    orderProgressCode: 'READY',
    orderFinalisationStatus: 'COMPLETED',
  });
  // The page has to notice the change by itself, so it gets 7 seconds. Number and status stand in
  // neighbouring elements without a space, hence '4700READY'.
  await expect(summary).toContainText('4700READY', { timeout: 7000 });
  await page.reload();
  // After the reload the status has to come from the back end anew, not from what the page held.
  await expect(summary).toContainText('4700READY');

  await page.goto('/RecentOrders');
  await cardOf(4699).getByText('REORDER').click();
  await page.getByTestId('NSW AccordionTitle').click();
  await page.getByRole('button', { name: 'George St 12 George St.' }).click();
  await page.getByText('CONFIRM').click();
  await page.getByText('VIEW ORDER').click();
  await page.getByText('NO, THANKS').click();
  await expect(page.getByText('CHICKEN BURRITO REGULAR MEAL', { exact: false })).toBeVisible();
});
