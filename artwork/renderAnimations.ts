import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { animations } from './animations';

const TARGET = 'packages/common/src/ui/artwork/animations';

const checking = process.argv.includes('--check');

const names = Object.keys(animations).sort();
const index = [
  '// Written by artwork/renderAnimations.ts.',
  "import type { AnimationData } from '../../animation/animationData';",
  '',
  'export const animations = {',
  ...names.map((name) => `  ${name}: require('./${name}.json') as AnimationData,`),
  '};',
  '',
].join('\n');

const results = new Map([
  ...names.map((name) => [`${name}.json`, `${JSON.stringify(animations[name])}\n`] as const),
  ['index.ts', index],
]);

mkdirSync(TARGET, { recursive: true });
const surplus = readdirSync(TARGET).filter((file) => !results.has(file));
const changed = [...results].filter(([file, text]) => {
  const path = join(TARGET, file);
  return !existsSync(path) || readFileSync(path, 'utf8') !== text;
});
const differences = [...surplus, ...changed.map(([file]) => file)];

if (!checking) {
  surplus.forEach((file) => rmSync(join(TARGET, file)));
  changed.forEach(([file, text]) => writeFileSync(join(TARGET, file), text));
  console.log(`${differences.length} files changed`);
} else if (differences.length > 0) {
  console.error(`These animations differ from their sources: ${differences.join(', ')}`);
  process.exitCode = 1;
}
