/*
 * Draws the SVG files of each picture folder at its pixel densities and, where the folder names a
 * constant, writes an index that requires them. The pictures of a folder are first collected in
 * memory by file name, then `settle` compares or writes them, and one report covers the
 * differences of all folders.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, parse, posix } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { encode as encodeJpeg } from 'jpeg-js';
import { KIT, pictureFolders, type PictureFolder } from './pictureFolders';
import { report, settle } from './results';

const JPEG_PICTURES = ['refer_a_friend'];
const JPEG_QUALITY = 82;
const SCALES = [1, 2, 3];
const LINE_WIDTH = 100;

function renderPicture(svg: string, scale: number, jpeg: boolean): Buffer {
  const image = new Resvg(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { loadSystemFonts: false },
  }).render();
  if (!jpeg) return image.asPng();
  const { width, height, pixels } = image;
  return encodeJpeg({ width, height, data: pixels }, JPEG_QUALITY).data;
}

function writeIndex(constant: string, files: string[], target: string): Buffer {
  // From `icons` this gives `..` and from `icons/payment-icons` it gives `../..`; targets outside
  // the kit import it by package name.
  const kit = target.startsWith(KIT) ? posix.relative(target, KIT) : '@zor/common/ui/artwork';
  const entries = files.map((file) => {
    const key = `  ${parse(file).name}:`;
    const value = `require('./${file}') as ImageSourcePropType,`;
    // A PNG entry takes 45 characters plus twice its name, so 27 letters still fit on one line
    // (99) and 28 do not (101).
    const fits = key.length + 1 + value.length <= LINE_WIDTH;
    return fits ? `${key} ${value}` : `${key}\n    ${value}`;
  });
  const typeImport = "import type { ImageSourcePropType } from 'react-native';";
  const densityImport = `import { atScreenDensity } from '${kit}/atScreenDensity';`;
  return Buffer.from(
    [
      '// Written by artwork/renderPictures.ts.',
      ...(kit.startsWith('@') ? [densityImport, typeImport] : [typeImport, '', densityImport]),
      '',
      `export const ${constant} = atScreenDensity({`,
      ...entries,
      '});',
      '',
    ].join('\n'),
  );
}

function drawFolder({ source, target, index, scales = SCALES }: PictureFolder) {
  const results = new Map<string, Buffer>();
  const files: string[] = [];
  for (const svgFile of readdirSync(source).sort()) {
    const { name } = parse(svgFile);
    const svg = readFileSync(join(source, svgFile), 'utf8');
    const jpeg = JPEG_PICTURES.includes(name);
    const ending = jpeg ? 'jpeg' : 'png';
    for (const scale of scales) {
      const suffix = scale === 1 ? '' : `@${scale}x`;
      results.set(`${name}${suffix}.${ending}`, renderPicture(svg, scale, jpeg));
    }
    files.push(`${name}.${ending}`);
  }
  if (index) results.set('index.ts', writeIndex(index, files, target));

  // The pattern spares other files and subfolders such as `icons/payment-icons`, which would
  // otherwise count as surplus in `icons`.
  return settle(target, results, /\.(png|jpeg)$/);
}

report('pictures', pictureFolders.flatMap(drawFolder));
