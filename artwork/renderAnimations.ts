import { animations } from './animations';
import { report, settle } from './results';

/** Parts of the cart take their animations by these names. */
const NAMED_EXPORTS = {
  order_processing: 'orderProcessingAnimation',
  coin_spin: 'coinSpinAnimation',
};

const names = Object.keys(animations).sort();
const index = [
  '// Written by artwork/renderAnimations.ts.',
  "import type { AnimationData } from '../../animation/animationData';",
  '',
  'export const animations = {',
  ...names.map((name) => `  ${name}: require('./${name}.json') as AnimationData,`),
  '};',
  '',
  ...Object.entries(NAMED_EXPORTS).map(
    ([name, constant]) => `export const ${constant} = animations.${name};`,
  ),
  '',
].join('\n');

const drawn = new Map([
  ...names.map((name) => [`${name}.json`, `${JSON.stringify(animations[name])}\n`] as const),
  ['index.ts', index],
]);
report('animations', settle('packages/common/src/ui/artwork/animations', drawn, /./));
