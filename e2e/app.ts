import { expect, type Locator, type Page, test as base } from '@playwright/test';

import { buildServer, type LocalServer } from '../server/src';
import { SAMPLE_PASSWORD } from '../server/src/seed/members';
import { answerServices, type Services } from './services';

/** Where the web build expects the local back end. */
const BACK_END = 'http://localhost:4010';

/** A Monday noon at the restaurants, for page and back end alike: all of them sell lunch. */
export const NOON = '2027-03-01T12:00:00+11:00';

interface Fixtures {
  /** When the test takes place, for page and back end alike. */
  now: string;
  backEnd: LocalServer;
  services: Services;
}

/** Playwright's own clock would also replace `performance`, by which the app knows a reload. */
export function shiftClock(milliseconds: number) {
  const now = Date.now;
  Date.now = () => now() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (target, values, newTarget) =>
      Reflect.construct(target, values.length > 0 ? values : [Date.now()], newTarget),
  });
}

/** Each test has a browser and a back end of its own, both at the same hour whenever it runs. */
export const test = base.extend<Fixtures>({
  now: [NOON, { option: true }],
  services: [async ({ context }, use) => use(await answerServices(context)), { auto: true }],
  backEnd: [
    async ({ context, baseURL, now }, use) => {
      const server = buildServer({ origins: [baseURL ?? ''] });
      server.switches.set({ now });
      const address = await server.listen();
      await context.route(`${BACK_END}/**`, (route) =>
        route.continue({ url: route.request().url().replace(BACK_END, address) }),
      );
      await context.addInitScript(shiftClock, Date.parse(now) - Date.now());
      // The home page asks for the position once, over whatever a journey does at that moment.
      await context.addInitScript(() =>
        localStorage.setItem('hasShownLocationPermissionPrompt', 'true'),
      );
      await use(server);
      await server.close();
    },
    { auto: true },
  ],
});

/** Signs a sample member in with the form on the page. */
export async function signIn(page: Page, email = 'ann@example.com') {
  await page.getByTestId('FormInputEmail').fill(email);
  await page.getByTestId('FormInputPassword').fill(SAMPLE_PASSWORD);
  await page.getByTestId('PrimaryLoginButton').click();
}

/** Puts a cola for $3.50 into the cart, and stays in the menu. */
export async function addCola(page: Page) {
  await page.goto('/Menu?storeId=12');
  await page.getByTestId('MenuListItem-Cola').first().click();
  await page.getByTestId('PrimaryAddItemToCartButton').click();
  // The browser goes back after the page: a reload or another address would cross that.
  await expect(page).toHaveURL(/storeId=12$/);
}

/** Two taps of a finger at one place, whatever the first one leaves there. */
export async function doubleTap(page: Page, element: Locator) {
  // Waits until it can be pressed.
  await element.click({ trial: true });
  const { x, y, width, height } = (await element.boundingBox())!;
  for (const pause of [100, 0]) {
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.waitForTimeout(pause);
  }
}

/**
 * Presses a point right after that element has come, like the second half of a double tap. To be called
 * before the press that brings the element: the page presses itself, since the runner may take longer.
 */
export const pressOnceThere = (page: Page, testId: string, x: number, y: number) =>
  page.evaluate(
    ([id, left, top]) =>
      new Promise<void>((resolve) => {
        const look = () => {
          if (!document.querySelector(`[data-testid="${id}"]`)) return requestAnimationFrame(look);
          setTimeout(() => {
            (document.elementFromPoint(left, top) as HTMLElement).click();
            resolve();
          }, 200);
        };
        look();
      }),
    [testId, x, y] as const,
  );

/** A finger that is lifted while it moves sets the page in motion, which a busy machine ends anywhere. */
const RESTING_MS = 100;

/** Draws a finger from the middle of an element; browsers may scroll instead, as they like. */
export async function swipe(page: Page, element: Locator, way: { x?: number; y?: number }) {
  const box = (await element.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        part === undefined
          ? []
          : [
              {
                x: box.x + box.width / 2 + part * (way.x ?? 0),
                y: box.y + box.height / 2 + part * (way.y ?? 0),
              },
            ],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
  await page.waitForTimeout(RESTING_MS);
  await touch('touchMove', 1);
  await touch('touchEnd');
  await browser.detach();
}

export { expect };
