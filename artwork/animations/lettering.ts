import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'opentype.js';

const FONTS = 'src/assets/fonts';

const readFont = (name: string) => {
  const { buffer, byteOffset, byteLength } = readFileSync(join(FONTS, `${name}.ttf`));
  return parse(buffer.slice(byteOffset, byteOffset + byteLength) as ArrayBuffer);
};

const titleFont = readFont('Dazo-Bold');

/** The name of the loyalty programme: path data of each letter, from the given point on. */
export const programmeName = (x: number, baseline: number, size: number, tracking = 0) =>
  readFont('Dazo-BoldItalic')
    .getPaths('VORLA', x, baseline, size, { letterSpacing: tracking })
    .map((letter) => letter.toPathData(2));

/** Outline and advance width of a letter in hundredths of the font size, its baseline at 0. */
export const titleLetter = (letter: string) => {
  const glyph = titleFont.charToGlyph(letter);
  return {
    outline: glyph.getPath(0, 0, 100).toPathData(2),
    width: ((glyph.advanceWidth ?? 0) * 100) / titleFont.unitsPerEm,
  };
};
