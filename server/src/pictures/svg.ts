/*
 * Builds SVG as plain text from small functions that return elements or groups. `picture` sets
 * outline, width and rounded joins once on the root, and the drawings inside inherit them unless
 * `flat`, `fine` or an attribute of their own says otherwise. Nothing is escaped, so words,
 * colours and path data must already be valid inside markup. The title font is read synchronously
 * on import, and a missing file makes the import fail.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * `as const` gives each colour its literal type. A parameter that defaults to one of them
 * therefore needs `: string`, or it would accept that single colour.
 */
export const ink = {
  dark: '#171717',
  yellow: '#ffd204',
  pale: '#ffeca9',
  white: '#ffffff',
  grey: '#e0e0e0',
  tortilla: '#f9dfae',
  toast: '#e2a656',
  golden: '#f4b23f',
  crust: '#d9822b',
  meat: '#8f4d2e',
  meatLight: '#bb7546',
  pork: '#d4724a',
  tomato: '#e5452f',
  leaf: '#6cb33f',
  leafDark: '#3c8c34',
  avocado: '#b5d05a',
  bean: '#7b4638',
  cocoa: '#6b3e26',
  milk: '#f3d9b8',
  orange: '#ff9d1e',
  purple: '#7d4a9c',
} as const;

/**
 * Resolved from this module's directory, not the working directory, so a move to another depth
 * breaks the path.
 */
const titleFont = readFileSync(join(__dirname, '../../../public/fonts/Dazo-Bold.woff2'), 'base64');

/** For pictures with lettering: browsers draw them without the fonts of the page. */
export const titleFace = `<style>@font-face{font-family:Dazo;src:url(data:font/woff2;base64,${titleFont})}</style>`;

/**
 * The origin is the middle of the baseline. Without `stroke="none"` the letters would inherit the
 * picture's outline.
 */
export const lettering = (words: string, size: number): string =>
  `<text text-anchor="middle" font-family="Dazo, sans-serif" font-weight="bold" font-size="${size}" fill="${ink.dark}" stroke="none">${words}</text>`;

/**
 * `turn` is in degrees, clockwise. SVG applies the transforms in `at` from right to left: scale,
 * turn around the drawing's own origin, then move, so x and y are not scaled by `scale`.
 */
type Spot = [x: number, y: number, turn?: number, scale?: number];

/** Moves a drawing, made around its own origin, to its place. */
export const at = (drawing: string, ...[x, y, turn = 0, scale = 1]: Spot): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

/**
 * `more` is appended as it is and must begin with a space.
 */
export const shape = (d: string, fill: string, more = ''): string =>
  `<path d="${d}" fill="${fill}"${more}/>`;

export const line = (d: string, colour: string = ink.dark, width = 4): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

export const disc = (radius: number, fill: string, x = 0, y = 0): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (rx: number, ry: number, fill: string, x = 0, y = 0): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/** Flat colour without an outline, for marks inside a shape. */
export const flat = (...drawings: string[]): string => `<g stroke="none">${drawings.join('')}</g>`;

/**
 * Has no effect on `line`, which writes its own width.
 */
export const fine = (...drawings: string[]): string =>
  `<g stroke-width="3">${drawings.join('')}</g>`;

/** Lays pieces, in turn, on the given spots. */
export const spread = (pieces: string[], spots: Spot[]): string =>
  spots.map((spot, index) => at(pieces[index % pieces.length], ...spot)).join('');

/** The brand's star-shaped burst, around its middle. */
export function burst(radius: number, points: number): string {
  // Corners alternate between the tips and 86% of the radius. With radius 180 and 18 points there
  // are 36, ten degrees apart: the first is 0.0 -180.0, the second 26.9 -152.4.
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const distance = index % 2 === 0 ? radius : radius * 0.86;
    const angle = (Math.PI * index) / points;
    return `${(distance * Math.sin(angle)).toFixed(1)} ${(-distance * Math.cos(angle)).toFixed(1)}`;
  });
  return `M${corners.join('L')}z`;
}

export const picture = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" stroke="${ink.dark}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;
