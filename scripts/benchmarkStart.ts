import { type Browser, chromium as browsers } from '@playwright/test';
import { build } from 'esbuild';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { buildServer } from '../server/src';
import { chromium } from './chromium';
import { loadedScriptKb, MOST_SCRIPT_KB } from './loadedScripts';
import { serveStatic } from './staticServer';
import { exportWebBuild } from './webBuild';

/** Brings a desk's processor down to a phone's. */
const CPU_SLOWDOWN = 4;
const RUNS = 9;
const MOST_TIMES_THE_EMPTY_PAGE = 2.5;

const EMPTY_PAGE = `
  import { AppRegistry, Text } from 'react-native';
  AppRegistry.registerComponent('main', () => () => <Text testID="ready">Hello</Text>);
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
`;

/** The least that a page of React Native costs on this machine: the measure for ours. */
async function buildEmptyPage(folder: string) {
  await build({
    stdin: { contents: EMPTY_PAGE, loader: 'jsx', resolveDir: __dirname },
    outfile: join(folder, 'index.js'),
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.NODE_ENV': '"production"' },
    bundle: true,
    minify: true,
    jsx: 'automatic',
  });
  writeFileSync(
    join(folder, 'index.html'),
    '<!doctype html><div id="root"></div><script src="/index.js" defer></script>',
  );
}

/** Runs in the page. */
function noteWhenReady(testId: string) {
  const timer = setInterval(() => {
    const element = document.querySelector(`[data-testid="${testId}"]`);
    if (!element?.getBoundingClientRect().width) return;
    clearInterval(timer);
    requestAnimationFrame(() => performance.mark('ready'));
  }, 5);
}

/** Opens the page as a new customer does; the time runs until the element can be used. */
async function start(browser: Browser, address: string, testId: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(noteWhenReady, testId);
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('ready').length > 0);
  const scriptKb = await loadedScriptKb(page);
  const time = await page.evaluate(() => performance.getEntriesByName('ready')[0].startTime);
  await context.close();
  return { time, scriptKb };
}

type Start = Awaited<ReturnType<typeof start>>;

const median = (starts: Start[], value: keyof Start) =>
  starts.map((each) => each[value]).sort((a, b) => a - b)[Math.floor(starts.length / 2)];

function report(name: string, value: number, limit: number) {
  console.log(`${value <= limit ? '✓' : '✗'} ${name}: ${value.toFixed(2)} (limit ${limit})`);
  if (value > limit) process.exitCode = 1;
}

async function main() {
  const executablePath = chromium();
  const folders = ['app', 'empty'].map((name) => mkdtempSync(join(tmpdir(), `${name}-page-`)));
  exportWebBuild(folders[0]);
  await buildEmptyPage(folders[1]);
  const [app, empty] = await Promise.all(folders.map((folder) => serveStatic(folder)));
  const backEnd = buildServer({ origins: [app.address] });
  const { host } = new URL(await backEnd.listen());
  const browser = await browsers.launch({
    executablePath,
    // The web build looks for the local back end on its usual port.
    args: ['--disable-background-networking', `--host-resolver-rules=MAP localhost:4010 ${host}`],
  });

  const starts: { app: Start[]; empty: Start[] } = { app: [], empty: [] };
  for (let run = 0; run < RUNS; run++) {
    starts.empty.push(await start(browser, empty.address, 'ready'));
    starts.app.push(await start(browser, app.address, 'order-button'));
  }
  await browser.close();
  await Promise.all([backEnd.close(), app.close(), empty.close()]);
  folders.forEach((folder) => rmSync(folder, { recursive: true, force: true }));

  const [appTime, emptyTime] = [median(starts.app, 'time'), median(starts.empty, 'time')];
  console.log(`first screen ${appTime.toFixed(0)} ms, empty page ${emptyTime.toFixed(0)} ms`);
  report('times the empty page', appTime / emptyTime, MOST_TIMES_THE_EMPTY_PAGE);
  report('KB of scripts', median(starts.app, 'scriptKb'), MOST_SCRIPT_KB);
}

main();
