import type { Browser } from '@playwright/test';

import { median, report, slowPage, withBenchmarkPages } from './benchmarkPages';
import { loadedScriptKb, MOST_SCRIPT_KB } from './loadedScripts';

const RUNS = 9;
const MOST_TIMES_THE_EMPTY_PAGE = 1.8;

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

/** The time runs until the element can be used. */
async function start(browser: Browser, address: string, testId: string) {
  const page = await slowPage(browser);
  await page.addInitScript(noteWhenReady, testId);
  // To look into the page before would slow it down by what the test tool sends there.
  const isReady = page.waitForEvent('console', (message) => message.text() === 'ready');
  await Promise.all([page.goto(address), isReady]);
  const scriptKb = await loadedScriptKb(page);
  const time = await page.evaluate(() => performance.getEntriesByName('ready')[0].startTime);
  await page.context().close();
  return { time, scriptKb };
}

withBenchmarkPages(async ({ browser, app, empty }) => {
  const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
  let kb = 0;
  for (let run = 0; run < RUNS; run++) {
    times.empty.push((await start(browser, empty, 'ready')).time);
    const { time, scriptKb } = await start(browser, app, 'order-button');
    times.app.push(time);
    kb = scriptKb;
  }
  const [appTime, emptyTime] = [median(times.app), median(times.empty)];
  console.log(`first screen ${appTime.toFixed(0)} ms, empty page ${emptyTime.toFixed(0)} ms`);
  report('times the empty page', appTime / emptyTime, MOST_TIMES_THE_EMPTY_PAGE);
  report('KB of scripts', kb, MOST_SCRIPT_KB);
});
