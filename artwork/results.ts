import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const checking = process.argv.includes('--check');

/**
 * Brings a folder in step with what was drawn; with --check it only compares. Files that match
 * `ours` and were not drawn any more go. Returns the paths that differed.
 */
export function settle(folder: string, drawn: Map<string, Buffer | string>, ours: RegExp) {
  mkdirSync(folder, { recursive: true });
  const surplus = readdirSync(folder).filter((file) => ours.test(file) && !drawn.has(file));
  const changed = [...drawn].filter(([file, content]) => {
    const path = join(folder, file);
    return !existsSync(path) || !readFileSync(path).equals(Buffer.from(content));
  });
  if (!checking) {
    surplus.forEach((file) => rmSync(join(folder, file)));
    changed.forEach(([file, content]) => writeFileSync(join(folder, file), content));
  }
  return [...surplus, ...changed.map(([file]) => file)].map((file) => join(folder, file));
}

export function report(kind: string, differences: string[]) {
  if (!checking) {
    console.log(`${kind}: ${differences.length} files changed`);
  } else if (differences.length > 0) {
    console.error(`These ${kind} differ from their sources:\n${differences.join('\n')}`);
    console.error('Run "npm run artwork" and commit the result.');
    process.exitCode = 1;
  }
}
