import type { Browser } from '@playwright/test';

import { median, report, slowPage, withBenchmarkPages } from './benchmarkPages';
import { loadedScriptKb, MOST_SCRIPT_KB } from './loadedScripts';

const RUNS = 9;

/**
 * Where customers begin: at home, at a table, by links. What they can use then may take so many times as
 * long as the empty page, on a slow line.
 */
const starts = [
  { path: '/', testId: 'order-button', most: 2.3 },
  { path: '/OrderSetup?storeId=12&tableNumber=7', testId: 'MenuSectionList', most: 3 },
  { path: '/Menu?storeId=12', testId: 'MenuSectionList', most: 3 },
  { path: '/Restaurant?id=12', testId: 'StoreDetailsView', most: 3 },
];

/** That page shows nothing before its script. */
const MOST_TO_FIRST_PAINT = 0.5;

/** Runs in the page. */
function noteWhenReady(testId: string) {
  const timer = setInterval(() => {
    const element = document.querySelector(`[data-testid="${testId}"]`);
    if (!element?.getBoundingClientRect().width) return;
    clearInterval(timer);
    requestAnimationFrame(() => {
      performance.mark('ready');
      console.log('ready');
    });
  }, 5);
}

/** Until something shows, and until the element can be used. */
async function start(browser: Browser, address: string, testId: string) {
  const page = await slowPage(browser, { hasSlowLine: true });
  await page.addInitScript(noteWhenReady, testId);
  // To look into the page before would slow it down by what the test tool sends there.
  const isReady = page.waitForEvent('console', (message) => message.text() === 'ready');
  await Promise.all([page.goto(address), isReady]);
  // The empty page is ready right before it is painted.
  await page.waitForFunction(() => performance.getEntriesByName('first-paint').length > 0);
  const scriptKb = await loadedScriptKb(page);
  const [firstPaint, usable] = await page.evaluate(() =>
    ['first-paint', 'ready'].map((name) => performance.getEntriesByName(name)[0].startTime),
  );
  await page.context().close();
  return { firstPaint, usable, scriptKb };
}

withBenchmarkPages(async ({ browser, app, empty }) => {
  const pages = [
    { address: empty, testId: 'ready' },
    ...starts.map(({ path, testId }) => ({ address: app + path, testId })),
  ];
  const runs = pages.map((): Awaited<ReturnType<typeof start>>[] => []);
  for (let run = 0; run < RUNS; run++) {
    for (const [index, { address, testId }] of pages.entries()) {
      runs[index].push(await start(browser, address, testId));
    }
  }
  const [least, ...ours] = runs.map((times) => ({
    firstPaint: median(times.map(({ firstPaint }) => firstPaint)),
    usable: median(times.map(({ usable }) => usable)),
  }));
  report('KB of scripts', runs[1][0].scriptKb, MOST_SCRIPT_KB);
  for (const [index, { path, most }] of starts.entries()) {
    const { firstPaint, usable } = ours[index];
    console.log(`${path}: first paint ${firstPaint.toFixed(0)} ms, usable ${usable.toFixed(0)} ms`);
    report('first paint, times the empty page', firstPaint / least.usable, MOST_TO_FIRST_PAINT);
    report('usable, times the empty page', usable / least.usable, most);
  }
});
