/*
 * Runs the browser tests in e2e on a phone-sized touch screen, four at a time. Relative paths
 * start from APP_URL, and CHROMIUM_PATH names the browser to launch. With CI set, a failed test
 * gets one more try.
 */
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 1 : 0,
  workers: 4,
  fullyParallel: true,
  reporter: 'list',
  use: {
    baseURL: process.env.APP_URL,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
    },
  },
});
