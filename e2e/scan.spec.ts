import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { encode } from 'jpeg-js';

import { expect, test } from './app';

const film = join(tmpdir(), `camera-${process.pid}.mjpeg`);

test.use({
  permissions: ['camera'],
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
});

test.afterAll(() => rmSync(film, { force: true }));

/** What the camera sees: a code on white paper. */
async function drawCode(text: string) {
  const { default: encodeQR } = await import('qr');
  const code = encodeQR(text, 'raw');
  const size = 480;
  const dot = 8;
  const start = (size - code.length * dot) / 2;
  const data = Buffer.alloc(size * size * 4, 255);
  for (let pixel = 0; pixel < size * size; pixel += 1) {
    const row = Math.floor((Math.floor(pixel / size) - start) / dot);
    const column = Math.floor(((pixel % size) - start) / dot);
    if (code[row]?.[column]) data.fill(0, pixel * 4, pixel * 4 + 3);
  }
  return encode({ data, width: size, height: size }, 90).data;
}

test('sets up an order to the table whose code is scanned', async ({ page }) => {
  writeFileSync(film, await drawCode('dedori://OrderSetup?storeId=12&tableNumber=7'));
  await page.goto('/Menu?storeId=12');
  await page.getByTestId('OrderSetupHeader').click();
  await page.getByLabel('Order type: Pickup').click();
  await page.getByTestId('Table ServiceRadioItem').click();
  await page.getByTestId('scanQrCodePrimaryButton').click();
  await expect(page.getByTestId('orderTableNumber')).toHaveText('Table 7');
});
