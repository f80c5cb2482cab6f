import type { Locator, Page } from '@playwright/test';

import { median, report, slowPage, withBenchmarkPages } from './benchmarkPages';

const RUNS = 5;
const PRODUCTS = 500;
const MOST_MS = 100;

interface Category {
  products?: unknown[];
}
interface Menu {
  sections: { subSections: { categories: Category[] }[] }[];
}

const idKey = /^(id|productId|\w+(Modifier|Filling))$/;

const copyOf = (category: Category, copy: number): Category => {
  const shift = (id: number) => id + copy * 100_000;
  return JSON.parse(JSON.stringify(category), (key, value) => {
    if (!idKey.test(key)) return value;
    return Array.isArray(value) ? value.map(shift) : shift(value);
  });
};

/** The sample menu with each category often enough for a long list. */
async function longMenu(address: string) {
  const menu = (await (
    await fetch(address, { headers: { 'x-zor-session-id': 'benchmark' } })
  ).json()) as Menu;
  const parts = menu.sections.flatMap(({ subSections }) => subSections);
  const products = parts.flatMap(({ categories }) => categories.flatMap((each) => each.products));
  const copies = Array.from({ length: Math.ceil(PRODUCTS / products.length) }, (_, copy) => copy);
  for (const part of parts) {
    part.categories = copies.flatMap((copy) =>
      part.categories.map((category) => copyOf(category, copy)),
    );
  }
  return menu;
}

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

withBenchmarkPages(async ({ browser, app, empty, backEnd }) => {
  const menu = await longMenu(`${backEnd}/prod/menu/1/12`);
  const times: Record<string, number[]> = {};
  const note = (name: string, time: number) => (times[name] ??= []).push(time);
  for (let run = 0; run < RUNS; run++) {
    const emptyPage = await slowPage(browser);
    await emptyPage.addInitScript(watchTaps);
    await emptyPage.goto(empty);
    note('on the empty page', await tap(emptyPage, emptyPage.getByTestId('ready')));
    await emptyPage.context().close();

    const page = await slowPage(browser);
    await page.addInitScript(watchTaps);
    await page.route('**/menu/*/*', (route) =>
      route.fulfill({ json: menu, headers: { 'Access-Control-Allow-Origin': '*' } }),
    );
    await page.goto(`${app}/Menu?storeId=12`);
    const button = (name: RegExp) => page.getByRole('button', { name }).first();
    note(
      'jump to a section',
      await tap(page, page.getByText('Cold Drinks', { exact: true }).first()),
    );
    note('open a product', await tap(page, button(/^Cola/)));
    note('add it to the order', await tap(page, page.getByTestId('PrimaryAddItemToCartButton')));
    note('jump back', await tap(page, page.getByText('Burritos & Bowls', { exact: true }).first()));
    note('open a burrito', await tap(page, button(/^Quesadillas/)));
    note('leave it', await tap(page, page.getByTestId('CustomizableProductGoBackButton').last()));
    note('open the order set-up', await tap(page, page.getByTestId('OrderSetupHeader')));
    note('close it', await tap(page, page.getByTestId('CloseMenuButton').last()));
    await page.context().close();
  }
  for (const [name, values] of Object.entries(times))
    report(`${name}, ms`, median(values), MOST_MS);
});
