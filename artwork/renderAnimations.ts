/*
 * Writes the animations folder of the shared artwork: a JSON file per animation, a list that
 * requires them, and two indexes over the same sorted names. The plain index hands out the
 * complete data, while the web one carries only times and size plus a `load` that imports the list
 * later. The modules are assembled as text, so a mistake inside these strings shows up only when
 * the written files are compiled.
 */
import type { AnimationData } from '../packages/common/src/ui/animation/animationData';
import { animations } from './animations';
import { report, settle } from './results';

/** Parts of the cart take their animations by these names. */
const NAMED_EXPORTS = {
  order_processing: 'orderProcessingAnimation',
  coin_spin: 'coinSpinAnimation',
};

/**
 * Sorted, so that moving an entry within `animations` changes no written file. The names are put
 * in unquoted and so must be valid identifiers.
 */
const names = Object.keys(animations).sort();
const written = '// Written by artwork/renderAnimations.ts.';
const typeImport = "import type { AnimationData } from '../../animation/animationData';";
const namedExports = Object.entries(NAMED_EXPORTS).map(
  ([name, constant]) => `export const ${constant} = animations.${name};`,
);
const lines = (...texts: string[]) => `${texts.join('\n')}\n`;

const files = lines(
  written,
  typeImport,
  '',
  'export const animationFiles = {',
  ...names.map((name) => `  ${name}: require('./${name}.json') as AnimationData,`),
  '};',
);

const index = lines(
  written,
  "import { animationFiles } from './files';",
  '',
  'export const animations = animationFiles;',
  '',
  ...namedExports,
);

/** Of each animation a browser knows times and size; what moves in it comes with the player. */
const webIndex = lines(
  written,
  typeImport,
  '',
  "const load = async (name: string) => (await import('./files')).animationFiles[name as 'loading'];",
  '',
  'const animation = (name: string, [fr, ip, op]: number[], [w, h]: number[]): AnimationData => ({',
  "  v: '',",
  '  fr,',
  '  ip,',
  '  op,',
  '  w,',
  '  h,',
  '  layers: [],',
  '  load: () => load(name),',
  '});',
  '',
  'export const animations = {',
  ...names.map((name) => {
    const { fr, ip, op, w, h } = animations[name] as AnimationData;
    return `  ${name}: animation('${name}', [${fr}, ${ip}, ${op}], [${w}, ${h}]),`;
  }),
  '};',
  '',
  ...namedExports,
);

const drawn = new Map([
  ...names.map((name) => [`${name}.json`, `${JSON.stringify(animations[name])}\n`] as const),
  ['files.ts', files],
  ['index.ts', index],
  ['index.web.ts', webIndex],
]);
// `/./` matches every file name, so anything else put into this folder is deleted.
report('animations', settle('packages/common/src/ui/artwork/animations', drawn, /./));
