import type { Page } from '@playwright/test';

/** What may load before the first screen, packed as it travels. */
export const MOST_SCRIPT_KB = 308;

/** The scripts that the page has asked for until now. */
export const loadedScriptKb = (page: Page) =>
  page.evaluate(() => {
    const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = entries.filter(({ name }) => new URL(name).pathname.endsWith('.js'));
    return scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000;
  });
