import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** Made up, so that the tests see what the libraries of outside services send. */
export const serviceKeys = {
  EXPO_PUBLIC_DATADOG_APPLICATION_ID: 'test-application',
  EXPO_PUBLIC_DATADOG_CLIENT_TOKEN: 'test-token',
  EXPO_PUBLIC_ANALYTICS_DATA_SOURCE: 'test-source',
  EXPO_PUBLIC_BRAZE_KEY_WEB: 'test-key',
  EXPO_PUBLIC_BRAZE_ENDPOINT: 'braze.test',
  EXPO_PUBLIC_BRANCH_KEY: `key_live_${'0'.repeat(32)}`,
};

/** For Expo's tools. Settings of a release lead to the real back end. */
export const localExpo = { EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Exports the web build as for a release; without settings it talks to the local back end. */
export function exportWebBuild(folder: string, settings: Record<string, string> = {}) {
  const env = { ...process.env, ...settings, ...localExpo, CI: '1' };
  const options = ['--platform', 'web', '--source-maps', '--output-dir', folder];
  execFileSync('npx', ['expo', 'export', ...options], {
    cwd: join(__dirname, '..'),
    stdio: ['ignore', 'ignore', 'inherit'],
    env,
  });
}
