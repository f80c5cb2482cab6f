import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from './chromium';
import { serveStatic } from './staticServer';
import { exportWebBuild, serviceKeys } from './webBuild';

/** Builds the web app, serves it, and walks the journeys of e2e/ in a real browser. */
async function main() {
  const CHROMIUM_PATH = chromium();
  const folder = mkdtempSync(join(tmpdir(), 'web-build-'));
  try {
    exportWebBuild(folder, serviceKeys);
    const site = await serveStatic(folder);
    const tests = spawn('npx', ['playwright', 'test', ...process.argv.slice(2)], {
      stdio: 'inherit',
      env: { ...process.env, CHROMIUM_PATH, APP_URL: site.address },
    });
    process.exitCode = await new Promise<number>((resolve) => {
      tests.on('exit', (code) => resolve(code ?? 1));
    });
    site.close();
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

main();
