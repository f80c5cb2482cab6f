import { type Browser, chromium as browsers, type Page } from '@playwright/test';
import { build } from 'esbuild';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { NOON, shiftClock } from '../e2e/app';
import { buildServer } from '../server/src';
import { chromium } from './chromium';
import { serveStatic } from './staticServer';
import { exportWebBuild } from './webBuild';

/** Brings a desk's processor down to a phone's. */
const CPU_SLOWDOWN = 4;

const EMPTY_PAGE = `
  import { useState } from 'react';
  import { AppRegistry, Text } from 'react-native';
  const Counter = () => {
    const [count, setCount] = useState(0);
    return <Text testID="ready" onPress={() => setCount(count + 1)}>Hello {count}</Text>;
  };
  AppRegistry.registerComponent('main', () => Counter);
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

export interface BenchmarkPages {
  browser: Browser;
  /** Addresses of the web build, of the empty page and of the back end. */
  app: string;
  empty: string;
  backEnd: string;
}

/** Builds and serves both pages while the given measurement runs. */
export async function withBenchmarkPages(measure: (pages: BenchmarkPages) => Promise<void>) {
  const executablePath = chromium();
  const folders = ['app', 'empty'].map((name) => mkdtempSync(join(tmpdir(), `${name}-page-`)));
  exportWebBuild(folders[0]);
  await buildEmptyPage(folders[1]);
  const [app, empty] = await Promise.all(folders.map((folder) => serveStatic(folder)));
  const backEnd = buildServer({ origins: [app.address] });
  backEnd.switches.set({ now: NOON });
  const backEndAddress = await backEnd.listen();
  const { host } = new URL(backEndAddress);
  const browser = await browsers.launch({
    executablePath,
    // The web build looks for the local back end on its usual port.
    args: ['--disable-background-networking', `--host-resolver-rules=MAP localhost:4010 ${host}`],
  });
  await measure({ browser, app: app.address, empty: empty.address, backEnd: backEndAddress });
  await browser.close();
  await Promise.all([backEnd.close(), app.close(), empty.close()]);
  folders.forEach((folder) => rmSync(folder, { recursive: true, force: true }));
}

/** 1.6 Mbit/s, as a phone has it in a corner of the shop. */
const SLOW_LINE = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 93_750,
};

/** A new customer's page on a phone. */
export async function slowPage(browser: Browser, { hasSlowLine = false } = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  await page.addInitScript(shiftClock, Date.parse(NOON) - Date.now());
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  if (hasSlowLine) await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  return page;
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export function report(name: string, value: number, limit: number) {
  console.log(`${value <= limit ? '✓' : '✗'} ${name}: ${value.toFixed(2)} (limit ${limit})`);
  if (value > limit) process.exitCode = 1;
}
