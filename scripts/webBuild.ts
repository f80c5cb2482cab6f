import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** Exports the production web build; without settings it talks to the local back end. */
export function exportWebBuild(folder: string) {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    cwd: join(__dirname, '..'),
    stdio: ['ignore', 'ignore', 'inherit'],
    env,
  });
}
