import { type ChildProcess, spawn } from 'node:child_process';

const port = process.env.WEB_PORT ?? '8081';
const region = process.env.EXPO_PUBLIC_REGION ?? 'AU';
const env = {
  ...process.env,
  REGION: region,
  WEB_ORIGINS: `http://localhost:${port}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/** The local back end and the web build, side by side; when one ends, so does the other. */
const children: ChildProcess[] = [
  spawn('npx', ['tsx', 'server/src/main.ts'], { env, stdio: 'inherit' }),
  spawn('npx', ['expo', 'start', '--web', '--port', port], { env, stdio: 'inherit' }),
];

let isStopping = false;
function stop(code: number | null) {
  if (isStopping) return;
  isStopping = true;
  process.exitCode = code ?? 0;
  children.forEach((child) => child.kill('SIGINT'));
}

children.forEach((child) => child.on('exit', stop));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
console.log(`Ready to order at http://localhost:${port} once the bundler has started.`);
