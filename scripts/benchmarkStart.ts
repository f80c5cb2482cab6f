import type { Browser } from '@playwright/test';

import { median, report, slowPage, withBenchmarkPages } from './benchmarkPages';
import { loadedScriptKb, MOST_SCRIPT_KB } from './loadedScripts';

const RUNS = 9;
/** Both on a slow line, against the empty page, which shows nothing before its script. */
const MOST_TIMES = { firstPaint: 0.5, usable: 2.2 };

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
  const runs: Record<'app' | 'empty', Awaited<ReturnType<typeof start>>[]> = { app: [], empty: [] };
  for (let run = 0; run < RUNS; run++) {
    runs.empty.push(await start(browser, empty, 'ready'));
    runs.app.push(await start(browser, app, 'order-button'));
  }
  report('KB of scripts', runs.app[0].scriptKb, MOST_SCRIPT_KB);
  for (const name of ['firstPaint', 'usable'] as const) {
    const [ours, least] = [runs.app, runs.empty].map((each) =>
      median(each.map((times) => times[name])),
    );
    console.log(`${name}: ${ours.toFixed(0)} ms, empty page ${least.toFixed(0)} ms`);
    report(`${name}, times the empty page`, ours / least, MOST_TIMES[name]);
  }
});
