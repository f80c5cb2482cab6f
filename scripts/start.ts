import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';

import { localExpo } from './webBuild';

const port = process.env.WEB_PORT ?? '8081';
const env = {
  ...process.env,
  ...localExpo,
  WEB_ORIGINS: `http://localhost:${port}`,
};

// Started directly: npx would not pass the signals on.
const run = (tool: string, ...options: string[]) =>
  spawn(join('node_modules/.bin', tool), options, { env, stdio: 'inherit' });

/** The local back end and the web build, side by side; when one ends, so does the other. */
const children: ChildProcess[] = [
  run('tsx', 'server/src/main.ts'),
  run('expo', 'start', '--web', '--localhost', '--port', port),
];

let isStopping = false;
function stop(code: number | null) {
  if (isStopping) return;
  isStopping = true;
  process.exitCode = code ?? 0;
  children.forEach((child) => child.kill());
}

children.forEach((child) => child.on('exit', stop));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
console.log(`Ready to order at http://localhost:${port} once the bundler has started.`);
