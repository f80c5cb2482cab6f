import { expect, signIn, test } from './app';
import { marketingAnswers } from './services';

const everySession = { sessionSampleRate: 100, uploadFrequency: 'FREQUENT', batchSize: 'SMALL' };

test('tells outside services what happens, and shows what they send', async ({
  page,
  backEnd,
  services,
}) => {
  Object.assign(services.answers, marketingAnswers);
  backEnd.switches.set({
    flags: { 'dd-sample-size-threshold': { ios: everySession, android: everySession } },
  });
  const sentTo = (address: string) =>
    services.requests
      .filter(({ url }) => url.includes(address))
      .map(({ body }) => body)
      .join('\n');

  await page.goto('/PersonalDetails');
  await signIn(page);
  await expect(page.getByText('You earned a reward')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('PromotionCard-tacos')).toBeVisible();

  await expect.poll(() => sentTo('datadoghq.com/api/v2/rum')).toContain('"brazeDeviceId"');
  await expect
    .poll(() => sentTo('collect.tealiumiq.com'))
    .toContain('"tealium_event":"Home","tealium_event_type":"view","screen_title":"Home"');

  // The rest is sent when the page is left.
  await page.goto('/Restaurant?id=12');
  await page.getByTestId('StoreShareButton').click();
  await expect.poll(() => sentTo('api2.branch.io/v1/url')).toContain('Restaurant');

  await expect.poll(() => sentTo('braze.test')).toContain('"user_id":"b-1"');
  for (const event of ['"ce"', '"si"', '"cci"']) {
    await expect.poll(() => sentTo('braze.test/api/v3/data')).toContain(`"name":${event}`);
  }
  expect(sentTo('datadoghq.com/api/v2/rum')).toContain('"email":"ann@example.com"');
  // A page that is left before the service has started takes its logs along.
  await expect(async () => {
    await page.waitForFunction('window.DD_LOGS?.getInternalContext()');
    await page.reload();
    await expect
      .poll(() => sentTo('datadoghq.com/api/v2/logs'), { timeout: 2000 })
      .toContain('Received braze deviceId');
  }).toPass();
  // Pressed elements go by their test identifier: texts on the page may be a customer's own.
  await expect(async () => {
    await page.waitForFunction('window.DD_RUM?.getInternalContext()');
    await page.getByTestId('StoreShareButton').click();
    // What follows from a press belongs to its report.
    await page.waitForTimeout(500);
    await page.reload();
    await expect
      .poll(() => sentTo('datadoghq.com/api/v2/rum'), { timeout: 2000 })
      .toContain('"target":{"name":"SHARE_STORE_BUTTON"}');
  }).toPass();
});
