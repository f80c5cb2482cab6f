import type { Browser, Locator, Page } from '@playwright/test';

import { median, report, slowPage, withBenchmarkPages } from './benchmarkPages';
import { largeMenu, manyRestaurants } from './largeChain';

const RUNS = 5;
const MOST_MS = 100;
/** Until what a tap opens can be used. */
const MOST_USABLE_MS = { 'open a product': 300, 'open a burrito': 550, 'open the finder': 1200 };

/** Runs in the page. */
function watchTaps() {
  const taps = Object.assign(window, { slowestTap: 0 });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      taps.slowestTap = Math.max(taps.slowestTap, duration);
    }
  }).observe({ type: 'event', durationThreshold: 16, buffered: true } as PerformanceObserverInit);
}

/** Milliseconds from the press to the next paint. */
async function tap(page: Page, target: Locator) {
  await target.scrollIntoViewIfNeeded();
  // What the tap before has started is done.
  await page.waitForTimeout(800);
  await page.evaluate(() => Object.assign(window, { slowestTap: 0 }));
  // By its place: the runner's own tap looks at the whole page while the time runs.
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.waitForTimeout(800);
  return page.evaluate(() => (window as unknown as { slowestTap: number }).slowestTap);
}

/** Runs in the page, before the tap: notes when what it opens can be used. */
function watchFor(selector: string) {
  const page = Object.assign(window, { usableAfter: 0 });
  const options = { capture: true, once: true };
  window.addEventListener(
    'pointerdown',
    ({ timeStamp }) => {
      const timer = setInterval(() => {
        if (!document.querySelector(selector)?.getBoundingClientRect().width) return;
        clearInterval(timer);
        // Whatever still keeps the page busy comes before.
        requestAnimationFrame(() =>
          setTimeout(() => (page.usableAfter = performance.now() - timeStamp)),
        );
      }, 5);
    },
    options,
  );
}

/** Milliseconds from the press until the element can be used, as well. */
async function open(page: Page, target: Locator, selector: string) {
  await page.evaluate(watchFor, selector);
  const paint = await tap(page, target);
  await page.waitForFunction('usableAfter');
  return { paint, usable: await page.evaluate<number>('usableAfter') };
}

/** The page of a customer in Sydney, at a chain of a real size. */
async function largeChainPage(browser: Browser, backEnd: string) {
  const page = await slowPage(browser);
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: -33.87, longitude: 151.21 });
  await page.addInitScript(watchTaps);
  const answers = {
    '**/menu/*/*': largeMenu(await ask(`${backEnd}/prod/menu/1/12`)),
    '**/store': manyRestaurants(await ask(`${backEnd}/prod/store`)),
  };
  for (const [address, json] of Object.entries(answers)) {
    await page.route(address, (route) =>
      route.request().method() === 'OPTIONS'
        ? route.continue()
        : route.fulfill({ json, headers: { 'Access-Control-Allow-Origin': '*' } }),
    );
  }
  return page;
}

const ask = async (address: string) =>
  (await fetch(address, { headers: { 'x-zor-session-id': 'benchmark' } })).json();

withBenchmarkPages(async ({ browser, app, empty, backEnd }) => {
  const times: Record<string, number[]> = {};
  const usable: Record<string, number[]> = {};
  const note = (name: string, time: number) => (times[name] ??= []).push(time);
  const noteOpened = (name: string, opened: Awaited<ReturnType<typeof open>>) => {
    note(name, opened.paint);
    (usable[name] ??= []).push(opened.usable);
  };
  for (let run = 0; run < RUNS; run++) {
    const emptyPage = await slowPage(browser);
    await emptyPage.addInitScript(watchTaps);
    await emptyPage.goto(empty);
    note('on the empty page', await tap(emptyPage, emptyPage.getByTestId('ready')));
    await emptyPage.context().close();

    const page = await largeChainPage(browser, backEnd);
    await page.goto(app);
    // The finder is loaded ahead.
    await page.waitForResponse(/RestaurantsContainer.*\.js/);
    const finder = page.getByTestId('ViewRestaurantsButton');
    const { usable: finderTime } = await open(page, finder, '[aria-expanded=true] + div > *');
    usable['open the finder'] = [...(usable['open the finder'] ?? []), finderTime];

    // The menu is there long before the screens that it opens.
    const lastAhead = page.waitForResponse(/Promotions.*\.js/);
    await page.goto(`${app}/Menu?storeId=12`);
    await lastAhead;
    const button = (name: RegExp) => page.getByRole('button', { name }).first();
    const addButton = '[data-testid=PrimaryAddItemToCartButton]';
    note(
      'jump to a section',
      await tap(page, page.getByText('Cold Drinks', { exact: true }).first()),
    );
    noteOpened('open a product', await open(page, button(/^Cola/), addButton));
    note('add it to the order', await tap(page, page.locator(addButton)));
    note('jump back', await tap(page, page.getByText('Burritos & Bowls', { exact: true }).first()));
    noteOpened('open a burrito', await open(page, button(/^Quesadillas/), addButton));
    note('leave it', await tap(page, page.getByTestId('CustomizableProductGoBackButton').last()));
    note('open the order set-up', await tap(page, page.getByTestId('OrderSetupHeader')));
    note('close it', await tap(page, page.getByTestId('CloseMenuButton').last()));
    await page.context().close();
  }
  for (const [name, values] of Object.entries(times))
    report(`${name}, ms`, median(values), MOST_MS);
  for (const [name, most] of Object.entries(MOST_USABLE_MS))
    report(`${name} until it can be used, ms`, median(usable[name]), most);
});
